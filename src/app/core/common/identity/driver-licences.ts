import type { DateValue } from '../dates/dates';
import { diffInMin, isPastDay, parseApiDate } from '../dates/dates';
import type { ValueOf } from '../values/value-of';

/** Licences of the professional section, code 95, need proofs of their own. */
export const DriversLicenceSection = {
  code95: 'code95',
  noncode95: 'noncode95',
} as const;
export type DriversLicenceSection = ValueOf<typeof DriversLicenceSection>;

type MaybeDate = DateValue | null;

export interface DriverLicence {
  selected?: boolean;
  section?: string;
  dateofissue?: MaybeDate;
  dateofexpiry?: MaybeDate;
  dateofissuerequired?: boolean;
  dateofexpiryrequired?: boolean;
  professionalproficiency?: MaybeDate;
  medicalselectionexpiry?: MaybeDate;
}

const isMissingOrPast = (date: MaybeDate | undefined) => !date || isPastDay(date);
const minutesPerDay = 24 * 60;

/** Whether a licence that the candidate selected lacks a date or has run out. */
export function hasInvalidDriverLicence(licences: readonly DriverLicence[]): boolean {
  return licences.some((licence) => licence.selected && isInvalid(licence, isMissingOrPast));
}

/** The same for lists that may hold one that has run out. */
export function hasIncompleteDriverLicence(licences: readonly DriverLicence[]): boolean {
  return licences.some((licence) => licence.selected && isInvalid(licence, (date) => !date));
}

function isInvalid(licence: DriverLicence, isUseless: typeof isMissingOrPast): boolean {
  const { dateofissue: issue, dateofexpiry: expiry, section } = licence;
  return (
    (Boolean(licence.dateofissuerequired) && !issue) ||
    (Boolean(licence.dateofexpiryrequired) && isUseless(expiry)) ||
    (Boolean(issue && expiry) && diffInMin(parseApiDate(issue!), parseApiDate(expiry!)) < minutesPerDay) ||
    (section === DriversLicenceSection.code95 &&
      (isUseless(licence.professionalproficiency) || isUseless(licence.medicalselectionexpiry)))
  );
}

/** What keeps people from driving with one of these licences. One that is in order is enough. */
export function faultOf(licences: readonly DriverLicence[]): 'expired' | 'missinginfo' | undefined {
  const faults = licences.map((licence) => {
    if (hasExpiredLicence([licence])) return 'expired';
    return hasInvalidDriverLicence([{ ...licence, selected: true }]) ? 'missinginfo' : undefined;
  });
  return faults.every(Boolean) ? faults[0] : undefined;
}

export function hasExpiredLicence(licences: readonly DriverLicence[]): boolean {
  return licences.some(({ dateofexpiry }) => Boolean(dateofexpiry) && isPastDay(dateofexpiry!));
}
