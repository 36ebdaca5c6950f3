export interface WrittenAddress {
  readonly street?: string | null;
  readonly number?: string | null;
  readonly bus?: string | null;
  readonly zipcode?: string | null;
  readonly city?: string | null;
  readonly name?: string | null;
}

const join = (...parts: readonly (string | null | undefined)[]) => parts.filter((part) => part?.trim()).join(' ');

/** Street and town, as people write them: the French put the number first. */
function toLines({ street, number, bus, zipcode, city }: WrittenAddress, isFrench: boolean): string[] {
  const first = isFrench ? join(number, bus, street) : join(street, number, bus);
  return [first, join(zipcode, city)].filter(Boolean);
}

export function formatAddressOneLine(address: WrittenAddress, isFrench = false): string {
  return toLines(address, isFrench).join(', ');
}

/** An address as the kit's location card shows it. */
export function addressCardView(address: WrittenAddress, isFrench = false) {
  return { addressLines: toLines(address, isFrench), description: address.name ?? '', selected: false };
}
