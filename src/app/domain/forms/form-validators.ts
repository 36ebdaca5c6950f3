import type { AbstractControl, ValidationErrors, ValidatorFn } from '@angular/forms';
import { isValidBIC, isValidIBAN } from 'ibantools';
import { Country } from '#core/common/places/country';
import { isValidFrenchSocialSecurityNr, siretCheck } from '#core/common/identity/french-identity-numbers';

/** Refuses blanks; an empty field, too, unless it may be empty. */
export function whitespaceValidator(control: AbstractControl, allowEmpty = false): ValidationErrors | null {
  const text = textOf(control);
  return text.trim() || (allowEmpty && !text) ? null : { whitespace: true };
}

/** For free text in a required field. */
export const sharedTextValidator: ValidatorFn = (control) => whitespaceValidator(control);
export function bicValidator(control: AbstractControl): ValidationErrors | null {
  const value = textOf(control);
  return !value.trim() || isValidBIC(value) ? null : { bic: { value } };
}

export function ibanValidator(control: AbstractControl): ValidationErrors | null {
  const value = textOf(control);
  return !value || isValidIBAN(value) ? null : { iban: { value } };
}

/** Cards and letters print numbers in groups, with dots or blanks between them. */
export const ungrouped = (text: string): string => text.replace(/[.\s]/g, '');

/** Only France has a social security number of its own. Its length counts at once, its digits once somebody edits it. */
export function socialSecurityValidator(country: Country): ValidatorFn {
  return (control) => {
    if (country !== Country.France) return null;
    const text = ungrouped(textOf(control));
    if (text && text.length < 15) return { socialSecurityLength: true };
    return control.pristine || isValidFrenchSocialSecurityNr(text) ? null : { socialSecurity: true };
  };
}

export function siretValidator(): ValidatorFn {
  return (control) => {
    const digits = ungrouped(textOf(control));
    if (digits.length > 14) return { tooLong: true };
    return control.pristine || siretCheck(digits) ? null : { siret: true };
  };
}

function textOf({ value }: AbstractControl): string {
  return String(value ?? '');
}
