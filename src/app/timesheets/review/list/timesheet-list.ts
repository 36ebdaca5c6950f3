import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { addDays, startOfWeek } from 'date-fns';
import { sortedByDay } from '#core/common/dates/dates';
import { Avatar } from '#design-system/avatar/avatar';
import type { CandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { Row } from '#design-system/row/row';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { joinFacts } from '#shared/formats/join-facts';
import { PeriodPipe } from '#shared/formats/period-pipe';

export interface TimesheetListItem {
  /** Of the contract day for days to confirm, of the timesheet for those that were handed in. */
  readonly id: number;
  /** The card of the other side. */
  readonly user: CandidateCardConfig;
  readonly at: Date;
  /** In minutes. */
  readonly shiftDuration?: number;
  /** The customer objects to it. */
  readonly disputed?: boolean;
  /** It was contested before, and is back. */
  readonly hasHadADispute?: boolean;
}

/** Days that wait for an answer, week by week, the earliest first. */
@Component({
  selector: 'brx-timesheet-list',
  imports: [Avatar, DateFormatPipe, DurationPipe, Label, PeriodPipe, Picture, Row, TranslatePipe],
  templateUrl: './timesheet-list.html',
  styles: `
    :host {
      display: grid;
      gap: var(--space-3);
    }
  `,
})
export class TimesheetList<Item extends TimesheetListItem> {
  readonly timesheetList = input.required<readonly Item[]>();
  readonly selectedTimesheet = output<Item>();

  protected readonly joinFacts = joinFacts;
  protected readonly weeks = computed(() => groupByWeek(this.timesheetList()));
}

/** Weeks begin on Monday. */
function groupByWeek<Item extends { readonly at: Date }>(items: readonly Item[]) {
  const mondayOf = ({ at }: Item) => startOfWeek(at, { weekStartsOn: 1 }).getTime();
  const sorted = sortedByDay(items);
  return [...new Set(sorted.map(mondayOf))].map((monday) => ({
    weekStart: new Date(monday),
    weekEnd: addDays(monday, 6),
    timesheets: sorted.filter((item) => mondayOf(item) === monday),
  }));
}
