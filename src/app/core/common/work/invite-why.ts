/*
 * Gives one-letter codes for why a negotiation or an invitation exists, and tells which of them
 * count as coming from search. The letters agree between the two sets, though FindMoreJobs and
 * AutoBackup exist for invitations only. So isFromSearch can take a code of either set.
 */
import type { ValueOf } from '../values/value-of';

/** Why a negotiation exists. */
export const NegoWhy = {
  search: 'S',
  SearchInterested: 'I',
  SearchLiked: 'L',
  SearchFavorite: 'V',
  Registration: 'R',
  ForceInvite: 'A',
  Manual: 'M',
  Favorite: 'F',
  Availability: 'Y',
  DirectOffer: 'D',
} as const;
export type NegoWhy = ValueOf<typeof NegoWhy>;

/** Why a candidate was invited to a shift. */
export const InviteWhy = {
  search: 'S',
  SearchInterested: 'I',
  SearchLiked: 'L',
  SearchFavorite: 'V',
  Registration: 'R',
  FindMoreJobs: 'C',
  ForceInvite: 'A',
  Manual: 'M',
  Favorite: 'F',
  Availability: 'Y',
  DirectOffer: 'D',
  AutoBackup: 'B',
} as const;
export type InviteWhy = ValueOf<typeof InviteWhy>;

const whysFromSearch: readonly unknown[] = [
  InviteWhy.search,
  InviteWhy.SearchInterested,
  InviteWhy.SearchLiked,
  InviteWhy.SearchFavorite,
  InviteWhy.Registration,
  InviteWhy.FindMoreJobs,
  InviteWhy.ForceInvite,
];

/**
 * Compares strictly with the letters: "V" gives true, while "M", null and the REST word "search"
 * give false.
 */
export function isFromSearch(why: unknown): boolean {
  return whysFromSearch.includes(why);
}
