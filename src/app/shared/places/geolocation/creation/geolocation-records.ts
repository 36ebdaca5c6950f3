import type { Coordinates } from '#shared/places/maps/map-point';

/** How a host wants the address widget. What is absent is off. */
export interface GeolocationWidgetConfig {
  /** Two-letter code that `enforceSameCountry` compares with when nobody is signed in. */
  readonly country?: string;
  readonly enforceSameCountry?: boolean;
  /** The address has to lie in a country where the product operates. */
  readonly enforceBrellixSupportedCountry?: boolean;
  readonly requireLocationName?: boolean;
  /** Offers to keep the address as a work address, which then needs a name. */
  readonly optionalSave?: boolean;
  readonly optionalStreetNumber?: boolean;
  /** Everything is read-only, and the last button just closes the widget. */
  readonly lockedAddress?: boolean;
  readonly hideCancelButton?: boolean;
  readonly mobileView?: boolean;
  readonly treatConfirmAsNonFinalStep?: boolean;
  readonly canDelete?: boolean;
  readonly widgetTitle?: string;
}

/** An address as the place search gives it. */
export interface GeolocationAddressDetail extends Coordinates {
  readonly street: string | null;
  readonly number: string | null;
  readonly bus: string | null;
  readonly zipcode: string | null;
  readonly city: string | null;
  readonly country: string | null;
  readonly countryName: string | null;
}

/** A location to edit. One without an id is not stored on its own. */
export interface GeolocationInitialLocation extends GeolocationAddressDetail {
  readonly id: number | null;
  readonly name: string | null;
  readonly additionalInformation: string | null;
}

/** All that the address form holds, its read-only fields included. */
export interface GeolocationFormValue {
  readonly locationName: string | null;
  readonly streetName: string;
  readonly streetNumber: string | null;
  readonly bus: string | null;
  readonly additionalInformation: string | null;
  readonly city: string | null;
  readonly saveAsWorkAddress: boolean | null;
  readonly country: string | null;
  readonly countryName: string | null;
  readonly zipCode: string | null;
  readonly latitude: number | null;
  readonly longitude: number | null;
}

/** An address as the backend is asked about it. */
export interface AddressQuestion {
  readonly street: string;
  readonly number: string | null;
  readonly bus: string | null;
  readonly zipcode: string | null;
  readonly city: string | null;
  readonly country: string | null;
}

/** A validated address. The backend stores it only with its hash. */
export interface GeolocationResult extends AddressQuestion, Coordinates {
  readonly locationName: string | null;
  readonly additionalInformation: string | null;
  readonly saveAsWorkAddress: boolean | null;
  /** To be shown again, if it can't be stored. */
  readonly countryName?: string | null;
  readonly hash: string | null;
}

export function toAddressQuestion(form: GeolocationFormValue): AddressQuestion {
  return {
    street: form.streetName,
    number: form.streetNumber,
    bus: form.bus,
    zipcode: form.zipCode,
    city: form.city,
    country: form.country,
  };
}
