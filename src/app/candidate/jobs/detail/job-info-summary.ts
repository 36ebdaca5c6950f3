import { ChangeDetectionStrategy, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Label } from '#design-system/label/label';
import { Facts } from '#shared/formats/facts';
import { Formats } from '#shared/formats/formats';
import { PlacePipe, RoundNumberPipe } from '#shared/formats/number-pipes';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { WorkScheduleDays } from '#shared/work/schedule/work-schedule-days';
import type { JobHeaderViewModel } from './strategies/job-view-models';

/** When and where a job is. What is missing takes no room. */
@Component({
  selector: 'brx-job-info-summary',
  changeDetection: ChangeDetectionStrategy.OnPush,
  imports: [Facts, Label, PeriodPipe, PlacePipe, RoundNumberPipe, ShiftHoursComponent, TranslatePipe, WorkScheduleDays],
  template: `
    @if (date(); as date) {
      <bxs-label icon="calendar">{{
        areSome()
          ? formats.eachDay(dates())
          : dates().length
            ? formats.days(dates())
            : (date.start | period: date.end : 'short')
      }}</bxs-label>
    }
    @if (firstShift()?.isShown && firstShift()?.shift; as shift) {
      <bxs-label icon="stopwatch"><brx-shifthours display="range" [shift]="shift" /></bxs-label>
    }
    @if (hoursPerWeek()?.isShown) {
      <bxs-label icon="stopwatch">{{
        'jobdetail.hoursperweek' | translate: { hours: hoursPerWeek()?.hours | roundNumber: 2 }
      }}</bxs-label>
    }
    @if (days(); as days) {
      <brx-work-schedule-days [days]="days" />
    }
    @if (hasPaidBreak()) {
      <bxs-label icon="mug-hot">{{ 'jobdetail.paidbreak' | translate }}</bxs-label>
    }
    @if (city()) {
      <bxs-label icon="location-dot"><brx-facts [text]="city() | place: distance()" /></bxs-label>
    }
    @if (isJobDay()) {
      <bxs-label icon="people-group">{{ 'tk.jobday' | translate }}</bxs-label>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
      justify-items: start;
    }
  `,
})
export class JobInfoSummaryComponent {
  protected readonly formats = inject(Formats);

  readonly city = input('');
  readonly distance = input<number | undefined>(0);
  readonly date = input<JobHeaderViewModel['date']>();
  /** All days between them that count. */
  readonly dates = input<JobHeaderViewModel['dates']>([]);
  /** Only some of the job are meant, so each is named. */
  readonly areSome = input(false);
  readonly firstShift = input<JobHeaderViewModel['firstShift']>();
  readonly hoursPerWeek = input<JobHeaderViewModel['hoursPerWeek']>();
  readonly days = input<WorkScheduleDays['days'] extends () => infer Days ? Days : never>();
  readonly hasPaidBreak = input(false);
  readonly isJobDay = input(false);
}
