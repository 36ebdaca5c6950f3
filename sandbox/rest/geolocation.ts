import { createHash } from 'node:crypto';
import { Refusal } from '../refusal';
import { describe } from '../world/atlas';
import { countryName } from '../world/countries';
import type { RestHandlers } from './handlers';

export const geolocation: RestHandlers = {
  geoLocationGetSuggestions: ({ geoLocationGetSuggestionsRequest: asked }, { world }) => ({
    sessionToken: asked?.sessionToken || `search-${world.newId()}`,
    suggestions: world.atlas
      .search(asked?.searchText ?? '')
      .map((place) => ({ placeId: [place.id, place.number, place.bus].join('~'), description: describe(place) })),
  }),
  geoLocationGetSuggestionDetails: ({ placeid }, { world, language }) => {
    const [id, number, bus] = String(placeid).split('~');
    const place = world.atlas.find(Number(id));
    if (!place) throw new Refusal('There is no such place.', 404);
    const { id: _, ...address } = place;
    return { ...address, bus: bus || null, number, countryName: countryName(place.country, language) };
  },
  geoLocationGetCoordinates: ({ geoLocationGetCoordinatesRequest: asked }, { world }) => {
    const position = world.atlas.locate(asked ?? {});
    if (!position) throw new Refusal('There is no such address.', 404);
    return position;
  },
  geoLocationValidate: ({ geoLocationValidateRequest: place }, { world }) => ({
    hash: world.atlas.accepts(place ?? {}) ? createHash('sha256').update(JSON.stringify(place)).digest('hex') : null,
  }),
};
