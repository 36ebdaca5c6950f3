import type { Formats } from '#shared/formats/formats';
import type {
  GeolocationInitialLocation,
  GeolocationResult,
} from '#shared/places/geolocation/creation/geolocation-records';
import type { RegisteredLocation } from '../services/register-item';

/** A validated address under the names that the registration keeps. */
export function toOfficialLocation(result: GeolocationResult): RegisteredLocation {
  const { street, number, bus, zipcode, city, country, latitude, longitude, additionalInformation, hash } = result;
  return {
    street,
    nr: number ?? '',
    bus: bus ?? '',
    zip: zipcode ?? '',
    city: city ?? '',
    country: country ?? '',
    latitude,
    longitude,
    additionalInformation,
    hash,
  };
}

/** The address that was given before, if there is one. */
export function toInitialLocation(
  location: Partial<RegisteredLocation> | undefined,
  formats: Pick<Formats, 'country'>,
): GeolocationInitialLocation | null {
  if (!location?.street) return null;
  const { nr, zip, country, ...address } = location as RegisteredLocation;
  return { ...address, id: null, name: null, number: nr, zipcode: zip, country, countryName: formats.country(country) };
}
