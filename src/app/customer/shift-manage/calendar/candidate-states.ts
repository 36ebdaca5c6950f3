import { HireStatus, UntouchedHireStatus } from '#core/common/work/hire-status';
import { AcceptedNegoStatus, NegoStatus } from '#core/common/work/nego-status';
import type { ShiftCalendarCandidate } from '#domain/jobs/shift-calendar';
import type { PersonState } from './person-row';

const { Accepted, CancelledByCandidate, CancelledByCustomer, CancelRequest, ChangeRequest, Declined } = NegoStatus;
const { Frozen, Ill, LegallyAbsent, Offered, Rejected, TooLate } = NegoStatus;
const { Absent, ClockedIn, ClockedOut, ConfirmedByCandidate, ConfirmedByCustomer, Paid, Refused } = HireStatus;

type Day = Pick<ShiftCalendarCandidate, 'negostatus' | 'hirestatus'>;

const state = (text: string, icon: PersonState['icon'], status: PersonState['status']): PersonState => ({
  text,
  icon,
  status,
});

const atWork = state('shiftManage.atWork', 'circle-play', 'info');
const absent = state('tk.absent', 'circle-xmark', 'danger');
const cancelled = state('JobManage.canceled', 'circle-xmark', 'danger');
const confirmed = state('ShiftManage.hoursconfirmed', 'check-double', 'success');
const present = state('jobday.present', 'circle-check', 'success');
const over = state('shiftManage.over', 'flag-checkered', 'info');

const ofNegotiations: Partial<Record<NegoStatus, PersonState>> = {
  [Accepted]: state('tk.accepted', 'circle-check', 'success'),
  [Offered]: state('JobManage.pending', 'hourglass', 'warning'),
  [Frozen]: state('JobManage.frozenoffer', 'hourglass', 'warning'),
  [TooLate]: state('jobdetail.toolate', 'hourglass', 'warning'),
  [ChangeRequest]: state('jobdetail.changepending', 'hourglass', 'warning'),
  [CancelRequest]: state('planning.cancelpending', 'hourglass', 'warning'),
  [Rejected]: cancelled,
  [CancelledByCandidate]: cancelled,
  [CancelledByCustomer]: cancelled,
  [Ill]: cancelled,
  [LegallyAbsent]: cancelled,
  [Declined]: state('JobManage.declined', 'circle-xmark', 'danger'),
};

/** Where the day itself has gone on since the contract. */
const ofHires: Partial<Record<HireStatus, PersonState>> = {
  [ClockedIn]: atWork,
  [ClockedOut]: over,
  [ConfirmedByCustomer]: confirmed,
  [ConfirmedByCandidate]: confirmed,
  [Paid]: confirmed,
  [Absent]: absent,
  [HireStatus.Ill]: absent,
  [HireStatus.LegallyAbsent]: absent,
  [Refused]: cancelled,
};

/** How it stands with somebody on a day, in one line. Nobody is paid by the hour for a job day. */
export function stateOf({ negostatus, hirestatus }: Day, isOver: boolean, isJobDay = false): PersonState | undefined {
  const state = AcceptedNegoStatus.includes(negostatus) ? ofHires[hirestatus] : undefined;
  // Some forget to clock out.
  if (isOver && state === atWork) return over;
  if (state) return isJobDay && state === confirmed ? present : state;
  return isOver && negostatus === Accepted ? over : ofNegotiations[negostatus];
}

/** Also while a request of the company has no answer. Only a job day is cancelled without one. */
export const isExpected = ({ negostatus }: Pick<Day, 'negostatus'>, isJobDay = false): boolean =>
  AcceptedNegoStatus.includes(negostatus) && !(isJobDay && negostatus === CancelRequest);

/** The company has yet to say how the day went. Who is at work is awaited until the shift is over. */
export const isUnconfirmed = ({ hirestatus }: Pick<Day, 'hirestatus'>, isOver = false): boolean =>
  hirestatus === ClockedIn ? isOver : hirestatus === ClockedOut || UntouchedHireStatus.includes(hirestatus);
