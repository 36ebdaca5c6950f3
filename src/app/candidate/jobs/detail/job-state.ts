import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Alert, type AlertType } from '#design-system/alert/alert';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { toTimeOfDay } from '#shared/formats/time-pipe';
import type { JobStateLines } from './strategies/job-view-models';

const looks = {
  offerReceived: ['info', 'fa-envelope-open'],
  changeAsked: ['warning', 'fa-calendar-circle-exclamation'],
  waitingForOffer: ['info', 'fa-hourglass'],
  offerAccepted: ['info', 'fa-circle-check'],
  offerFrozen: ['info', 'fa-hourglass'],
  rejectedOffer: [undefined, 'fa-circle-xmark'],
  contractCancelled: [undefined, 'fa-calendar-xmark'],
  contractTooLate: [undefined, 'fa-clock'],
  contractDeclined: [undefined, 'fa-circle-xmark'],
  contractNotInterested: [undefined, 'fa-circle-xmark'],
} as const satisfies Record<keyof JobStateLines, readonly [AlertType | undefined, string]>;

/** Where the candidate stands with a job. */
@Component({
  selector: 'brx-job-state',
  imports: [Alert, DateFormatPipe, TranslatePipe],
  template: `
    @if (shown(); as line) {
      <bxs-alert [type]="line.type" [customIcon]="line.icon" [title]="line.transKey | translate">
        @if (answerBy(); as moment) {
          {{ 'jobdetail.answerby' | translate: { date: (moment | df: 'short'), time: timeOf(moment) } }}
        }
      </bxs-alert>
    }
  `,
  styles: `
    :host(:empty) {
      display: none;
    }
  `,
})
export class JobState {
  readonly lines = input.required<JobStateLines>();
  readonly answerBy = input<Date>();
  readonly isAbsent = input(false);

  protected readonly shown = computed(() => {
    if (this.isAbsent()) return { transKey: 'tk.absent', type: undefined, icon: 'fa-circle-xmark' };
    const names = Object.keys(looks) as (keyof JobStateLines)[];
    const name = names.find((one) => this.lines()[one].isShown);
    return name && { transKey: this.lines()[name].transKey, type: looks[name][0], icon: looks[name][1] };
  });

  protected readonly timeOf = (moment: Date) => toTimeOfDay(moment.getHours() * 60 + moment.getMinutes());
}
