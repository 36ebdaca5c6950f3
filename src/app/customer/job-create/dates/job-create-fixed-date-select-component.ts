import { Component, inject, input, output } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { Country } from '#core/common/places/country';
import { AppController } from '#core/pages/app-controller';
import { ChooseDays } from '#shared/forms/days/choose-days';

/** The days of a vacancy, from today to half a year ahead. */
@Component({
  selector: 'brx-job-create-fixed-date-select',
  imports: [ChooseDays, FormsModule],
  template: `
    <brx-choose-days
      [min]="minFixedDate"
      [max]="maxFixedDate"
      [most]="mostDays"
      [ngModel]="initialValue()"
      (ngModelChange)="datesSelected.emit($event)"
    />
  `,
})
export class JobCreateFixedDateSelectComponent {
  readonly initialValue = input<readonly Date[]>([]);
  readonly datesSelected = output<readonly Date[]>();

  protected readonly minFixedDate = new Date();
  protected readonly maxFixedDate = halfAYearAfter(this.minFixedDate);
  protected readonly mostDays = inject(AppController).customer.country === Country.France ? 365 : 31;
}

/** A day that the month lacks falls into the next one. */
function halfAYearAfter(day: Date): Date {
  return new Date(day.getFullYear(), day.getMonth() + 6, day.getDate());
}
