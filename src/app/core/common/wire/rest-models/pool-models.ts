/*
 * Lists the words for the type of a pool member, for their origin and for the source of an
 * invitation.
 */
import type { ValueOf } from '#core/common/values/value-of';

export const ApiPoolMemberType = {
  Favorite: 'Favorite',
  Payroll: 'Payroll',
  Employee: 'Employee',
  Potential: 'Potential',
} as const;
export type ApiPoolMemberType = ValueOf<typeof ApiPoolMemberType>;

/**
 * No union type goes with this set. Qr is the one member whose value differs from its name: "QR".
 */
export const ApiPoolMemberOrigin = {
  OriginEnum: {
    Referral: 'Referral',
    Print: 'Print',
    PrintAndWorked: 'PrintAndWorked',
    Link: 'Link',
    Qr: 'QR',
    Potential: 'Potential',
    Import: 'Import',
  },
} as const;

/**
 * Search is the one value in lower case, "search", so taking the member name for the word fails
 * there.
 */
export const ApiInviteSource = {
  Search: 'search',
  SearchInterested: 'SearchInterested',
  SearchLiked: 'SearchLiked',
  SearchFavorite: 'SearchFavorite',
  Registration: 'Registration',
  FindMoreJobs: 'FindMoreJobs',
  ForceInvite: 'ForceInvite',
  Manual: 'Manual',
  Favorite: 'Favorite',
  Availability: 'Availability',
  DirectOffer: 'DirectOffer',
  AutoBackup: 'AutoBackup',
} as const;
export type ApiInviteSource = ValueOf<typeof ApiInviteSource>;
