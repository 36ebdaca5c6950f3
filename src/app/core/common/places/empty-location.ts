/** The address of somebody who gave none. */
export const emptyLocation = {
  street: '',
  nr: '',
  bus: '',
  zip: '',
  city: '',
  country: '',
  latitude: 0,
  longitude: 0,
} as const;
