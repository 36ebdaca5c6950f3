import type { Observable, OperatorFunction } from 'rxjs';
import type { ApiCard } from '#api/core/models/accounts';
import { enrichWith, forSingleRecords, type Enriched } from './enrich-with';

interface CandidateSource {
  getCandidatesBasicInformation(ids: readonly number[]): Observable<ApiCard[]>;
}
interface OfCandidate {
  readonly candidateId?: number | null;
}
export type WithCandidate<T> = Enriched<T, 'enrichedCandidate', ApiCard>;

/** Adds the name and the picture of its candidate to each record of a list. */
export function enrichAllWithCandidate<T extends OfCandidate>(
  candidates: CandidateSource,
): OperatorFunction<readonly T[], WithCandidate<T>[]> {
  return enrichWith({
    name: 'enrichedCandidate',
    idOf: ({ candidateId }: T) => candidateId,
    read: (ids) => candidates.getCandidatesBasicInformation(ids),
    select: ({ id, name, pictureUrl }) => ({ id, name, pictureUrl }),
  });
}

export function enrichWithCandidate<T extends OfCandidate>(
  candidates: CandidateSource,
): OperatorFunction<T, WithCandidate<T>> {
  return forSingleRecords(enrichAllWithCandidate<T>(candidates));
}
