import type { Job } from '#domain/jobs/job';
import { toCountryEnum } from '#domain/users/logged-in-user';
import type { ValidLocation } from '#shared/places/geolocation/locations/customer-location-service';

/** A place that the customer has chosen, as jobs keep it: for their checks only an empty text is missing. */
export function toJobAddress(place: ValidLocation) {
  const { street, longitude, latitude } = place;
  return {
    street,
    nr: place.number ?? '',
    bus: place.bus ?? '',
    additionalInformation: place.additionalInformation ?? '',
    zip: place.zipcode ?? '',
    city: place.city ?? '',
    country: toCountryEnum(place.country),
    longitude,
    latitude,
    locationId: place.id,
    locationHash: place.hash ?? undefined,
  } satisfies Partial<Job>;
}
