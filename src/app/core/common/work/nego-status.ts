/*
 * Defines the one-letter states of a negotiation and sorts them into lists. CanLeadToContract and
 * CanNotLeadToContract split the whole set: six and eleven of the seventeen states, with none in
 * both. The accepted states lie within the first list, the cancelled ones within the second.
 */
import type { ValueOf } from '../values/value-of';

/** Where a negotiation stands: the link between a candidate and a shift, by offer or by application. */
export const NegoStatus = {
  Offered: 'O',
  Rejected: 'R',
  CancelledByCustomer: 'K',
  ChangeRequest: 'E',
  CancelRequest: 'X',
  Frozen: 'F',
  Blocked: 'B',
  Interested: 'I',
  NotInterested: 'N',
  TooLate: 'T',
  Accepted: 'A',
  Declined: 'D',
  CancelledByCandidate: 'C',
  Ill: 'Z',
  LegallyAbsent: 'L',
  AutoClosed: 'U',
  /** The customer took the offer back. */
  Revoked: 'V',
} as const;
export type NegoStatus = ValueOf<typeof NegoStatus>;

/**
 * A request to change or cancel still counts as accepted, so a test for "A" alone misses "E" and
 * "X".
 */
export const AcceptedNegoStatus: readonly NegoStatus[] = [
  NegoStatus.Accepted,
  NegoStatus.CancelRequest,
  NegoStatus.ChangeRequest,
];

export const CancelledNegoStatus: readonly NegoStatus[] = [
  NegoStatus.CancelledByCustomer,
  NegoStatus.CancelledByCandidate,
  NegoStatus.Ill,
  NegoStatus.LegallyAbsent,
];

export const CanLeadToContract: readonly NegoStatus[] = [
  NegoStatus.Offered,
  NegoStatus.ChangeRequest,
  NegoStatus.CancelRequest,
  NegoStatus.Frozen,
  NegoStatus.Interested,
  NegoStatus.Accepted,
];

/**
 * The compiler doesn't check that the two lists together are complete: a new status has to be put
 * into one of them by hand.
 */
export const CanNotLeadToContract: readonly NegoStatus[] = [
  NegoStatus.Rejected,
  NegoStatus.CancelledByCandidate,
  NegoStatus.CancelledByCustomer,
  NegoStatus.NotInterested,
  NegoStatus.AutoClosed,
  NegoStatus.Declined,
  NegoStatus.Ill,
  NegoStatus.LegallyAbsent,
  NegoStatus.TooLate,
  NegoStatus.Blocked,
  NegoStatus.Revoked,
];
