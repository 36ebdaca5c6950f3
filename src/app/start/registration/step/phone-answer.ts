import { getParsedPhoneNumber, validatePhoneNumber } from '#core/common/identity/phone-numbers';
import type { Answers } from '../steps/registration-step';

/** Too short to tell more about it. */
const shortNumber = 6;

const read = ({ phonenumber = '', countryphone = '' }: Answers) => [String(phonenumber), String(countryphone)] as const;

/** True, or the key of what is wrong. */
export function judgePhone(answers: Answers): true | string {
  const [number, country] = read(answers);
  const verdict = validatePhoneNumber(number, country);
  if (verdict === true) return true;
  return `register.phone.${number.trim().length > shortNumber ? verdict : 'invalid'}`;
}

export function toInternationalPhone(answers: Answers): Answers {
  const parsed = getParsedPhoneNumber(...read(answers));
  return { ...answers, phonenumber: parsed.number?.international ?? answers['phonenumber'] };
}
