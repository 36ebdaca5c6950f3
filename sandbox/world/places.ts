export type Country = 'BE' | 'FR' | 'NL' | 'DE';
export type Language = 'en' | 'nl' | 'fr' | 'de';
export type Brand = 'brellix' | 'ferrowa';

/** A text that the backend keeps in every language. */
export type Words = Readonly<Record<Language, string>>;

export interface Address {
  street: string;
  number: string;
  bus?: string;
  zipcode: string;
  city: string;
  country: Country;
  latitude: number;
  longitude: number;
}
