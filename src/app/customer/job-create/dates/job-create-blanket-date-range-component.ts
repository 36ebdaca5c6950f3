import { Component, effect, input, type OnInit, output } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { type AbstractControl, FormControl, ReactiveFormsModule, type ValidationErrors } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { Label } from '#design-system/label/label';
import { DateRangeComponent } from '#shared/forms/date-range/date-range-component';

export interface BlanketDateRange {
  readonly startDate: string;
  readonly endDate?: string;
}

const shortestPeriod = 7;

/** The first and the last day of a vacancy over a period, a week apart at least. */
@Component({
  selector: 'brx-job-create-blanket-date-range',
  imports: [DateRangeComponent, Label, ReactiveFormsModule, TranslatePipe],
  template: `
    <brx-date-range [config]="blanketDateConfig" [formControl]="dateRangeControl">
      <div errorMessages role="status">
        @if (isTooShort()) {
          <bxs-label status="danger" icon="circle-info">
            {{ 'tk.jobs.endDateSelect.validation.mustBeOnWeek' | translate }}
          </bxs-label>
        }
      </div>
    </brx-date-range>
  `,
})
export class JobCreateBlanketDateRangeComponent implements OnInit {
  readonly initialValue = input<Partial<BlanketDateRange>>();
  readonly dateRangeSelected = output<BlanketDateRange>();

  private readonly now = new Date();
  protected readonly blanketDateConfig = {
    startDate: this.now.toISOString(),
    endDate: '',
    validationConfig: {
      minStartDate: this.now.toISOString(),
      minEndDate: addDays(this.now, shortestPeriod).toISOString(),
    },
  };
  protected readonly dateRangeControl = new FormControl<Partial<BlanketDateRange> | null>(
    null,
    minAmountOfDays(shortestPeriod),
  );
  private readonly changes$ = this.dateRangeControl.valueChanges;
  private readonly change = toSignal(this.changes$);
  protected readonly isTooShort = () => !!this.change() && this.dateRangeControl.hasError('minAmountOfDays');

  constructor() {
    effect(() => {
      const range = this.initialValue();
      if (range?.startDate) this.dateRangeControl.setValue(range, { emitEvent: false });
    });
    this.changes$.pipe(takeUntilDestroyed()).subscribe(() => this.report());
  }

  ngOnInit(): void {
    this.report();
  }

  private report(): void {
    const { startDate, endDate } = this.dateRangeControl.value ?? this.initialValue() ?? {};
    this.dateRangeSelected.emit({ startDate: startDate || this.now.toISOString(), endDate: endDate || undefined });
  }
}

/** An end that is still to come is no mistake that people need to hear of. */
export const minAmountOfDays =
  (min: number) =>
  ({ value }: AbstractControl<Partial<BlanketDateRange> | null>): ValidationErrors | null => {
    if (!value) return null;
    if (!value.endDate) return { incorrect: true };
    if (!value.startDate) return null;
    const current = diffInDays(parseApiDate(value.startDate), parseApiDate(value.endDate));
    return current < min ? { minAmountOfDays: { current, min } } : null;
  };
