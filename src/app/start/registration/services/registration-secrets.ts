import type { Answers } from '../steps/registration-step';

/** Answers that are never stored: others could use the account with them. */
const secrets = ['password', 'oauthtoken', 'phoneverificationcode', 'emailverificationcode', 'verificationcode'];

export function withoutSecrets<Item extends Answers>(item: Item): Item {
  return Object.fromEntries(Object.entries(item).filter(([field]) => !secrets.includes(field))) as Item;
}
