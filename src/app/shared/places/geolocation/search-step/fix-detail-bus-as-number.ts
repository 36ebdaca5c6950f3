import type { GeolocationAddressDetail } from '../creation/geolocation-records';

/** The place search writes "12B" where the form has a number and a bus. */
export function fixDetailBusAsNumber(detail: GeolocationAddressDetail): GeolocationAddressDetail {
  const letters = detail.number?.match(/[a-z]+/gi);
  if (!letters) return detail;
  return { ...detail, number: detail.number?.match(/\d+/g)?.join('') ?? null, bus: letters.join('') };
}
