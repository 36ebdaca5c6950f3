import type { ValueOf } from '../values/value-of';

/** Where a hire stands: one worked shift of a contract, with its hours and pay. */
export const HireStatus = {
  GrossBlocked: 'S',
  ClockedIn: 'I',
  ClockedOut: 'O',
  ConfirmedByCustomer: 'E',
  ConfirmedByCandidate: 'C',
  Refused: 'X',
  PaidAndRefused: 'Q',
  NotPaid: 'N',
  Paid: 'P',
  Absent: 'U',
  Ill: 'Z',
  LegallyAbsent: 'L',
  RequestChange: 'R',
  RequestCancel: 'M',
  CancelledByCustomer: 'K',
  CancelledByCandidate: 'J',
} as const;
export type HireStatus = ValueOf<typeof HireStatus>;

/** Agreed on, and nobody has clocked in. So it stays while the company asks to change or cancel the day. */
export const UntouchedHireStatus: readonly HireStatus[] = [
  HireStatus.GrossBlocked,
  HireStatus.RequestChange,
  HireStatus.RequestCancel,
];

export const NotWorkedHireStatus: readonly HireStatus[] = [
  HireStatus.CancelledByCandidate,
  HireStatus.CancelledByCustomer,
  HireStatus.Absent,
  HireStatus.Ill,
  HireStatus.LegallyAbsent,
  HireStatus.Refused,
  HireStatus.PaidAndRefused,
];

/** Who had agreed to come and didn't, for whatever reason. Nobody is paid for it. */
export const MissedHireStatus: readonly HireStatus[] = [HireStatus.Absent, HireStatus.Ill, HireStatus.LegallyAbsent];

export const HireType = {
  Search: 'S',
  Payroll: 'P',
} as const;
export type HireType = ValueOf<typeof HireType>;

/** The legal declaration of an employment (Dimona in Belgium). */
export const EmploymentStatus = {
  Done: 'D',
  Failed: 'F',
  Manual: 'M',
  NeedsManualInput: 'N',
  ToBeSent: 'T',
  DimonaWarning: 'W',
} as const;
export type EmploymentStatus = ValueOf<typeof EmploymentStatus>;
