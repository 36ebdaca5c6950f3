export interface AddressSuggestion {
  readonly placeId: string;
  readonly description: string;
}

export interface AddressDetails {
  readonly street: string;
  readonly streetnr: string;
  readonly zipcode: string;
  readonly city: string;
  readonly countrycode: string;
  readonly latitude: number;
  readonly longitude: number;
}
