import { FormControl, type ValidatorFn } from '@angular/forms';
import {
  bicValidator,
  ibanValidator,
  siretValidator,
  socialSecurityValidator,
  whitespaceValidator,
} from './form-validators';

const orEmpty: ValidatorFn = (control) => whitespaceValidator(control, true);
const french = socialSecurityValidator('FR');
const siret = siretValidator();

describe('the validators of forms', () => {
  it.each<[string, ValidatorFn, string | null, string | undefined]>([
    ['blanks', whitespaceValidator, '   ', 'whitespace'],
    ['a letter between blanks', whitespaceValidator, ' a ', undefined],
    ['nothing where something must stand', whitespaceValidator, '', 'whitespace'],
    ['nothing where that is allowed', orEmpty, null, undefined],
    ['blanks where nothing is allowed', orEmpty, ' ', 'whitespace'],
    ['no IBAN', ibanValidator, null, undefined],
    ['an IBAN', ibanValidator, 'BE71096123456769', undefined],
    ['an IBAN with a wrong digit', ibanValidator, 'BE71096123456768', 'iban'],
    ['a BIC', bicValidator, 'KREDBEBB', undefined],
    ['a BIC with a blank', bicValidator, 'KREDBEBB ', 'bic'],
    ['any number in Belgium', socialSecurityValidator('BE'), '1', undefined],
    ['a French number', french, '255081416802538', undefined],
    ['a French number as cards print it', french, '2 55 08 14 168 025 38', undefined],
    ['a French number with a wrong check', french, '255081416802539', 'socialSecurity'],
    ['a company number in groups', siret, '732 829.320 00074', undefined],
    ['a company number with a wrong digit', siret, '73282932000075', 'siret'],
  ])('judge %s', (_, validator, value, error) => {
    const control = new FormControl(value, validator);
    control.markAsDirty();
    control.updateValueAndValidity();
    expect(Object.keys(control.errors ?? {})).toEqual(error ? [error] : []);
  });

  it('see a wrong length before anybody edits the field, and a wrong number only afterwards', () => {
    const errorsOf = (validator: ValidatorFn, value: string) => new FormControl(value, validator).errors;
    expect(errorsOf(french, '25508141680253')).toEqual({ socialSecurityLength: true });
    expect(errorsOf(siret, '732 829 320 000 745')).toEqual({ tooLong: true });
    expect(errorsOf(french, '255081416802539')).toBeNull();
    expect(errorsOf(siret, '1')).toBeNull();
  });
});
