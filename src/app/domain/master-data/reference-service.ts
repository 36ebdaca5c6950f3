import { inject, Injectable } from '@angular/core';
import { defer, map, shareReplay, startWith, Subject, switchMap, type Observable } from 'rxjs';
import type {
  ApiCertificate,
  ApiDriverLicence,
  ApiEducationCategory,
  ApiEducationDegree,
  ApiFunction,
  ApiLanguage,
  ApiProgrammingLanguage,
  ApiSoftware,
  ApiTrait,
} from '#api/core/models/references';
import { ReferencesCoreApi } from '#api/core/references-core-api';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { AppTranslateService } from '#core/texts/app-translate-service';

/** The lists that people choose from, in their language. */
@Injectable({ providedIn: 'root' })
export class ReferenceService {
  private readonly referencesCoreApi = inject(ReferencesCoreApi);
  private readonly texts = inject(AppTranslateService);
  readonly refreshReference$$ = new Subject<void>();

  readonly certificates$ = this.share(() => this.getCertificates());
  readonly software$ = this.share(() => this.getSoftware());
  readonly programmingLanguages$ = this.share(() => this.getProgrammingLanguages());
  readonly educationCategories$ = this.share(() => this.getEducationCategories());
  readonly languages$ = this.share(() => this.getLanguages());
  private readonly traits = new Map<string, Observable<ApiTrait[]>>();

  constructor() {
    inject(EventService).subscribe(AppEvent.languageChange, () => this.refreshReference$$.next());
  }

  getLanguagesByIds(ids: readonly number[]): Observable<ApiLanguage[]> {
    return this.getLanguages().pipe(map((languages) => languages.filter(({ id }) => ids.includes(id))));
  }

  /** Fetched once for each language: each quality that is shown needs its name. */
  getTraits(): Observable<ApiTrait[]> {
    return defer(() => {
      const language = this.texts.getCurrentLanguage();
      const traits = this.traits.get(language) ?? this.readTraits();
      this.traits.set(language, traits);
      return traits;
    });
  }

  private readTraits(): Observable<ApiTrait[]> {
    return this.referencesCoreApi.traitsFindAll().pipe(
      map((traits) => traits.map(({ id, name }) => ({ id, name }))),
      shareReplay(1),
    );
  }

  getCertificatesBySubfunctionId(subfunctionid: number): Observable<{ id: number }[]> {
    return this.referencesCoreApi.subfunctionsCertificatesGet({ subfunctionid });
  }

  getDriverLicences(): Observable<ApiDriverLicence[]> {
    return this.referencesCoreApi.driverLicencesGet();
  }

  getLanguages(): Observable<ApiLanguage[]> {
    return this.referencesCoreApi.languagesGet();
  }

  getSoftware(): Observable<ApiSoftware[]> {
    return this.referencesCoreApi.softwareGet();
  }

  getProgrammingLanguages(): Observable<ApiProgrammingLanguage[]> {
    return this.referencesCoreApi.programmingLanguagesGetAll();
  }

  getEducationCategories(): Observable<ApiEducationCategory[]> {
    return this.referencesCoreApi.educationCategoriesGet();
  }

  getDegreeById(degreeid: number): Observable<ApiEducationDegree> {
    return this.referencesCoreApi.educationDegreesGetDegree({ degreeid });
  }

  getFunctionsById(ids: readonly number[]): Observable<ApiFunction[]> {
    return this.referencesCoreApi.functionsGetByIds({ requestBody: ids });
  }

  getFunctionsList(): Observable<ApiFunction[]> {
    return this.getFunctionsById([]);
  }

  getCertificates(): Observable<ApiCertificate[]> {
    return this.referencesCoreApi.certificatesGet();
  }

  /** Fetched once for all who listen, and forgotten when nobody does. */
  private share<T>(fetch: () => Observable<T>): Observable<T> {
    return this.refreshReference$$.pipe(
      startWith(undefined),
      switchMap(fetch),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }
}

/** The names that single screens have for it. */
