import type { Customer } from '#core/models/customer';

export type CollarName = 'white' | 'blue';

/** The fields of a customer, by collar. */
export const mealVoucherFields = {
  white: { isOn: 'mealvoucherwhite', value: 'mvwhitevalueperday', part: 'mvwhiteemployeespart' },
  blue: { isOn: 'mealvoucherblue', value: 'mvbluevalueperday', part: 'mvblueemployeespart' },
} as const;

/** The least that somebody pays for a voucher, by law. */
export const leastEmployeesPart = 1.09;

/** The server sends texts, and people write a comma or a point. */
export const readAmount = (amount: unknown): number => Number(String(amount ?? '').replace(',', '.'));

const isAmount = (amount: unknown) => /^\d{1,2}([.,]\d{1,2})?$/.test(String(amount ?? 0));
const cents = (amount: unknown) => Math.round(readAmount(amount) * 100);

export type MealVoucherFault = 'format' | 'part' | 'value';

/** What is wrong with the vouchers of a collar. Those that are switched off can't be wrong. */
export function mealVoucherFault(customer: Partial<Customer>, collar: CollarName): MealVoucherFault | undefined {
  const fields = mealVoucherFields[collar];
  if (!customer[fields.isOn]) return undefined;
  const [value, part] = [customer[fields.value], customer[fields.part]];
  if (!isAmount(value) || !isAmount(part)) return 'format';
  if (cents(part) < cents(leastEmployeesPart)) return 'part';
  return cents(value) < cents(part) ? 'value' : undefined;
}
