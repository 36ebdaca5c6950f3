import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import { optionalReadResult } from '#core/transport/rest-results';

interface EducationDocument {
  readonly result?: { readonly expiresAt: string | null; readonly file: { readonly url: string } };
}

/** The proof that a candidate studies. */
@Injectable({ providedIn: 'root' })
export class EducationDocumentService {
  private readonly api = inject(CandidatesCoreApi);

  get(candidateid: number): Promise<EducationDocument> {
    const answer = this.api.candidatesEducationDocumentGetEducationDocument({ candidateid }).pipe(
      optionalReadResult(),
      map((found) => (found ? { result: { expiresAt: found.expiryDate ?? null, file: { url: found.fileUrl } } } : {})),
    );
    return firstValueFrom(answer);
  }
}
