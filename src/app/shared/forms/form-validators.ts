import type { ValidatorFn } from '@angular/forms';
import { type DateValue, diffInDays, parseApiDate } from '#core/common/dates/dates';
import { whitespaceValidator } from '#domain/forms/form-validators';

/** Under which names the validators report. */
const errorKeys = {
  whitespace: 'whitespace',
  minLengthWithoutSpaces: 'minLengthWithoutSpaces',
  dateLargerOrEqualThen: 'dateLargerOrEqualThen',
} as const;

/** Checks of what people write. All of them let an empty field pass: `required` is a check of its own. */
export const FormValidators = {
  noWhiteSpaceValidator: (): ValidatorFn => (control) => whitespaceValidator(control, true),

  minLengthWithoutSpaces:
    (length: number): ValidatorFn =>
    ({ value }) => {
      const actualLength = String(value ?? '').replace(/\s/g, '').length;
      if (!value || actualLength >= length) return null;
      return { [errorKeys.minLengthWithoutSpaces]: { requiredLength: length, actualLength } };
    },

  /** Compares days, whatever the clock says. */
  dateLargerOrEqualThen:
    (date: DateValue): ValidatorFn =>
    ({ value }) =>
      value && diffInDays(parseApiDate(date), parseApiDate(value)) < 0
        ? { [errorKeys.dateLargerOrEqualThen]: true }
        : null,
};
