import { inputBinding } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { toProfileDetail } from '../timesheet-card';
import { TimesheetList } from './timesheet-list';

it('shows the signs in the name of some work as they are', async () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const user = toProfileDetail({ name: 'Hugo', work: "Chef d'équipe <b>bar</b> & salle" });
  const fixture = TestBed.createComponent(TimesheetList, {
    bindings: [inputBinding('timesheetList', () => [{ id: 1, user, at: new Date(2026, 2, 9) }])],
  });
  await fixture.whenStable();
  expect((fixture.nativeElement as HTMLElement).textContent).toContain("Chef d'équipe <b>bar</b> & salle");
});
