/*
 * Turns customer timesheets into the groups and rows that the table shows, and works out what can
 * be read from them. Grouping settles the status and the slots of each row once; the minutes, the
 * state of the period and the ticking rely on that status later and do not look at the dispute
 * again. A row without a status still waits for an answer, and only such rows can be ticked.
 * Nothing is changed in place: tick returns new groups.
 */
import { round, sum } from '#core/common/values/values';
import {
  type CandidateCardConfig,
  CandidateCardSize,
  defaultCandidateCardConfig,
} from '#design-system/candidate-card/candidate-card-config';
import { sumSlotDurations, type TimeSlot } from '#domain/time-slots/time-slot';
import type { CustomerTimesheet } from '../customer-timesheet-service';
import { type Timesheet, TimesheetTableDataStatus } from '../timesheet-records';

export interface TimesheetTableRow {
  readonly id: number;
  readonly from: Date;
  readonly function: { readonly id: number; readonly label: string };
  readonly contractTitle?: string | null;
  readonly slots: readonly TimeSlot[];
  /** In euros. */
  readonly tip?: number;
  readonly totalExpenses: number;
  readonly previouslyDisputed: boolean;
  /** None until the customer has answered. */
  readonly status?: TimesheetTableDataStatus;
  /**
   * Can become true only while the row has no status, as tick passes over the others.
   */
  readonly checked: boolean;
}

/** One candidate. */
export interface TimesheetTableGroup {
  readonly candidate: CandidateCardConfig & { readonly candidateId: number };
  readonly timesheets: readonly TimesheetTableRow[];
  readonly isCollapsed: boolean;
  /**
   * Kept up by tick, which also counts answered rows as done; it starts as false for each new
   * group.
   */
  readonly isAllChecked: boolean;
}

export function groupTimesheetsByCandidate(timesheets: readonly CustomerTimesheet[]): TimesheetTableGroup[] {
  // Sheets without a candidate id are left out, as there is no group to put them in. The copy
  // under `candidate` spares the steps below a check for undefined.
  const known = timesheets.flatMap((sheet) =>
    sheet.enrichedCandidate?.id ? [{ ...sheet, candidate: sheet.enrichedCandidate }] : [],
  );
  // One entry for each candidate id; if the details differ between sheets, those of the last sheet
  // win.
  const people = new Map(known.map(({ candidate }) => [candidate.id, candidate]));
  return [...people.values()]
    .sort((first, second) => first.id - second.id)
    .map(({ id, name, pictureUrl }) => ({
      candidate: {
        ...defaultCandidateCardConfig,
        componentSize: CandidateCardSize.Small,
        avatarUrl: pictureUrl ?? '',
        avatarType: 'none',
        cardTitle: name ?? '',
        candidateId: id,
      },
      timesheets: known
        .filter(({ candidate }) => candidate.id === id)
        .map(toRow)
        .sort((first, second) => first.from.getTime() - second.from.getTime()),
      isCollapsed: false,
      isAllChecked: false,
    }));
}

function toRow(sheet: CustomerTimesheet): TimesheetTableRow {
  const { id, contract, enrichedSubFunction, bonus, expenses, hasHadADispute } = sheet;
  return {
    id,
    from: contract.day.at,
    function: { id: enrichedSubFunction.functionId ?? 0, label: enrichedSubFunction.function?.name ?? '' },
    contractTitle: contract.title,
    slots: timesheetSlotsToShow(sheet),
    tip: bonus,
    totalExpenses: round(
      sum(expenses, ({ amount }) => amount),
      2,
    ),
    previouslyDisputed: hasHadADispute,
    status: timesheetStatusOf(sheet),
    checked: false,
  };
}

function timesheetStatusOf({ worked, dispute, approvedAt }: Timesheet): TimesheetTableDataStatus | undefined {
  // Has to come before the check for a dispute: a dispute that says nobody worked is a rejection,
  // not a quarrel over hours. The same goes for a day that the sheet itself calls not worked,
  // disputed or not.
  if (!worked || dispute?.worked === false) return TimesheetTableDataStatus.rejected;
  // Wins over an approval date, so a sheet with both shows as disputed.
  if (dispute) return TimesheetTableDataStatus.disputed;
  return approvedAt && TimesheetTableDataStatus.validated;
}

/** Those that the customer stands by, once there is a dispute. */
function timesheetSlotsToShow({ dispute, slots, contract }: Timesheet): readonly TimeSlot[] {
  if (!dispute) return slots;
  // A dispute that denies the work has no hours to show, so the planned ones stand in.
  return dispute.worked ? dispute.slots : contract.day.slots;
}

/** The minutes that a candidate has worked; a day that fell away counts for nothing. */
export function workedMinutesOf({ timesheets }: TimesheetTableGroup): number {
  // Rejected rows still carry slots to display, so they have to be filtered out by status before
  // the sum.
  return sum(
    timesheets.filter(({ status }) => status !== TimesheetTableDataStatus.rejected),
    ({ slots, from }) => sumSlotDurations(slots, from),
  );
}

/** How far a list of timesheets has been answered. */
export type ValidationState = 'validated' | 'partially-validated';

const { autoValidated, disputed, rejected, validated } = TimesheetTableDataStatus;

export function validationStateOf(groups: readonly TimesheetTableGroup[]): ValidationState | undefined {
  const has = (statuses: readonly TimesheetTableDataStatus[]) => (row: TimesheetTableRow) =>
    !!row.status && statuses.includes(row.status);
  // Without this, every() on an empty list would be true and a period without timesheets would
  // count as validated.
  if (!groups.length) return undefined;
  if (groups.every(({ timesheets }) => timesheets.every(has([validated, autoValidated, rejected])))) return 'validated';
  // Each candidate needs at least one answered day. With one candidate validated and another
  // wholly open, the result is undefined, not partial.
  return groups.every(({ timesheets }) => timesheets.some(has([validated, autoValidated, disputed, rejected])))
    ? 'partially-validated'
    : undefined;
}

/** Ticks or unticks what still waits for an answer. */
export function tick(
  groups: readonly TimesheetTableGroup[],
  checked: boolean,
  isMeant: (row: TimesheetTableRow, group: TimesheetTableGroup) => boolean,
): TimesheetTableGroup[] {
  return groups.map((group) => {
    // Rows that are answered or not meant keep their object and their tick, so several calls can
    // add up to one selection.
    const timesheets = group.timesheets.map((row) => (!row.status && isMeant(row, group) ? { ...row, checked } : row));
    // Worked out anew for every group, also those where no row was meant. Rows 'validated' and
    // open but ticked give true; one open row without a tick gives false.
    return { ...group, timesheets, isAllChecked: timesheets.every((row) => !!row.status || row.checked) };
  });
}
