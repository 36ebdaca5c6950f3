import { sum } from '#core/common/values/values';

/** From here on a home shows one row for each kind of to-do that can share one. */
export const areMany = ({ badge }: { readonly badge?: number }): boolean => (badge ?? 0) >= 4;

/** In how many rows things to do stand: one for each, or one for a whole kind. */
export function countRows(todos: object, standsInOneRow: (kind: string) => boolean): number {
  return sum(
    Object.entries(todos)
      .map(([kind, list]) => ({ kind, length: Array.isArray(list) ? list.length : 0 }))
      .map(({ kind, length }) => (standsInOneRow(kind) ? Math.min(length, 1) : length)),
  );
}
