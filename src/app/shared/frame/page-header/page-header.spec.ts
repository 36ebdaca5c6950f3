import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { PageHeader } from './page-header';

it('goes one step back for a double tap, where the steps share the arrow', () => {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const fixture = TestBed.createComponent(PageHeader);
  fixture.detectChanges();
  const steps = vi.fn();
  fixture.componentInstance.goBack.subscribe(steps);
  const arrow = (fixture.nativeElement as HTMLElement).querySelector('button')!;
  arrow.click();
  arrow.click();
  expect(steps).toHaveBeenCalledTimes(1);
});
