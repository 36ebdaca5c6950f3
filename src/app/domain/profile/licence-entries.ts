/*
 * Joins the list of licence kinds with the licences that a candidate holds, giving one entry for
 * each kind, held or not. The API and the legacy lists each have their own way in, and both lead
 * to the same LicenceEntry. From there the entries go back to the API as held licences, or into a
 * short summary for one section. Nothing is changed in place: every function builds new objects.
 */
import type { ApiHeldLicence } from '#api/core/models/papers';
import type { ApiDriverLicence } from '#api/core/models/references';
import { isPastDay } from '#core/common/dates/dates';
import type { DriverLicence, DriversLicenceSection } from '#core/common/identity/driver-licences';
import { yesToBoolean } from '#core/common/wire/wire-flags';
import type { CandidateLicence } from '#core/models/candidate-record';
import type { Licence } from '../master-data/master-data-lists';

/** A kind of driving licence, and what a candidate who has it told of it. */
export interface LicenceEntry extends Readonly<DriverLicence> {
  readonly id: number;
  readonly name: string;
  readonly section: DriversLicenceSection;
  readonly selected: boolean;
}

/**
 * The type LicenceDate and the object noLicenceDates are both derived from this list, so a date
 * added here reaches them by itself.
 */
export const licenceDates = [
  'dateofissue',
  'dateofexpiry',
  'professionalproficiency',
  'medicalselectionexpiry',
] as const;
export type LicenceDate = (typeof licenceDates)[number];

/** Dates belong to a licence that somebody has. */
export const noLicenceDates: Partial<Record<LicenceDate, undefined>> = Object.fromEntries(
  licenceDates.map((field) => [field, undefined]),
);

export function toLicenceEntries(
  kinds: readonly ApiDriverLicence[],
  held: readonly ApiHeldLicence[],
): readonly LicenceEntry[] {
  return kinds.map(({ id, name, section, dateOfIssueRequired, dateOfExpiryRequired }) => {
    // A kind that nobody holds leaves own undefined. Its entry is still made, with selected false
    // and all four dates undefined.
    const own = held.find(({ driverLicenceId }) => driverLicenceId === id);
    return {
      id,
      name,
      section,
      dateofissuerequired: dateOfIssueRequired,
      dateofexpiryrequired: dateOfExpiryRequired,
      selected: !!own,
      dateofissue: own?.dateOfIssue,
      dateofexpiry: own?.dateOfExpiry,
      professionalproficiency: own?.professionalProficiency,
      medicalselectionexpiry: own?.medicalSelectionExpiry,
    };
  });
}

/** Those that somebody has. Dates that were not given are left out. */
export function toHeldLicences(entries: readonly LicenceEntry[]): ApiHeldLicence[] {
  const date = (value: LicenceEntry[LicenceDate]) => (value ? String(value) : undefined);
  return entries
    .filter(({ selected }) => selected)
    .map((entry) => ({
      driverLicenceId: entry.id,
      professionalProficiency: date(entry.professionalproficiency),
      dateOfExpiry: date(entry.dateofexpiry),
      dateOfIssue: date(entry.dateofissue),
      medicalSelectionExpiry: date(entry.medicalselectionexpiry),
    }));
}

/** The same from the legacy road. */
export function mergeLicences(kinds: readonly Licence[], held: readonly CandidateLicence[]): readonly LicenceEntry[] {
  return kinds.map((kind) => {
    // Both ids are made numbers before they are compared, so "5" in one list finds 5 in the other.
    const id = Number(kind.id);
    const own = held.find((licence) => Number(licence.id) === id);
    // The order matters: own brings the dates and may overwrite fields of the kind, so id, name
    // and section are set again after it.
    return {
      ...kind,
      ...own,
      id,
      name: kind.name,
      section: kind.section,
      dateofissuerequired: yesToBoolean(kind.dateofissuerequired),
      dateofexpiryrequired: yesToBoolean(kind.dateofexpiryrequired),
      selected: !!own,
    };
  });
}

/**
 * The date of issue is left out, because it normally lies in the past and would make every licence
 * look expired.
 */
const proofs = ['dateofexpiry', 'professionalproficiency', 'medicalselectionexpiry'] as const;

/** Which ones of a section somebody has, and whether one, or a proof that belongs to it, has run out. */
export function summarize(entries: readonly LicenceEntry[], section: DriversLicenceSection) {
  const own = entries.filter((entry) => entry.selected && entry.section === section);
  // A date that was not given never counts as expired. One past date among the three is enough,
  // whichever licence of the section it belongs to.
  const hasExpired = own.some((entry) => proofs.some((field) => !!entry[field] && isPastDay(entry[field])));
  return { names: own.map(({ name }) => name).join(', '), hasExpired };
}
