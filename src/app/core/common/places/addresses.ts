export interface AddressFields {
  street?: string | null;
  city?: string | null;
  zip?: string | null;
  country?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

export function isCompleteAddress(location: AddressFields | null | undefined): boolean {
  if (!location?.country) return false;
  const { street, city, zip, latitude, longitude } = location;
  return ![street, city, zip].includes('') && ![latitude, longitude].includes(0);
}
