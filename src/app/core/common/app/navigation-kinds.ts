import type { ValueOf } from '../values/value-of';

/** Which side a page comes from. */
export const Side = {
  none: 0,
  left: 1,
  right: 2,
} as const;
export type Side = ValueOf<typeof Side>;

/** The customer screens that links name. */
export const CustomerPage = {
  home: 'home',
  chat: 'chat',
  overview: 'overview',
  favorites: 'favorites',
  interview: 'interview',
  candidate: 'candidates',
  planboard: 'planboard',
  applications: 'applications',
} as const;
export type CustomerPage = ValueOf<typeof CustomerPage>;

export const RegistrationType = {
  Candidate: 'candreg',
  Customer: 'custreg',
  Ravola: 'ravolareg',
} as const;
export type RegistrationType = ValueOf<typeof RegistrationType>;

export const NewActive = {
  New: 'N',
  Active: 'A',
} as const;
export type NewActive = ValueOf<typeof NewActive>;

/** What a candidate's offer is about. */
export const OfferKind = {
  vacancy: 'vacancy',
  contract: 'contract',
} as const;
export type OfferKind = ValueOf<typeof OfferKind>;
