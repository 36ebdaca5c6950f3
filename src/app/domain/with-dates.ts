import { parseApiDate, type DateValue } from '../core/common/dates/dates';

type Missing = null | undefined;

/** The record with dates where the backend sends texts. */
export type WithDates<T, Name extends keyof T> = { [Field in keyof T as Exclude<Field, Name>]: T[Field] } & {
  readonly [Field in Name]-?: Extract<T[Field], Missing> extends never ? Date : Date | null;
};

/** A copy whose named fields are dates; null where there is none. */
export function withDates<T extends object, Name extends keyof T>(record: T, ...names: Name[]): WithDates<T, Name> {
  const dateOf = (value: unknown) => (value ? parseApiDate(value as DateValue) : null);
  const dates = names.map((name) => [name, dateOf(record[name])]);
  return { ...record, ...Object.fromEntries(dates) } as WithDates<T, Name>;
}
