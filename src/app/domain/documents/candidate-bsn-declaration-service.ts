import { inject, Injectable, type Provider } from '@angular/core';
import { type Observable, of } from 'rxjs';
import { CandidatesNLApi } from '#api/nl/candidates-nl-api';
import type { ApiBsnDeclaration, ApiBsnSettings } from '#api/nl/models/candidates';
import { BrxApp } from '#core/app-context/brx-app';
import { Country } from '#core/common/places/country';

/** The signed paper with the Dutch citizen service number. Only the Netherlands ask for one. */
export abstract class CandidateBsnDeclarationService {
  abstract getBsnSettings(candidateid: number): Observable<ApiBsnSettings>;
  abstract getBsnDeclaration(candidateid: number): Observable<ApiBsnDeclaration>;
  /** Without a back the stored one goes. */
  abstract updateBsnDeclaration(candidateid: number, front: Blob, back?: Blob | null): Observable<unknown>;
}

@Injectable()
class NlBsnDeclarationService extends CandidateBsnDeclarationService {
  private readonly api = inject(CandidatesNLApi);

  getBsnSettings(candidateid: number): Observable<ApiBsnSettings> {
    return this.api.candidatesBsnDeclarationNLGetBsnDeclarationSettings({ candidateid });
  }

  getBsnDeclaration(candidateid: number): Observable<ApiBsnDeclaration> {
    return this.api.candidatesBsnDeclarationNLGetById({ candidateid });
  }

  updateBsnDeclaration(candidateid: number, bsnFront: Blob, bsnBack?: Blob | null): Observable<unknown> {
    return this.api.candidatesBsnDeclarationNLUpdateBsnDeclaration({ candidateid, bsnFront, bsnBack, body: '{}' });
  }
}

@Injectable()
class DefaultBsnDeclarationService extends CandidateBsnDeclarationService {
  getBsnSettings(): Observable<ApiBsnSettings> {
    return of({ isBsnDeclarationRequired: false });
  }

  getBsnDeclaration(): never {
    throw new Error('Method not implemented.');
  }

  updateBsnDeclaration(): never {
    throw new Error('Method not implemented.');
  }
}

/** For the screens that need it: the country is known once somebody is logged in. */
export const bsnDeclarationProviders: Provider[] = [
  NlBsnDeclarationService,
  DefaultBsnDeclarationService,
  {
    provide: CandidateBsnDeclarationService,
    useFactory: () =>
      inject(BrxApp).candidate?.country === Country.Netherlands
        ? inject(NlBsnDeclarationService)
        : inject(DefaultBsnDeclarationService),
  },
];
