import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { By } from '@angular/platform-browser';
import { provideTranslateService } from '@ngx-translate/core';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { DateRangeComponent } from './date-range-component';

@Component({
  imports: [DateRangeComponent, ReactiveFormsModule],
  template: `<brx-date-range [config]="config" [formControl]="period" />`,
})
class Screen {
  readonly config = {
    startDate: '2026-03-09',
    endDate: '2026-03-16',
    validationConfig: { minStartDate: '2026-03-09', minEndDate: '2026-03-16', maxEndDate: '' },
  };
  readonly period = new FormControl<object | null>(null);
}

async function open(maxEndDate: string) {
  TestBed.configureTestingModule({ providers: [provideTranslateService()] });
  const fixture = TestBed.createComponent(Screen);
  const { config, period } = fixture.componentInstance;
  config.validationConfig.maxEndDate = maxEndDate;
  await fixture.whenStable();
  const [start, end] = fixture.debugElement
    .queryAll(By.directive(DatePicker))
    .map(({ componentInstance }) => componentInstance as DatePicker);
  expect(period.value).toEqual({ startDate: '2026-03-09', endDate: '2026-03-16' });
  start.updateValue('2026-04-10');
  await fixture.whenStable();
  expect(period.value).toEqual({ startDate: '2026-04-10', endDate: '2026-03-16' });
  return { start, end, period, fixture };
}

const limitsOf = ({ end }: { readonly end: DatePicker }) => [end.min(), end.max()];

it('the end of a period moves its limits with the start', async () => {
  expect(limitsOf(await open(''))).toEqual([new Date(2026, 3, 17), new Date(2027, 3, 10)]);
});

it('the end of a period keeps a limit that the screen has set', async () => {
  expect(limitsOf(await open('2026-06-30'))).toEqual([new Date(2026, 2, 16), new Date(2026, 5, 30)]);
});

it('a period lasts a year at most, even if it begins earlier than planned', async () => {
  const { start, end, period, fixture } = await open('');
  end.updateValue('2027-04-10');
  start.updateValue('2026-03-09');
  await fixture.whenStable();
  expect(period.value).toEqual({ startDate: '2026-03-09', endDate: '2027-03-09' });
});
