import { getParsedPhoneNumber, validatePhoneNumber } from '../../../core/common/phone-numbers';
import type { Answers } from '../steps/registration-step';

/** So short that the person is still typing. */
const shortNumber = 6;

const read = ({ phonenumber = '', countryphone = '' }: Answers) => [String(phonenumber), String(countryphone)] as const;

/** True, or the key of what is wrong; false while there is nothing to say yet. */
export function judgePhone(answers: Answers): boolean | string {
  const [number, country] = read(answers);
  const verdict = validatePhoneNumber(number, country);
  if (verdict === true) return true;
  return number.trim().length > shortNumber && `register.phone.${verdict}`;
}

export function toInternationalPhone(answers: Answers): Answers {
  const parsed = getParsedPhoneNumber(...read(answers));
  return { ...answers, phonenumber: parsed.number?.international ?? answers['phonenumber'] };
}
