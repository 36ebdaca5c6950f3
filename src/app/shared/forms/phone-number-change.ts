import { parsePhoneNumber } from 'awesome-phonenumber';

export interface PhoneNumberChange {
  /** With the country's dial code and without blanks. */
  readonly phoneNumber: string;
  /** Two small letters. */
  readonly countryCode: string;
}

interface PhoneNumberCheck extends PhoneNumberChange {
  readonly valid: boolean;
  /** Key of the text that says what is wrong, if there is something to say. */
  readonly validationError: string;
}

export function checkPhoneNumber(text: string, regionCode: string): PhoneNumberCheck {
  const parsed = parsePhoneNumber(text, { regionCode });
  const valid = parsed.valid && parsed.type !== 'unknown';
  return {
    phoneNumber: parsed.number?.e164 ?? text.replace(/[^\d+]/g, ''),
    countryCode: (parsed.regionCode ?? regionCode).toLowerCase(),
    valid,
    validationError: valid ? '' : errorOf(text, parsed),
  };
}

function errorOf(text: string, { possibility, regionCode, type }: ReturnType<typeof parsePhoneNumber>): string {
  if (/[^\d\s()+./-]/.test(text)) return 'tk.phoneNumberValidation.notANumber';
  // A bare dial code has a region but no number yet.
  if (possibility === 'too-short' || (possibility === 'invalid-country-code' && regionCode))
    return 'tk.phoneNumberValidation.tooShort';
  if (possibility === 'too-long') return 'tk.phoneNumberValidation.tooLong';
  if (possibility === 'invalid-country-code') return 'tk.phoneNumberValidation.invalidCountryCode';
  return type && type !== 'unknown' ? '' : 'tk.phoneNumberValidation.unknownNumberType';
}
