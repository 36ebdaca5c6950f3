/*
 * Holds all that the panel's tabs read about one candidate, as streams that replay their last
 * value. The facades of the tabs come and go and subscribe here, so going back to a tab doesn't
 * repeat a finished read. The streams are built while the service is constructed, with the checked
 * id, so the injected services and `candidateId` have to stand above the fields that use them.
 * Some streams build on others: the degree follows from the main education, which follows from the
 * list of educations. Customer cards and the change to favorite are methods, made anew for each
 * call.
 */
import { inject, Injectable } from '@angular/core';
import { defaultIfEmpty, map, type MonoTypeOperatorFunction, type Observable, of, shareReplay, switchMap } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import type { ApiCustomerCard } from '#api/core/models/customers';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { JobCriteriaService } from '#domain/contracts/job-criteria-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { SharedFunctionsService } from '#domain/master-data/shared-functions-service';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import { SharedCandidateCertificatesService } from '#domain/documents/shared-candidate-certificates-service';
import { SharedCandidateDriverLicencesService } from '#domain/profile/shared-candidate-driver-licences-service';
import { SharedCandidateEducationService } from '#domain/profile/shared-candidate-education-service';
import { SharedCandidateEndorsementsService } from '#domain/reviews/shared-candidate-endorsements-service';
import { SharedCandidateLanguagesService } from '#domain/profile/shared-candidate-languages-service';
import { SharedCandidateSocialsService } from '#domain/profile/shared-candidate-socials-service';
import { readByIds } from '#domain/read-by-ids';
import { SharedCandidateQualityService } from '#domain/reviews/shared-candidate-quality-service';
import { SharedCandidateRatingsService } from '#domain/reviews/shared-candidate-ratings-service';
import { CANDIDATE_DETAIL_CANDIDATE_ID } from './candidate-detail-tokens';

/** Read once, for all who ask; again after a failure. */
const once = <Value>(): MonoTypeOperatorFunction<Value> => shareReplay(1);

/** What customers may know of one candidate. */
@Injectable()
export class CandidateDetailDataService {
  /**
   * Its id stands for the customer in the question whether the two have worked together before.
   */
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customersApi = inject(CustomersCoreApi);
  private readonly education = inject(SharedCandidateEducationService);
  private readonly endorsements = inject(SharedCandidateEndorsementsService);
  private readonly pool = inject(SharedCustomerPoolService);
  private readonly references = inject(ReferenceService);

  /**
   * Checked before any stream is built: a dialog without a valid id fails here with a clear error,
   * not later in a request.
   */
  readonly candidateId = toId(inject(CANDIDATE_DETAIL_CANDIDATE_ID));

  /**
   * `once()` keeps its subscription when the last reader leaves, so a read that has begun goes on
   * after a quick change of tab and its result is there on return. An error isn't replayed: the
   * next subscriber starts the read again.
   */
  readonly functions$ = inject(SharedFunctionsService).getAllFunctions().pipe(once());
  readonly traits$ = this.references.getTraits().pipe(once());
  /**
   * Passed on as the reference service holds it, with no replay added here; the same goes for
   * `languages$`.
   */
  readonly certificates$ = this.references.certificates$;
  readonly driverLicences$ = this.references.getDriverLicences().pipe(once());
  readonly languages$ = this.references.languages$;

  /**
   * The panel's head, its pills and the bio tab all build on this one. The dialog waits for it
   * before it shows the panel.
   */
  readonly candidate$ = inject(SharedCandidateService).getCandidateBasic(this.candidateId).pipe(once());
  readonly candidateProfileStatus$ = inject(SharedCandidateProfileService)
    .getProfileStatus(this.candidateId)
    .pipe(once());
  readonly candidateSocials$ = inject(SharedCandidateSocialsService).getSocials(this.candidateId).pipe(once());
  readonly candidateEducation$ = this.education.getEducation(this.candidateId).pipe(once());
  /**
   * Null means that there is no main education. Without any educations the second read is skipped,
   * and `defaultIfEmpty` turns an answer without a value into null. Otherwise `combineLatest` in
   * the facades would wait for a value that doesn't come, and the tab would go on loading.
   */
  readonly mostRelevantEducation$ = this.candidateEducation$.pipe(
    switchMap(({ educations }) =>
      educations.length
        ? this.education.getMostRelevantEducation(this.candidateId).pipe(defaultIfEmpty(null))
        : of(null),
    ),
    once(),
  );
  /**
   * Looked up by `degreeId`, not by the education's own id. Null passes through without a lookup,
   * so that candidates without an education still get their bio.
   */
  readonly candidateMostRelevantDegree$ = this.mostRelevantEducation$.pipe(
    switchMap((education) => (education ? this.references.getDegreeById(education.degreeId) : of(null))),
    once(),
  );
  readonly candidateDriverLicenceIds$ = inject(SharedCandidateDriverLicencesService)
    .getCandidateDriverLicenceIds(this.candidateId)
    .pipe(once());
  readonly candidateLanguages$ = inject(SharedCandidateLanguagesService).getLanguages(this.candidateId).pipe(once());
  readonly candidateRatings$ = inject(SharedCandidateRatingsService).getRatings(this.candidateId).pipe(once());
  readonly candidateCertificates$ = inject(SharedCandidateCertificatesService)
    .getCertificates(this.candidateId)
    .pipe(once());
  readonly candidateReviews$ = inject(SharedCandidateQualityService).getCandidateReviews(this.candidateId).pipe(once());
  /**
   * Praise that came with reviews, for the reviews tab. The skills tab takes
   * `candidateEndorsements$` below, which asks for other kinds.
   */
  readonly candidateReviewEndorsements$ = this.endorsements
    .getCandidateEndorsements(this.candidateId, 'CandidateReviews')
    .pipe(once());
  /** What friends say, once there are enough of them; else what candidates say themselves. */
  readonly candidateEndorsements$ = this.endorsements
    .getCandidateEndorsements(this.candidateId, 'CandidateEndorsements')
    .pipe(
      switchMap((endorsements) =>
        endorsements.length < 3
          ? this.endorsements.getCandidateEndorsements(this.candidateId, 'CandidateTraits')
          : of(endorsements),
      ),
      once(),
    );
  /**
   * The service answers the opposite question, so the answer is turned round: a first time gives
   * false.
   */
  readonly hasWorkedForCustomer$ = inject(JobCriteriaService)
    .isFirstTimeWithCustomer(this.activeUser.id, this.candidateId)
    .pipe(
      map((isFirstTime) => !isFirstTime),
      once(),
    );

  /**
   * Not replayed here. The reviews facade needs the cards for two lists and shares the result
   * itself.
   */
  getCustomerCardsByIds(ids: readonly number[]): Observable<ApiCustomerCard[]> {
    return readByIds(ids, (known) =>
      this.customersApi.customersListCardsById({ listBasicCustomerRequest: { ids: known } }),
    );
  }

  /**
   * Uses the checked id of this service, so the caller needn't pass one.
   */
  convertToFavorite(): Observable<unknown> {
    return this.pool.convertPoolPotentialToFavorite(this.candidateId);
  }
}

/**
 * The token promises a number, but its value comes from untyped dialog params. A text such as
 * '12', null, undefined and NaN all throw; 0 is let through.
 */
function toId(id: unknown): number {
  if (typeof id !== 'number' || Number.isNaN(id)) throw new Error('Invalid candidate id for candidate-detail');
  return id;
}
