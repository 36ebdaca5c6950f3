import {
  enterpriseNumberRules,
  isBelgianVatNumber,
  isGermanVatNumber,
  toBareNumber,
} from '#core/common/identity/company-numbers';
import type { Country } from '#core/common/places/country';
import { getAge } from '#core/common/dates/dates';
import { getValidateEmailRegex } from '#core/common/identity/email';
import { siretCheck } from '#core/common/identity/french-identity-numbers';
import { minimumAge } from '#core/common/identity/minimum-age';
import type { WorkHistoryEntry } from '../services/register-item';
import type { Answers, RegistrationStep, RegistrationStepInput } from '../steps/registration-step';
import { judgePhone } from './phone-answer';

/** True for an answer that will do, false for one that is not complete, else the key of what is wrong with it. */
export type Verdict = boolean | string;
type Rule = (answers: Answers, country: Country) => Verdict;

const judgeEmail: Rule = ({ email }) =>
  getValidateEmailRegex().test(String(email).toLowerCase()) || 'register.email.invalid';

/** What an answer has to be, beyond being there. */
const rules: Readonly<Record<string, Rule | undefined>> = {
  email: judgeEmail,
  emailcheck: ({ email, emailcheck }) =>
    String(email).toLowerCase() === String(emailcheck).toLowerCase() || 'register.email.different',
  password: (answers) => answers['password-valid'] === true,
  dateofbirth: ({ dateofbirth }) => {
    const age = getAge(String(dateofbirth));
    // A year that is still being typed lies far in the past.
    return age < minimumAge ? 'register.dateofbirth.underage' : age < 120;
  },
  code: ({ code, invitecodeok }) => code === false || !!invitecodeok || 'register.code.unchecked',
  phonenumber: judgePhone,
  verificationcode: ({ phoneok }) => !!phoneok,
  phoneverificationcode: ({ candidatesmscodeok }) => !!candidatesmscodeok,
  enterprisenumber: ({ enterprisenumber }, country) => {
    const rule = enterpriseNumberRules[country];
    return !rule || rule.isValid(String(enterprisenumber)) || rule.reason;
  },
  siretNumber: ({ siretNumber }) => siretCheck(toBareNumber(String(siretNumber))) || 'register.siret.invalid',
  vatno: ({ vatno }) => {
    if (isBelgianVatNumber(String(vatno))) return true;
    return /^[01]/.test(String(vatno))
      ? 'tk.customer.registration.company.vat.error'
      : 'register.vatnumber.muststartwithzeroOrOne';
  },
  vatnumber: ({ vatnumber }) => isGermanVatNumber(String(vatnumber)) || 'tk.customer.registration.company.vat.error',
  workhistory: ({ isworkhistory, workhistory }) => {
    if (!isworkhistory) return isworkhistory === false;
    return (
      !!(workhistory as readonly WorkHistoryEntry[] | undefined)?.some(({ weeks }) => weeks) ||
      'register.workhistory.missing'
    );
  },
};

export const isShown = ({ show }: RegistrationStepInput, answers: Answers): boolean =>
  !show || answers[show.field] === show.condition;

/** Whether the answer to one input will do. Buttons and notices ask nothing. */
export function judgeInput(input: RegistrationStepInput, answers: Answers, country: Country): Verdict {
  const { field, type, options, optional, optionalWithRequiredFields } = input;
  const asksNothing = ['button', 'buttoncondition', 'location', 'candidateworklog'].includes(type);
  if (!field || asksNothing || !isShown(input, answers)) return true;

  const isGiven =
    type === 'workhistory' || (type === 'radio' ? answers[field] !== undefined : isFilled(answers[field]));
  if (!isGiven) return !!optional || !!optionalWithRequiredFields;
  const verdict = rules[field]?.(answers, country) ?? true;
  const further = options?.find(({ value }) => value === answers[field])?.selected;
  return verdict === true && further ? isFilled(answers[further.field]) : verdict;
}

export function isComplete({ inputs }: RegistrationStep, answers: Answers, country: Country): boolean {
  return inputs.every((input) => judgeInput(input, answers, country) === true);
}

function isFilled(answer: unknown): boolean {
  return typeof answer === 'string' ? !!answer.trim() : !!answer;
}
