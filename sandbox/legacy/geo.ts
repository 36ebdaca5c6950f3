import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { describe } from '../world/atlas';
import type { Address } from '../world/places';
import type { Area } from './area';

interface Location {
  readonly street?: string;
  readonly nr?: string;
  readonly zip?: string;
}

/** The older place search, which answers in records of its own. */
export const geo: Area = {
  getcoords: ({ location }: { location: Location }, { world }) => {
    const position = world.atlas.locate({ street: location.street, zipcode: location.zip });
    if (!position) throw new Refusal(refusals.noSuchAddress);
    return { location: position };
  },
  /** In the Netherlands a zip code and a house number are an address. */
  getlocationfromzipandhouse: ({ location }: { location: Location }, { world }) => {
    const [place] = world.atlas.search(location.zip ?? '');
    if (!place) throw new Refusal(refusals.noSuchAddress);
    const { street, city, latitude, longitude } = place;
    return { location: { ...location, street, city, latitude, longitude } };
  },
  getaddressautocompletelocations: (asked: { searchText: string; sessionToken?: string }, { world }) => ({
    sessionToken: asked.sessionToken ?? `search-${world.newId()}`,
    result: {
      status: 'OK',
      data: world.atlas
        .search(asked.searchText)
        .map((place) => ({ placeId: `${place.id}~${place.number}`, description: describe(place) })),
    },
  }),
  getaddressautocompletelocationdetails: ({ placeId }: { placeId: string }, { world }) => {
    const [id, number] = placeId.split('~');
    const place = world.atlas.find(Number(id));
    return { result: place ? { status: 'OK', data: details(place, number) } : { status: 'NOK' } };
  },
};

const details = ({ street, zipcode, city, country, latitude, longitude }: Address, streetnr: string) => ({
  street,
  streetnr,
  zipcode,
  city,
  countrycode: country,
  latitude,
  longitude,
});
