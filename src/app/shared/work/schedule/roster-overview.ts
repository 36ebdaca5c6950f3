import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Icon } from '#design-system/icon/icon';
import { CountPipe } from '#shared/formats/count-pipe';
import { TimePipe } from '#shared/formats/time-pipe';

export interface RosterSummary {
  readonly description: string;
  /** Where the days differ from week to week. */
  readonly hoursPerWeek?: number;
  /** On the first day, in minutes from midnight. */
  readonly startHour?: number;
  readonly nightWork?: boolean;
  readonly workInWeek?: boolean;
  readonly workInWeekend?: boolean;
}

const lines = [
  { field: 'nightWork', icon: 'moon', text: 'tk.jobdetails.nightWork' },
  { field: 'workInWeek', icon: 'calendar-week', text: 'tk.jobdetails.workInWeek' },
  { field: 'workInWeekend', icon: 'calendar-star', text: 'tk.jobdetails.workInWeekend' },
] as const;

/** When the work of a long job takes place. */
@Component({
  selector: 'brx-roster-overview',
  imports: [CountPipe, Icon, TimePipe, TranslatePipe],
  template: `
    <h3>{{ 'tk.jobdetails.scheduleinfo' | translate }}</h3>
    <p>{{ roster().description }}</p>
    @if (roster().hoursPerWeek; as hours) {
      <p class="line"><bxs-icon name="stopwatch" /> {{ 'jobmanage.hoursPerWeek' | count: hours }}</p>
    }
    @if (roster().startHour; as start) {
      <p class="line">
        <bxs-icon name="clock" /> {{ 'tk.createVacaLTCDates.startHourOnFirstDay.label' | translate }} {{ start | time }}
      </p>
    }
    @for (line of lines(); track line.field) {
      <p class="line"><bxs-icon [name]="line.icon" /> {{ line.text | translate }}</p>
    }
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--space-2);
    }

    h3,
    p {
      margin: 0;
    }

    h3 {
      font-size: var(--text-m);
    }

    /* A line for each day. */
    h3 + p {
      white-space: pre-line;
    }

    .line {
      display: flex;
      gap: var(--space-2);
      align-items: center;
      font-size: var(--text-s);
      color: var(--ink-soft);
    }
  `,
})
export class RosterOverview {
  readonly roster = input.required<RosterSummary>();

  protected readonly lines = computed(() => lines.filter(({ field }) => this.roster()[field]));
}
