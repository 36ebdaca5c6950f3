/*
 * Sets the short codes for whom a server message addresses and how it appears, with "*" for
 * everyone.
 */
import type { ValueOf } from '../values/value-of';

export const MessageTarget = {
  All: '*',
  Candidate: 'CAN',
  Customer: 'CUS',
} as const;
export type MessageTarget = ValueOf<typeof MessageTarget>;

export const MessageKind = {
  Banner: 'B',
  Toast: 'T',
  Popup: 'P',
} as const;
export type MessageKind = ValueOf<typeof MessageKind>;
