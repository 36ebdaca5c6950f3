import { streets, streetThatIsRefused, streetWithoutPosition } from './gazetteer';
import type { Address, Country } from './places';
import type { World } from './world';

/** The map that the sandbox's place search looks at: streets of many towns, and where its people live and work. */
export class Atlas {
  constructor(private readonly world: World) {}

  /** The places that a text fits. A house number that nobody has yet is taken as typed. */
  search(asked: string): Address[] {
    const [box = '', bus] = /\b(?:bus|bo[iî]te|bte)\s+([\da-z]+)/i.exec(asked) ?? [];
    const text = asked.replace(box, '');
    const words = plain(text)
      .split(/[\s,]+/)
      .filter(Boolean);
    if (!words.length) return [];
    const numbers = text.split(/[\s,]+/).filter((word) => /^\d[\da-z-]*$/i.test(word));
    return this.places()
      .map((place) => {
        const zipcode = place.zipcode.split(' ');
        const number = place.number || (numbers.find((word) => !zipcode.includes(word)) ?? '');
        return { ...place, number, bus: bus ?? place.bus };
      })
      .filter((place) => words.every((word) => plain(describe(place)).includes(word)))
      .slice(0, 5);
  }

  /** The towns of a country by a part of their name. */
  searchTowns(country: Country, text: string) {
    const towns = new Map(
      this.places()
        .filter((place) => place.country === country && plain(place.city).includes(plain(text)))
        .map(({ city, zipcode, latitude, longitude }) => [city, { name: city, zipcode, latitude, longitude }]),
    );
    return [...towns.values()];
  }

  find(id: number): Address | undefined {
    return this.places().find((place) => place.id === id);
  }

  /** Where an address lies, or about: an unknown street lies where its town does. */
  locate({ street, zipcode }: Partial<Address>): Pick<Address, 'latitude' | 'longitude'> | undefined {
    if (street === streetWithoutPosition || !zipcode) return undefined;
    const area = (code: string) => code.replace(/\s/g, '').toUpperCase();
    const nearby = this.places().filter((place) => place.latitude && area(place.zipcode) === area(zipcode));
    const { latitude, longitude } = nearby.find((place) => place.street === street) ?? nearby[0] ?? {};
    return latitude && longitude ? { latitude, longitude } : undefined;
  }

  /** Whether an address passes as real. */
  accepts({ street, city }: Partial<Address>): boolean {
    return !!street && !!city && street !== streetThatIsRefused;
  }

  private places(): Address[] {
    const { companies, candidates } = this.world;
    return [
      ...companies.flatMap(({ locations }) => locations),
      ...candidates.map(({ address }) => address),
      ...streets,
    ];
  }
}

export const describe = ({ street, number, bus, zipcode, city }: Address): string =>
  `${[street, number, bus && `bus ${bus}`].filter(Boolean).join(' ')}, ${zipcode} ${city}`;

/** People type without accents. */
const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{Diacritic}/gu, '')
    .replace(/ß/g, 'ss')
    .replace(/’/g, "'")
    .toLowerCase();
