/*
 * Holds the state of the timesheet table: the chosen days, the search text, and a local copy of
 * the groups with their ticks and folds. A change of the range goes out to the parent, which
 * answers with new data, and that replaces the local copy. The search narrows the groups to those
 * shown, and the state, the tick boxes and the ids to approve all derive from these. Handlers
 * never alter a group but put new ones in its place. Opening a timesheet is left to the parent.
 */
import { Component, computed, effect, inject, input, linkedSignal, output, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { lookFor } from '#core/common/values/find-text';
import { Button } from '#design-system/button/button';
import { CandidateCard } from '#design-system/candidate-card/candidate-card';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { type DateRange, isSameRange, weekRangeOf } from '#design-system/date-range-picker/week-range';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { formatTimeSlots, sumSlotDurations } from '#domain/time-slots/time-slot';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { Formats } from '#shared/formats/formats';
import type { TimesheetTableConfig } from './timesheet-table-config';
import {
  tick,
  type TimesheetTableGroup,
  type TimesheetTableRow,
  validationStateOf,
  workedMinutesOf,
} from './timesheet-table-data';
import { TimesheetTableEmpty } from './timesheet-table-empty';
import { TimesheetTableHeader } from './timesheet-table-header';

/**
 * Keyed by the status of a row; a row that waits for an answer has no mark.
 */
const marks = {
  validated: { icon: 'circle-check', status: 'success' },
  autoValidated: { icon: 'circle-check', status: 'success' },
  disputed: { icon: 'flag', status: 'warning' },
  rejected: { icon: 'circle-xmark', status: 'danger' },
} as const;

/** The timesheets of a period by candidate, to look through them and to approve many at once. */
@Component({
  selector: 'brx-timesheet-table',
  imports: [
    AmountPipe,
    Button,
    CandidateCard,
    Checkbox,
    DateFormatPipe,
    DurationPipe,
    Icon,
    Label,
    Pill,
    TimesheetTableEmpty,
    TimesheetTableHeader,
    TranslatePipe,
  ],
  templateUrl: './timesheet-table.html',
  styleUrl: './timesheet-table.scss',
})
export class TimesheetTable {
  private readonly formats = inject(Formats);

  readonly headerConfig = input<TimesheetTableConfig>({});
  readonly data = input<readonly TimesheetTableGroup[]>([]);
  /** The days for which the parent has to load `data`. */
  readonly selectedDateRange = output<DateRange>();
  /**
   * The flag tells the parent whether the timesheet has been answered already.
   */
  readonly timesheetClicked = output<{ readonly timesheetId: number; readonly readonly: boolean }>();
  readonly validateTimesheets = output<number[]>();

  private readonly today = new Date();
  /**
   * Two ranges of the same days count as equal, so choosing the current week twice does not make
   * the parent load again.
   */
  protected readonly range = signal<DateRange>(weekRangeOf(this.today), { equal: isSameRange });
  protected readonly period = computed(() => {
    const [from, to] = this.range();
    return this.formats.period(from, to, 'd MM');
  });

  private readonly name = signal('');
  /**
   * Writable, but tied to the input: ticks and folds live here until the parent hands in new data,
   * which resets them to what that data says.
   */
  private readonly groups = linkedSignal(() => this.data());
  protected readonly shown = computed(() => {
    const isFound = lookFor(this.name());
    return this.groups().filter(({ candidate }) => isFound(candidate.cardTitle));
  });
  protected readonly columns = computed(() => this.headerConfig().tableConfig ?? {});
  protected readonly state = computed(() => validationStateOf(this.shown()));
  /**
   * Needs a candidate on screen with at least one open day; otherwise a box for all would have
   * nothing to tick.
   */
  protected readonly canTickAll = computed(
    () => !!this.columns().showCheckboxes && this.shown().some((group) => this.isOpen(group)),
  );
  /**
   * True for an empty list as well, but canTickAll is false then.
   */
  protected readonly isAllChecked = computed(() => this.shown().every(({ isAllChecked }) => isAllChecked));
  /**
   * Looks at all groups, also those the search hides, just as foldAll does. The check of the
   * length keeps an empty table from counting as collapsed.
   */
  protected readonly isAllCollapsed = computed(
    () => this.groups().length > 0 && this.groups().every(({ isCollapsed }) => isCollapsed),
  );
  /**
   * Built from the shown groups, so a tick on somebody whom the search hides does not count until
   * they show again.
   */
  protected readonly ticked = computed(() =>
    this.shown().flatMap(({ timesheets }) => timesheets.filter(({ checked }) => checked).map(({ id }) => id)),
  );

  protected readonly marks = marks;
  protected readonly minutesOf = workedMinutesOf;
  /**
   * Sums the slots on display whatever the status, so a rejected row has a total here although
   * minutesOf leaves it out.
   */
  protected readonly totalOf = ({ slots, from }: TimesheetTableRow) => sumSlotDurations(slots, from);
  protected readonly timesOf = ({ slots }: TimesheetTableRow) => formatTimeSlots(slots, ', ');
  protected readonly isOpen = ({ timesheets }: TimesheetTableGroup) => timesheets.some(({ status }) => !status);

  constructor() {
    // Runs once at the start too, so the parent learns of the current week without a click.
    effect(() => this.selectedDateRange.emit(this.range()));
  }

  protected showCurrentWeek(): void {
    this.range.set(weekRangeOf(this.today));
  }

  protected showDays(range: DateRange): void {
    // A range with fewer than two dates is unfinished and would leave `period` without its end, so
    // the last full range stays.
    if (range.length === 2) this.range.set(range);
  }

  protected search(name: string): void {
    this.name.set(name);
  }

  /** Only what is on screen: nobody approves somebody whom the search hides. */
  protected tickAll(checked: boolean): void {
    const shown = this.shown();
    // Hidden candidates are not meant, so they keep the ticks they had, whether the box is set or
    // cleared.
    this.groups.update((groups) => tick(groups, checked, (_, group) => shown.some((one) => isSame(one, group))));
  }

  protected tickCandidate(checked: boolean, group: TimesheetTableGroup): void {
    // Compares ids instead of objects, because each update puts new group objects in place of the
    // old ones.
    this.groups.update((groups) => tick(groups, checked, (_, one) => isSame(one, group)));
  }

  protected tickRow(checked: boolean, { id }: TimesheetTableRow): void {
    this.groups.update((groups) => tick(groups, checked, (row) => row.id === id));
  }

  protected fold(group: TimesheetTableGroup): void {
    this.groups.update((groups) =>
      groups.map((one) => (isSame(one, group) ? { ...one, isCollapsed: !one.isCollapsed } : one)),
    );
  }

  protected foldAll(): void {
    // Read before the update, so every group gets the same value: if even one is open, all are
    // folded, and only when all are folded do they open.
    const isCollapsed = !this.isAllCollapsed();
    this.groups.update((groups) => groups.map((group) => ({ ...group, isCollapsed })));
  }

  protected open({ id, status }: TimesheetTableRow): void {
    // Any status makes it read-only, a dispute or a rejection as much as an approval.
    this.timesheetClicked.emit({ timesheetId: id, readonly: !!status });
  }
}

const isSame = (first: TimesheetTableGroup, second: TimesheetTableGroup) =>
  first.candidate.candidateId === second.candidate.candidateId;
