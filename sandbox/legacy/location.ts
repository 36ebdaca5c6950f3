import type { Address } from '../world/places';

/** An address under the legacy names. "O" is the official one, "W" another where somebody lives or works. */
export function toLocation({ number, zipcode, ...address }: Address, kind: 'O' | 'W') {
  return { ...address, nr: number, zip: zipcode, kind };
}
