import type { ActiveUser } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';

/** Whether the backend looks for somebody else when a candidate cancels, there where this person is. */
export function hasAutoBackup({ country }: ActiveUser): boolean {
  return country === Country.Belgium || country === Country.France;
}
