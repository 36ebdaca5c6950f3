import { forkJoin, map, of, switchMap, type Observable, type OperatorFunction } from 'rxjs';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { isDefined } from '#core/common/values/values';

interface Found {
  readonly id: number;
}
interface InterimSource<Interim> {
  getInterimSubFunctionsById(ids: readonly number[]): Observable<Interim[]>;
}
interface FreelanceSource<Freelance> {
  getFreelanceSubfunctionsById(ids: readonly number[]): Observable<Freelance[]>;
}

interface SubfunctionRef {
  readonly subfunctionId?: number | null;
  readonly contractType?: string;
}
/** A record that names its sub-function itself or in its contract. */
export type OfSubfunction = SubfunctionRef & { readonly contract?: SubfunctionRef | null };
export type WithSubfunction<T, Subfunction> = T & { readonly enrichedSubFunction: Subfunction };

export function hasSubfunctionId<T extends SubfunctionRef>(
  record: T,
): record is T & { readonly subfunctionId: number } {
  return isDefined(record.subfunctionId);
}

/** Adds its sub-function to each record that comes through. */
export function enrichWithSubfunction<T extends OfSubfunction, Interim extends Found, Freelance extends Found>(
  interim: InterimSource<Interim>,
  freelance: FreelanceSource<Freelance>,
): OperatorFunction<T, WithSubfunction<T, Interim | Freelance>> {
  return switchMap((record) => {
    const { subfunctionId, contractType } = refOf(record);
    const ids = [subfunctionId!];
    const isInterim = contractType === CustomerContractType.Interim;
    const found$: Observable<(Interim | Freelance)[]> = isInterim
      ? interim.getInterimSubFunctionsById(ids)
      : freelance.getFreelanceSubfunctionsById(ids);
    return found$.pipe(map((found) => join(record, found)));
  });
}

/** The same for lists. It gives the work of temps first, then that of freelancers, and leaves out all else. */
export function enrichAllWithSubfunction<T extends OfSubfunction, Interim extends Found, Freelance extends Found>(
  interim: InterimSource<Interim>,
  freelance: FreelanceSource<Freelance>,
): OperatorFunction<readonly T[], WithSubfunction<T, Interim | Freelance>[]> {
  return switchMap((records) => {
    const enrich = <One extends Found>(type: CustomerContractType, read: (ids: number[]) => Observable<One[]>) => {
      const chosen = records.filter((record) => refOf(record).contractType === type);
      if (!chosen.length) return of([]);
      const ids = chosen.map((record) => refOf(record).subfunctionId!);
      return read(ids).pipe(map((found) => chosen.map((record) => join(record, found))));
    };
    return forkJoin([
      enrich(CustomerContractType.Interim, (ids) => interim.getInterimSubFunctionsById(ids)),
      enrich(CustomerContractType.Freelance, (ids) => freelance.getFreelanceSubfunctionsById(ids)),
    ]).pipe(map(([temps, freelancers]) => [...temps, ...freelancers]));
  });
}

export { enrichAllWithSubfunction as enrichWithSubFunctions };

function refOf(record: OfSubfunction): SubfunctionRef {
  return record.contract?.subfunctionId === undefined ? record : record.contract;
}

function join<T extends OfSubfunction, One extends Found>(record: T, found: readonly One[]): WithSubfunction<T, One> {
  const enrichedSubFunction = found.find(({ id }) => id === refOf(record).subfunctionId);
  if (!enrichedSubFunction) throw new Error('Mismatch in subfunction while enriching');
  return { ...record, enrichedSubFunction };
}
