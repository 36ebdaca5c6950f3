import type { Address } from '../world/places';

type WrittenAddress = Omit<Address, 'bus' | 'country'> & { readonly bus?: string | null; readonly country: string };

/** An address under the legacy names. "O" is the official one, "W" another where somebody lives or works. */
export function toLocation({ number, zipcode, ...address }: WrittenAddress, kind: 'O' | 'W') {
  return { ...address, nr: number, zip: zipcode, kind };
}
