import { inject, Injectable } from '@angular/core';
import { defer, forkJoin, map, type Observable, of, shareReplay, startWith, Subject, switchMap, tap } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type {
  ApiDiploma,
  ApiEducation,
  ApiEducationDocument,
  ApiEducationRequest,
  ApiEducations,
  ApiPrivacySettings,
} from '#api/core/models/educations';
import type { ApiCreated } from '#api/core/models/shared';
import { AppEvent } from '#core/common/app/app-event';
import { yesToBoolean } from '#core/common/wire/wire-flags';
import { EventService } from '#core/events/event-service';
import type { EducationLevel } from '../master-data/master-data-lists';
import { MasterDataService } from '../master-data/master-data-service';
import { CandidateEducationReferencesService } from './candidate-education-references-service';

/** A degree to choose. Some name the school. */
export type EducationOption = Omit<EducationLevel, 'requiresestablishment'> & {
  readonly requiresestablishment: boolean;
};

/** An education with the names of what it refers to; empty where there is nothing to name. */
export interface CandidateEducation extends ApiEducation {
  readonly degreeLevelName: string;
  readonly establishmentName: string;
  readonly educationCategoryName: string;
  readonly educationSubcategoryName: string;
}

export interface CandidateEducations extends Omit<ApiEducations, 'educations'> {
  readonly educations: readonly CandidateEducation[];
}

interface OfCandidate {
  readonly candidateId: number;
}
interface OfEducation extends OfCandidate {
  readonly educationId: number;
}

/** What candidates have studied, and the papers that prove it. */
@Injectable({ providedIn: 'root' })
export class CandidatesEducationService {
  private readonly api = inject(CandidatesCoreApi);
  private readonly masterDataService = inject(MasterDataService);
  private readonly references = inject(CandidateEducationReferencesService);
  private readonly reload$$ = new Subject<void>();

  private options$ = this.readOptions();
  /** The lowest first. */
  readonly educationOptions$: Observable<EducationOption[]> = defer(() => this.options$);

  constructor() {
    inject(EventService).subscribe(AppEvent.languageChange, () => (this.options$ = this.readOptions()));
  }

  /** Comes anew when the candidate has hidden the educations, which wipes them. */
  getCandidateEducations({ candidateId: candidateid }: OfCandidate): Observable<CandidateEducations> {
    return this.reload$$.pipe(
      startWith(undefined),
      switchMap(() => this.api.candidatesEducationsGetCandidatesEducations({ candidateid })),
      switchMap((answer) =>
        this.mapNamesForEducations(answer.educations).pipe(map((educations) => ({ ...answer, educations }))),
      ),
    );
  }

  mapNamesForEducations(educations: readonly ApiEducation[]): Observable<CandidateEducation[]> {
    return educations.length ? forkJoin(educations.map((education) => this.name(education))) : of([]);
  }

  getCandidateEducationDiploma({ educationId, candidateId: id }: OfEducation): Observable<ApiDiploma['file']> {
    return this.api
      .candidatesEducationsSchoolDiplomaGetCandidatesEducationsSchoolDiploma({ id, educationid: educationId })
      .pipe(map(({ file }) => file));
  }

  uploadCandidateEducationDiploma(diploma: OfEducation & { readonly blob: Blob }): Observable<unknown> {
    return this.api.candidatesEducationsSchoolDiplomaSaveCandidatesEducationsSchoolDiploma({
      id: diploma.candidateId,
      educationid: diploma.educationId,
      schoolDiplomaDocument: diploma.blob,
      body: '{}',
    });
  }

  deleteCandidateEducationDiploma({ candidateId: id, educationId: educationid }: OfEducation): Observable<unknown> {
    return this.api.candidatesEducationsSchoolDiplomaDeleteCandidatesEducationsSchoolDiploma({ id, educationid });
  }

  addCandidateEducation(given: OfCandidate & { readonly education: ApiEducationRequest }): Observable<ApiCreated> {
    const { candidateId: candidateid, education: candidateEducationsRequest } = given;
    return this.api.candidatesEducationsAddCandidateEducation({ candidateid, candidateEducationsRequest });
  }

  updateCandidateEducation(
    given: OfEducation & { readonly education: ApiEducationRequest },
  ): Observable<{ readonly id: number }> {
    const { candidateId: candidateid, educationId, education: candidateEducationsRequest } = given;
    return this.api
      .candidatesEducationsUpdateCandidatesEducation({
        candidateid,
        educationid: educationId,
        candidateEducationsRequest,
      })
      .pipe(map(() => ({ id: educationId })));
  }

  deleteEducation({ candidateId: candidateid, educationId: educationid }: OfEducation): Observable<unknown> {
    return this.api.candidatesEducationsDeleteCandidateEducation({ candidateid, educationid });
  }

  updateCandidateDidNotStudy(candidateid: number, didNotStudy: boolean): Observable<unknown> {
    return didNotStudy
      ? this.api.candidatesEducationsMarkNotStudied({ candidateid })
      : this.api.candidatesEducationsMarkStudied({ candidateid });
  }

  getCandidatePrivacySettings(candidateid: number): Observable<ApiPrivacySettings> {
    return this.api.candidatesPrivacySettingsGetById({ candidateid });
  }

  updateCandidateEducationSharingSettings(candidateid: number, hide: boolean): Observable<unknown> {
    return hide
      ? this.api
          .candidatesPrivacySettingsHideEducationInformation({ candidateid })
          .pipe(tap({ complete: () => this.reload$$.next() }))
      : this.api.candidatesPrivacySettingsShareEducationInformation({ candidateid });
  }

  getCandidateEducationRegistration({ candidateId: candidateid }: OfCandidate): Observable<ApiEducationDocument> {
    return this.api.candidatesEducationDocumentGetEducationDocument({ candidateid });
  }

  saveCandidateEducationRegistration(
    proof: OfCandidate & { readonly file: Blob; readonly expiryDate: string | Date },
  ): Observable<unknown> {
    return this.api.candidatesEducationDocumentSaveEducationDocument({
      candidateid: proof.candidateId,
      candidateEducation: proof.file,
      request: { expiryDate: proof.expiryDate },
    });
  }

  deleteCandidateEducationRegistration(proof: OfCandidate & { readonly documentid: number }): Observable<unknown> {
    const { candidateId: candidateid, documentid } = proof;
    return this.api.candidatesEducationDocumentDeleteEducationDocument({ candidateid, documentid });
  }

  private readOptions(): Observable<EducationOption[]> {
    return defer(() => this.masterDataService.getEducations()).pipe(
      map((levels) =>
        levels.map((one) => ({ ...one, requiresestablishment: yesToBoolean(one.requiresestablishment) })),
      ),
      shareReplay(1),
    );
  }

  private name(education: ApiEducation): Observable<CandidateEducation> {
    const { degreeId, establishment, educationSubcategoryId } = education;
    return forkJoin({
      degree: this.references.getDegreeLevelById(degreeId),
      school: establishment ? this.references.getEstablishmentById(establishment) : of(undefined),
      subject: educationSubcategoryId ? this.references.getSubCategoryById(educationSubcategoryId) : of(undefined),
    }).pipe(
      map(({ degree, school, subject }) => ({
        ...education,
        degreeLevelName: degree.translation,
        establishmentName: school?.name ?? '',
        educationCategoryName: subject?.category.name ?? '',
        educationSubcategoryName: subject?.name ?? '',
      })),
    );
  }
}
