import { CandidateType } from '#core/common/work/candidate-type';
import { flagToBoolean, isNo, yesToBoolean } from '#core/common/wire/wire-flags';

/** What the legacy road tells of a favourite's profile. */
export interface FavoriteProfile {
  readonly type: string;
  readonly ready: boolean;
  readonly profilecomplete: boolean;
  readonly allActivitiesDisallowed?: boolean;
  readonly allowed?: unknown;
  readonly isaddressok?: unknown;
  readonly isnameok?: unknown;
  readonly isidentityok?: unknown;
  readonly isbankok?: unknown;
  readonly isstatuteok?: unknown;
  readonly emailok?: unknown;
  readonly phoneok?: unknown;
  readonly placeofbirth?: unknown;
}

/** How many settings somebody still lacks. Nobody asks that of the customer's own staff. */
export function getRemainingSettings(one: FavoriteProfile): number {
  if (one.type === CandidateType.Employee) return 0;
  const { isaddressok, isnameok, isidentityok, isbankok, isstatuteok, emailok, phoneok } = one;
  return [
    ...[isaddressok, isnameok, isidentityok, isbankok, isstatuteok, emailok, phoneok].map(isNo),
    one.placeofbirth === '',
    one.profilecomplete && !!one.allActivitiesDisallowed,
    one.profilecomplete && !one.ready,
  ].filter(Boolean).length;
}

/** The keys of what is missing, in the order in which it is listed. */
export function getMissingItems(one: FavoriteProfile): string[] {
  const items: readonly (readonly [isMissing: boolean, key: string])[] = [
    [!yesToBoolean(one.phoneok), 'settings.mobile number'],
    [isNo(one.isnameok), 'tk.name'],
    [isNo(one.isidentityok), 'settings.yourIdentity'],
    [isNo(one.isaddressok), 'tk.address'],
    [isNo(one.isbankok), 'settings.bank'],
    [!yesToBoolean(one.emailok), 'settings.email'],
    [isNo(one.isstatuteok), 'tk.statute'],
    [one.placeofbirth === '', 'settings.placeofbirth'],
  ];
  return items.flatMap(([isMissing, key]) => (isMissing ? [key] : []));
}

/** Nothing is left to fill in, but the platform hasn't looked at it yet. */
export function awaitsVerification(one: FavoriteProfile): boolean {
  return (one.profilecomplete && !one.ready) || !flagToBoolean(one.allowed);
}
