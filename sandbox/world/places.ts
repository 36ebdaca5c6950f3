import type { Country } from '#core/common/places/country';
import type { Language } from '#core/common/places/languages';
import { toNorthern } from '#core/common/places/northern-dutch';

export type { Country, Language };
export type { Brand, Role } from '#core/settings/build-settings';

/** A text that the backend keeps in every language. */
export type Words = Readonly<Record<Language, string>>;

export interface Reader {
  readonly language: Language;
  readonly country: Country;
}

/** A text for somebody, in the Dutch of their own country. */
export function wordsFor({ language, country }: Reader, words: Words): string {
  return language === 'nl' && country === 'NL' ? toNorthern(words.nl) : words[language];
}

export interface Address {
  readonly id: number;
  street: string;
  number: string;
  bus?: string;
  zipcode: string;
  city: string;
  country: Country;
  /** In radians, as everywhere on the wire. */
  latitude: number;
  longitude: number;
  /** What the company calls it, and how people find the door. */
  name?: string | null;
  additionalInformation?: string | null;
}

/** An address as people write it down, its place on the map in degrees. */
export type Place = [street: string, number: string, zipcode: string, city: string, north: number, east: number];

export function address(id: number, country: Country, place: Place): Address {
  const [street, number, zipcode, city, north, east] = place;
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  return { id, street, number, zipcode, city, country, latitude: radians(north), longitude: radians(east) };
}

/** Kilometres that people travel for a job. */
export const reach = 60;

export const isNear = (from: Address, to: Address): boolean => distance(from, to) <= reach;

/** Kilometres as the crow flies. */
export function distance(from: Address, to: Address): number {
  const { sin, cos, acos } = Math;
  const angle =
    sin(from.latitude) * sin(to.latitude) + cos(from.latitude) * cos(to.latitude) * cos(from.longitude - to.longitude);
  return 6371 * acos(Math.min(1, angle));
}
