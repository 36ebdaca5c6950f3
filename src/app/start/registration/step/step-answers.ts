import { formatVatNumber, toBareNumber } from '#core/common/identity/company-numbers';
import type { RegisterItem } from '../services/register-item';
import type { Answers, RegistrationStep } from '../steps/registration-step';
import { toInternationalPhone } from './phone-answer';

/** What a step begins with: the answers that were given before. */
export function earlierAnswers({ inputs, object }: RegistrationStep, item: RegisterItem): Answers {
  const earlier: Answers = { ...item, ...(object && (item[object] as Answers | undefined)) };
  const fields = inputs.flatMap(({ field, options = [] }) => [
    field,
    ...options.map(({ selected }) => selected?.field),
  ]);
  const isGiven = (field: string) => (earlier[field] ?? '') !== '';
  return Object.fromEntries(fields.flatMap((field) => (field && isGiven(field) ? [[field, earlier[field]]] : [])));
}

/** Some answers decide on others. */
export function withAnswer(answers: Answers, field: string, value: unknown): Answers {
  const next = { ...answers, [field]: value };
  switch (field) {
    case 'code':
      return value ? { ...next, invitecodeok: false } : { ...next, inviteCode: undefined, invitecodeok: true };
    case 'inviteCode':
      return { ...next, invitecodeok: false };
    case 'sameasciename':
      return value ? { ...next, commercialname: undefined } : next;
    case 'isFreelance':
      return value ? next : { ...next, siretNumber: undefined };
    default:
      return next;
  }
}

/** Writes a number as people are used to read it, once it is typed. */
export function tidyAnswer(answers: Answers, field: string): Answers {
  const text = answers[field];
  if (typeof text !== 'string') return answers;
  if (field === 'phonenumber') return toInternationalPhone(answers);
  if (field === 'dateofbirth') return { ...answers, dateofbirth: withCentury(text) };
  if (field === 'vatno') return { ...answers, vatno: formatVatNumber(text) };
  if (field === 'enterprisenumber' || field === 'siretNumber') return { ...answers, [field]: toBareNumber(text) };
  return answers;
}

/** Browsers take "90" for the year 90. */
const withCentury = (day: string) =>
  day.replace(/^00(?=(..))/, (_, year: string) => (Number(year) > new Date().getFullYear() % 100 ? '19' : '20'));

export function tidyAnswers(answers: Answers): Answers {
  return Object.keys(answers).reduce(tidyAnswer, answers);
}
