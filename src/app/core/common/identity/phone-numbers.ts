/*
 * Parses phone numbers with awesome-phonenumber, names the first fault found, and makes up sample
 * numbers from the library's examples.
 */
import type { ParsedPhoneNumber, PhoneNumberTypes } from 'awesome-phonenumber';
import { getExample, parsePhoneNumber } from 'awesome-phonenumber';

export type PhoneNumberFault = 'too-long' | 'not-mobile' | 'invalid-country' | 'invalid';

/**
 * 'unknown' passes here, so that a number of no clear type is judged by the later checks.
 */
const mobileTypes: (PhoneNumberTypes | undefined)[] = ['mobile', 'fixed-line-or-mobile', 'unknown'];

export function getParsedPhoneNumber(number: string, regionCode: string): ParsedPhoneNumber {
  return parsePhoneNumber(number, { regionCode });
}

/**
 * The order of the checks decides which fault is told: length, type, region, then validity. Faults
 * are truthy strings, so callers must compare the result with true.
 */
export function validatePhoneNumber(number: string, regionCode: string, mobileOnly = true): true | PhoneNumberFault {
  const parsed = getParsedPhoneNumber(number, regionCode);
  if (parsed.possibility === 'too-long') return 'too-long';
  if (mobileOnly && !mobileTypes.includes(parsed.type)) return 'not-mobile';
  if (parsed.regionCode !== regionCode) return 'invalid-country';
  return parsed.valid || 'invalid';
}

export function isValidPhoneNumber(number: string, regionCode: string, mobileOnly = true): boolean {
  return validatePhoneNumber(number, regionCode, mobileOnly) === true;
}

/** A number that looks real, for demonstrations. */
export function generatePhoneNumber(regionCode: string, type: PhoneNumberTypes = 'mobile'): string {
  const example = exampleNumber(regionCode, type);
  if (!example) throw new Error(`Could not generate phone number for country ${regionCode} and type ${type}`);
  // The last five digits give way to a number from 10000 to 99999, which keeps the length.
  return example.slice(0, -5) + String(10_000 + Math.floor(Math.random() * 90_000));
}

function exampleNumber(regionCode: string, type: PhoneNumberTypes): string | undefined {
  try {
    return getExample(regionCode, type).number?.e164;
  } catch {
    // A failing lookup counts as no example, so the caller throws its own message with country and
    // type.
    return undefined;
  }
}
