import { FormControl, FormGroup } from '@angular/forms';

/** What stands on a payment card. It lives on the screen alone, and only as long as that is open. */
export interface PaymentCard {
  readonly number: string;
  readonly expiry: string;
  readonly name: string;
  readonly cvc: string;
}

export const emptyCard: PaymentCard = { number: '', expiry: '', name: '', cvc: '' };

const text = () => new FormControl('', { nonNullable: true });
export const newCardForm = () => new FormGroup({ number: text(), expiry: text(), name: text(), cvc: text() });
export type PaymentCardForm = ReturnType<typeof newCardForm>;

export const digitsOf = (text: string): string => text.replace(/\D/g, '');

/** The month and the year, however they were typed. */
export function readExpiry(text: string): string | undefined {
  const [, month, year] = /^\s*(0?[1-9]|1[0-2])\s*\/?\s*(?:20)?(\d\d)\s*$/.exec(text) ?? [];
  return month && `${month.padStart(2, '0')}/${year}`;
}

const checks: Readonly<Record<keyof PaymentCard, (text: string) => boolean>> = {
  number: (text) => /^[\d\s-]+$/.test(text) && /^\d{16,19}$/.test(digitsOf(text)),
  expiry: (text) => !!readExpiry(text),
  name: (text) => !!text.trim(),
  cvc: (text) => /^\d{3,4}$/.test(text.trim()),
};

export const isFieldOk = (card: PaymentCard, field: keyof PaymentCard): boolean => checks[field](card[field]);

/** Of a card that is known, only the code is asked for. */
export function isCardOk(card: PaymentCard, isNew: boolean): boolean {
  const fields: (keyof PaymentCard)[] = isNew ? ['number', 'expiry', 'name', 'cvc'] : ['cvc'];
  return fields.every((field) => isFieldOk(card, field));
}
