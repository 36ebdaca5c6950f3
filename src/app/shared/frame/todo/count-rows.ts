import { sum } from '#core/common/values/values';
/** In how many rows things to do stand: one for each, or one for a whole kind. */
export function countRows(todos: object, standsInOneRow: (kind: string) => boolean): number {
  return sum(
    Object.entries(todos)
      .map(([kind, list]) => ({ kind, length: Array.isArray(list) ? list.length : 0 }))
      .map(({ kind, length }) => (standsInOneRow(kind) ? Math.min(length, 1) : length)),
  );
}
