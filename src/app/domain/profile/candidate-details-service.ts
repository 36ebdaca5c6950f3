import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiFunctionRating } from '#api/core/models/skills';
import { ReferencesCoreApi } from '#api/core/references-core-api';

export interface SpokenLanguage {
  readonly id: number;
  readonly name: string;
  readonly score: number;
}
export type NamedFunctionRating = ApiFunctionRating & { readonly name: string };

/** What the profile of a candidate tells of languages, licences and functions. */
@Injectable({ providedIn: 'root' })
export class CandidateDetailsService {
  private readonly api = inject(CandidatesCoreApi);
  private readonly references = inject(ReferencesCoreApi);

  /** The best first. */
  getCandidateLanguages(candidateId: number | string): Observable<SpokenLanguage[]> {
    return forkJoin([
      this.api.candidatesLanguagesGetLanguages({ id: Number(candidateId) }),
      this.references.languagesGet(),
    ]).pipe(
      map(([spoken, languages]) =>
        spoken
          .map(({ languageId: id, score }) => ({ id, score, name: languages.find((one) => one.id === id)?.name ?? '' }))
          .sort((one, other) => other.score - one.score),
      ),
    );
  }

  getCandidateDriversLicense(id: number): Observable<number[]> {
    return this.api.candidateDriverLicencesGetLicences({ id });
  }

  getCandidateFunctionRatings(id: number): Observable<NamedFunctionRating[]> {
    return this.api.candidatesRatingFindByCandidate({ id }).pipe(
      switchMap((ratings) => {
        if (!ratings.length) return of([]);
        const ids = ratings.map(({ functionId }) => functionId);
        return this.references.subfunctionsInterimGet({ ids }).pipe(
          map((subfunctions) =>
            ratings.map((rating) => {
              const work = subfunctions.find((one) => [one.functionId, one.id].includes(rating.functionId));
              return { ...rating, name: work?.function.name ?? '' };
            }),
          ),
        );
      }),
    );
  }
}
