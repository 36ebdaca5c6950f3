import { createHash } from 'node:crypto';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { Address } from '../world/places';
import { countries } from '../world/references';
import type { RestHandlers } from './handlers';

/** The sandbox's map knows the places where its people live and its companies work. */
export const geolocation: RestHandlers = {
  geoLocationGetSuggestions: ({ geoLocationGetSuggestionsRequest: asked }, call) => {
    const words = (asked?.searchText ?? '').toLowerCase().split(/[\s,]+/);
    return {
      sessionToken: asked?.sessionToken ?? String(call.world.newId()),
      suggestions: addresses(call)
        .map((address) => ({ placeId: String(address.id), description: describe(address) }))
        .filter(({ description }) => words.every((word) => description.toLowerCase().includes(word)))
        .slice(0, 5),
    };
  },
  geoLocationGetSuggestionDetails: ({ placeid }, call) => {
    const address = addresses(call).find(({ id }) => String(id) === placeid);
    if (!address) throw new Refusal('There is no such place.', 404);
    return { ...address, countryName: call.say(countries[address.country]) };
  },
  /** A street that the map doesn't know lies where its town does. */
  geoLocationGetCoordinates: ({ geoLocationGetCoordinatesRequest: asked }, call) => {
    const { zipcode, city, country } = (asked ?? {}) as Partial<Address>;
    const known = addresses(call);
    const near =
      known.find((one) => one.zipcode === zipcode) ??
      known.find((one) => one.city.toLowerCase() === city?.toLowerCase()) ??
      known.find((one) => one.country === (country ?? call.country));
    return { latitude: near!.latitude, longitude: near!.longitude };
  },
  geoLocationValidate: ({ geoLocationValidateRequest: place }) => {
    const { street, number, city } = (place ?? {}) as Partial<Address>;
    const isComplete = street && number && city;
    return { hash: isComplete ? createHash('sha256').update(JSON.stringify(place)).digest('hex') : null };
  },
};

function addresses({ world }: Call): Address[] {
  return [...world.companies.flatMap(({ locations }) => locations), ...world.candidates.map(({ address }) => address)];
}

const describe = ({ street, number, zipcode, city }: Address) => `${street} ${number}, ${zipcode} ${city}`;
