import { TestBed } from '@angular/core/testing';
import { By } from '@angular/platform-browser';
import { provideTranslateService } from '@ngx-translate/core';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { HoursPartComponent } from '#shared/work/shift-times/hours-part-component';
import { HoursPartsCandidateComponent } from './hours-parts-candidate-component';

it('begins a night after midnight for a candidate who came late', async () => {
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxModalService, useValue: {} }],
  });
  const fixture = TestBed.createComponent(HoursPartsCandidateComponent);
  fixture.componentRef.setInput('shift', { parts: [{ start: 1320, stop: 1800 }], hasbreak: false, minbreak: 30 });
  await fixture.whenStable();
  const editor = fixture.debugElement.query(By.directive(HoursPartComponent)).componentInstance as HoursPartComponent;
  editor.fromHhMm('start', { value: '00:30' });
  editor.fromHhMm('stop', { value: '06:05' });
  expect(fixture.componentInstance.shift().parts).toEqual([{ start: 1470, stop: 1805 }]);
  editor.fromHhMm('start', { value: '21:45' });
  expect(fixture.componentInstance.shift().parts[0].start).toBe(1305);
});

it('keeps both of two changes that come at once, as when somebody leaves a field by pressing a button', async () => {
  TestBed.configureTestingModule({
    providers: [provideTranslateService(), { provide: BrxModalService, useValue: {} }],
  });
  const fixture = TestBed.createComponent(HoursPartsCandidateComponent);
  fixture.componentRef.setInput('shift', { parts: [{ start: 480, stop: 720 }], hasbreak: false, minbreak: 30 });
  await fixture.whenStable();
  const editor = fixture.debugElement.query(By.directive(HoursPartComponent)).componentInstance as HoursPartComponent;
  editor.fromHhMm('stop', { value: '12:30' });
  editor.doAddPart();
  expect(fixture.componentInstance.shift()).toMatchObject({
    parts: [
      { start: 480, stop: 750 },
      { start: 750, stop: 870 },
    ],
    hasbreak: false,
  });
});
