import { forkJoin, map, of, switchMap, type Observable, type OperatorFunction } from 'rxjs';
import { isDefined } from '#core/common/values/values';
import { readByIds } from '../read-by-ids';

interface Enrichment<T, Found, Name extends string, Part> {
  /** The field to add. */
  readonly name: Name;
  readonly idOf: (record: T) => number | null | undefined;
  readonly read: (ids: readonly number[]) => Observable<Found[]>;
  readonly select: (found: Found) => Part;
}
export type Enriched<T, Name extends string, Part> = T & Partial<Readonly<Record<Name, Part>>>;

/** A step for streams of lists: one look-up adds to each record what another source knows of it, if anything. */
export function enrichWith<T extends object, Found extends { readonly id: number }, Name extends string, Part>(
  enrichment: Enrichment<T, Found, Name, Part>,
): OperatorFunction<readonly T[], Enriched<T, Name, Part>[]> {
  const { name, idOf, read, select } = enrichment;
  return switchMap((records) =>
    readByIds(records.map(idOf).filter(isDefined), read).pipe(
      map((found) => {
        const parts = new Map(found.map((one) => [one.id, { [name]: select(one) }]));
        return records.map((record) => ({ ...record, ...parts.get(idOf(record) ?? -1) }) as Enriched<T, Name, Part>);
      }),
    ),
  );
}

/** The same step for a stream of single records. */
export function forSingleRecords<T, Result>(
  step: OperatorFunction<readonly T[], readonly Result[]>,
): OperatorFunction<T, Result> {
  return (records$) =>
    records$.pipe(
      map((record) => [record]),
      step,
      map(([result]) => result),
    );
}

/** Two such steps at once. The second may sort the records, and leave some out. */
export function enrichTogether<T extends object, First extends T, Second extends T>(
  first: OperatorFunction<readonly T[], First[]>,
  second: OperatorFunction<readonly T[], Second[]>,
): OperatorFunction<readonly T[], (First & Second)[]> {
  return switchMap((records) => {
    const numbered = records.map((record, position) => ({ ...record, position }));
    return forkJoin([of(records).pipe(first), of(numbered).pipe(second)]).pipe(
      map(([all, chosen]) =>
        (chosen as (Second & { readonly position: number })[]).map(({ position, ...one }) => ({
          ...all[position]!,
          ...(one as unknown as Second),
        })),
      ),
    );
  });
}
