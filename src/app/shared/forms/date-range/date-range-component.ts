import { afterNextRender, Component, input, type OnInit, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays, dateTimeToDateString, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { valueReceiver } from '#design-system/form-control/value-receiver';
import { FormWidget } from '../form-widget';

interface DateLimits {
  readonly minStartDate?: string;
  readonly maxStartDate?: string;
  readonly minEndDate?: string;
  readonly maxEndDate?: string;
}

interface DatePair {
  readonly startDate: string;
  readonly endDate: string;
}

interface DateRangeConfig extends DatePair {
  readonly validationConfig: DateLimits;
}

const longestPeriodInDays = 365;

/** The first and the last day of a period. The last one moves its limits along with the first. */
@Component({
  selector: 'brx-date-range',
  imports: [DatePicker, FormsModule, TranslatePipe],
  template: `
    <div class="dates">
      <bxs-date-picker
        popupDisplay="bottom"
        [label]="'tk.startDate' | translate"
        [min]="validation().minStartDate"
        [max]="validation().maxStartDate"
        [disabled]="isDisabled()"
        [ngModel]="dates().startDate"
        (ngModelChange)="choose({ startDate: $event })"
      />
      <bxs-date-picker
        popupDisplay="bottom"
        [label]="'tk.endDate' | translate"
        [min]="validation().minEndDate"
        [max]="validation().maxEndDate"
        [disabled]="isDisabled()"
        [ngModel]="dates().endDate"
        (ngModelChange)="choose({ endDate: $event })"
      />
    </div>
    <ng-content select="[errorMessages]" />
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }

    .dates {
      display: grid;
      gap: var(--space-3);
      padding: var(--space-4);
      background: var(--card);
      border-radius: var(--radius-m);
      box-shadow: var(--shadow);
    }
  `,
  providers: [valueReceiver(() => DateRangeComponent)],
})
export class DateRangeComponent extends FormWidget<Partial<DatePair>> implements OnInit {
  readonly config = input.required<DateRangeConfig>();

  protected readonly dates = signal<DatePair>({ startDate: '', endDate: '' });
  protected readonly validation = signal<DateLimits>({});
  private startAndEndDiffInDays = 0;

  constructor() {
    super();
    // The form binding listens only from now on, and has to learn what the configuration put in.
    afterNextRender(() => this.report());
  }

  ngOnInit(): void {
    const { startDate, endDate, validationConfig } = this.config();
    const { minStartDate, minEndDate } = validationConfig;
    if (minStartDate && minEndDate)
      this.startAndEndDiffInDays = diffInDays(parseApiDate(minStartDate), parseApiDate(minEndDate));
    this.validation.set(validationConfig);
    this.take({ startDate, endDate });
  }

  writeValue(dates: Partial<DatePair> | null): void {
    if (!dates) return;
    this.take(dates);
    this.report();
  }

  protected choose(dates: Partial<DatePair>): void {
    this.take(dates);
    this.report();
  }

  private take(dates: Partial<DatePair>): void {
    this.dates.update((before) => ({ ...before, ...dates }));
    const { startDate, endDate } = this.dates();
    if (!startDate || this.config().validationConfig.maxEndDate) return;
    const dayAfter = (days: number) => dateTimeToDateString(addDays(parseApiDate(startDate), days));
    const maxEndDate = dayAfter(longestPeriodInDays);
    this.validation.update((limits) => ({ ...limits, minEndDate: dayAfter(this.startAndEndDiffInDays), maxEndDate }));
    // An earlier start would make the period longer than it may be.
    if (endDate && diffInDays(parseApiDate(startDate), parseApiDate(endDate)) > longestPeriodInDays)
      this.dates.update((before) => ({ ...before, endDate: maxEndDate }));
  }

  private report(): void {
    this.reportValue({ ...this.dates() });
  }
}
