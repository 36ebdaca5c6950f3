/*
 * Checks the pure functions behind the table: grouping by candidate, the status and hours of a
 * day, ticking, and the state of a whole period. Two builders supply the input. One makes a raw
 * customer timesheet whose fields a case can override, and the other makes a finished group
 * straight from a list of statuses, so that ticking and the state are tested apart from the
 * grouping.
 */
import { defaultCandidateCardConfig } from '#design-system/candidate-card/candidate-card-config';
import type { CustomerTimesheet } from '../customer-timesheet-service';
import type { TimesheetDispute } from '../timesheet-records';
import {
  groupTimesheetsByCandidate,
  tick,
  type TimesheetTableRow,
  validationStateOf,
  workedMinutesOf,
} from './timesheet-table-data';

/**
 * Minutes since midnight. The worked slot gives 960 - 480 - 30 = 450 minutes, the claimed one 900
 * - 480 = 420, and the cases below expect these numbers.
 */
const planned = { from: 480, to: 1020 };
const worked = { from: 480, to: 960, break: 30 };
const claimed = { from: 480, to: 900 };
const dispute: TimesheetDispute = { id: 1, worked: true, slots: [claimed], expenses: [] };

function timesheet(candidateId: number | undefined, id: number, fields: Partial<CustomerTimesheet> = {}) {
  // The id doubles as the day of the month, so a higher id is a later day.
  const day = { id, at: new Date(2026, 2, id), slots: [planned] };
  return {
    id,
    worked: true,
    slots: [worked],
    expenses: [{ amount: 0.1 }, { amount: 0.2 }],
    hasHadADispute: false,
    contract: { day, title: null },
    enrichedCandidate: candidateId && { id: candidateId, name: `No. ${candidateId}` },
    enrichedSubFunction: { functionId: 4, function: { name: 'Waiter' } },
    ...fields,
  } as unknown as CustomerTimesheet;
}

const card = { componentSize: 'small', avatarType: 'none', avatarUrl: '', cardTitle: '' } as const;

describe('the table of timesheets', () => {
  it('holds a block for each known candidate, the earliest day first', () => {
    const groups = groupTimesheetsByCandidate([
      timesheet(12, 5),
      timesheet(7, 4),
      timesheet(12, 3),
      timesheet(undefined, 2),
    ]);
    // Both the candidates and their days arrive out of order, and the sheet without a candidate is
    // dropped.
    expect(groups.map(({ candidate, timesheets }) => [candidate.candidateId, timesheets.map(({ id }) => id)])).toEqual([
      [7, [4]],
      [12, [3, 5]],
    ]);
    // 0.1 + 0.2 is 0.30000000000000004 in floating point, so this holds only because the total is
    // rounded.
    expect(groups[0].timesheets[0]).toMatchObject({ totalExpenses: 0.3, function: { id: 4, label: 'Waiter' } });
  });

  it.each([
    { name: 'nobody has answered', fields: {}, status: undefined, slots: [worked], minutes: 450 },
    { name: 'approved', fields: { approvedAt: new Date() }, status: 'validated', slots: [worked], minutes: 450 },
    { name: 'other hours', fields: { dispute }, status: 'disputed', slots: [claimed], minutes: 420 },
    {
      name: 'the customer says that nobody came',
      fields: { dispute: { ...dispute, worked: false } },
      status: 'rejected',
      slots: [planned],
      minutes: 0,
    },
    { name: 'the candidate stayed away', fields: { worked: false }, status: 'rejected', slots: [worked], minutes: 0 },
  ])('tells what became of a day: $name', ({ fields, status, slots, minutes }) => {
    // A single sheet makes a single group, so the minutes of the group are those of the day.
    // Rejected days give 0 although they still show slots.
    const [group] = groupTimesheetsByCandidate([timesheet(7, 4, fields)]);
    expect(group.timesheets[0]).toMatchObject({ status, slots });
    expect(workedMinutesOf(group)).toBe(minutes);
  });

  // Rows get consecutive ids from the candidate's id on: group(10, ...) with three statuses holds
  // the rows 10, 11 and 12.
  const group = (candidateId: number, ...statuses: TimesheetTableRow['status'][]) => ({
    isCollapsed: false,
    isAllChecked: false,
    candidate: { ...defaultCandidateCardConfig, ...card, candidateId },
    timesheets: statuses.map(
      (status, index) => ({ id: candidateId + index, status, checked: false }) as TimesheetTableRow,
    ),
  });

  it('ticks only days that wait for an answer', () => {
    const [ticked] = tick([group(10, 'validated', undefined, undefined)], true, () => true);
    expect(ticked).toMatchObject({ isAllChecked: true });
    // The validated row stays unticked, yet the group counts as fully ticked, since answered rows
    // do not hold it back.
    expect(ticked.timesheets.map(({ checked }) => checked)).toEqual([false, true, true]);
    // Unticks row 12 alone; row 11 keeps its tick, but one open row without a tick is enough to
    // clear the group's flag.
    const [partly] = tick([ticked], false, ({ id }) => id === 12);
    expect(partly.isAllChecked).toBe(false);
  });

  // The third case is answered throughout and still only partial, because a dispute is not
  // settled. In the last one, the second candidate has no answer at all, which leaves the whole
  // period without a state.
  it.each([
    { groups: [], state: undefined },
    { groups: [group(10, 'validated', 'rejected'), group(20, 'autoValidated')], state: 'validated' },
    { groups: [group(10, 'disputed', 'disputed')], state: 'partially-validated' },
    { groups: [group(10, 'validated'), group(20, undefined)], state: undefined },
  ])('knows how far the period has been answered: $state', ({ groups, state }) => {
    expect(validationStateOf(groups)).toBe(state);
  });
});
