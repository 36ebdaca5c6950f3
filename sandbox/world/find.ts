import { Refusal } from '../refusal';

/** The record with this number. Without one the asker hears that there is no such thing. */
export function find<T extends { readonly id: number }>(records: readonly T[], id: number | string): T {
  const found = records.find((record) => record.id === Number(id));
  if (!found) throw new Refusal(`There is nothing with number ${id}.`, 404);
  return found;
}
