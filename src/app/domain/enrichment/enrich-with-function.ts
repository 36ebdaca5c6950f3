import type { Observable, OperatorFunction } from 'rxjs';
import type { ApiNamed } from '#api/core/models/shared';
import { enrichWith, type Enriched } from './enrich-with';

interface FunctionSource {
  getFunctionsById(ids: readonly number[]): Observable<ApiNamed[]>;
}

/** Adds the name of its function to each record of a list. */
export function enrichAllWithFunction<T extends { readonly functionId?: number | null }>(
  functions: FunctionSource,
): OperatorFunction<readonly T[], Enriched<T, 'enrichedFunction', Pick<ApiNamed, 'name'>>[]> {
  return enrichWith({
    name: 'enrichedFunction',
    idOf: ({ functionId }: T) => functionId,
    read: (ids) => functions.getFunctionsById(ids),
    select: ({ name }) => ({ name }),
  });
}
