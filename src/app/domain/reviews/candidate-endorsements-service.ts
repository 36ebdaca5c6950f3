import { inject, Injectable } from '@angular/core';
import { catchError, combineLatest, firstValueFrom, forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';
import type { ApiCard } from '#api/core/models/accounts';
import type { ApiTrait } from '#api/core/models/references';
import type { ApiQuality } from '#api/core/models/skills';
import { UserDomain } from '#core/common/identity/user-domain';
import type { ValueOf } from '#core/common/values/value-of';
import { sendOrFind } from '#core/transport/once';
import { CandidateService } from '#core/user/candidate-service';
import { SharedCustomerRelatedCandidatesService } from '../candidates/shared-customer-related-candidates-service';
import { SharedCustomerService } from '../customers/shared-customer-service';
import { ReferenceService } from '../master-data/reference-service';
import {
  getLastQuality,
  getQualitiesTraits,
  isPublic,
  type NamedTrait,
  type QualityTrait,
  reviewersOf,
  type TraitReviewer,
} from './quality-traits';

export type CandidateQuality = ApiQuality;

/** Who named the traits, as requests write it. */
export const CandidateQualityTypeCode = {
  CandidateTraits: 'C',
  BackofficeTraits: 'B',
  CandidateEndorsements: 'E',
  CandidateReviews: 'R',
} as const;
export type CandidateQualityTypeCode = ValueOf<typeof CandidateQualityTypeCode>;

interface NotificationEndorsement {
  readonly quality: CandidateQuality;
  readonly reviewer: ApiCard;
  readonly traitsName: string;
}

/** The traits of candidates, and the friends and customers who vouch for them. */
@Injectable({ providedIn: 'root' })
export class CandidateEndorsementsService {
  private readonly api = inject(CandidatesCoreApi);
  private readonly candidates = inject(SharedCustomerRelatedCandidatesService);
  private readonly candidateService = inject(CandidateService);
  private readonly customers = inject(SharedCustomerService);
  private readonly references = inject(ReferenceService);

  readonly getQualitiesTraits = getQualitiesTraits;
  readonly getLastCandidateReviewDetails = getLastQuality;

  getCandidateEndorsements(id: number, type?: CandidateQualityTypeCode): Observable<CandidateQuality[]> {
    return this.api.candidatesQualityFindCandidateQualitiesByType({ id, type });
  }

  /** Without those that the candidate hides from companies. */
  getPublicEndorsements(id: number, type: CandidateQualityTypeCode): Observable<CandidateQuality[]> {
    return this.getCandidateEndorsements(id, type).pipe(map((qualities) => qualities.filter(isPublic)));
  }

  getAllTraitsWithName(): Observable<ApiTrait[]> {
    return this.references.getTraits();
  }

  getTopTraitsWithName(qualities: readonly CandidateQuality[], top: number | null = null): Observable<NamedTrait[]> {
    const traits = getQualitiesTraits(qualities, top);
    return this.getAllTraitsWithName().pipe(
      map((names) => traits.map((trait) => ({ ...trait, name: nameOf(trait.id, names) || String(trait.id) }))),
    );
  }

  getPersonalQualityTraitsWithName({ traits }: CandidateQuality): Observable<string> {
    return this.getTraitNamesByIds(traits).pipe(map((names) => names.join(', ')));
  }

  /** Each trait there is, also those that nobody vouches for. */
  getAllTraitsOfQualitiesWithName(qualities: readonly CandidateQuality[]): Observable<NamedTrait[]> {
    return forkJoin([this.getAllTraitsWithName(), this.getAllReviewers(qualities)]).pipe(
      map(([names, people]) => {
        const counted = getQualitiesTraits(qualities);
        return names.map(({ id, name }) => {
          const backers = counted.find((trait) => trait.id === id)?.reviewers ?? [];
          return { id, name: name || String(id), reviewers: people.filter((one) => backers.some(isSame(one))) };
        });
      }),
    );
  }

  getAskFriendEndorsementLinks(id: number): Observable<{ readonly shortLink: string }> {
    return this.api.candidatesQualityGetEndorsementsLink({ id });
  }

  getAllReviewsTraitNames(qualities: readonly CandidateQuality[]) {
    return this.getAllTraitsWithName().pipe(
      map((names) =>
        qualities.map((review) => ({
          review,
          traitsNames: review.traits.map((id) => nameOf(id, names)).join(', '),
        })),
      ),
    );
  }

  getTraitNamesByIds(ids: readonly number[]): Observable<string[]> {
    return this.getAllTraitsWithName().pipe(map((names) => ids.map((id) => nameOf(id, names))));
  }

  /** Friends first, then customers, with their names and pictures. What they said can be read without. */
  getAllReviewers(qualities: readonly CandidateQuality[]): Observable<TraitReviewer[]> {
    const reviewers = qualities.flatMap(reviewersOf);
    const idsOf = (domain: UserDomain) => reviewers.filter(({ type }) => type === domain).map(({ id }) => id);
    return forkJoin([
      this.getAllCandidatesBasicInfos(idsOf(UserDomain.candidate)),
      this.getAllCustomersBasicInfos(idsOf(UserDomain.customer)),
    ]).pipe(
      map((groups) => groups.flat()),
      catchError(() => of([])),
    );
  }

  private getAllCandidatesBasicInfos(ids: readonly number[]): Observable<TraitReviewer[]> {
    if (!ids.length) return of([]);
    return this.candidates
      .getCandidateCardList(ids)
      .pipe(
        map((cards) =>
          cards.map(({ id, name, pictureUrl: image }) => ({ id, type: UserDomain.candidate, image, name })),
        ),
      );
  }

  private getAllCustomersBasicInfos(ids: readonly number[]): Observable<TraitReviewer[]> {
    if (!ids.length) return of([]);
    return this.customers
      .getList(ids)
      .pipe(
        map((list) =>
          list.map(({ id, cieName: name, logoUrl: image }) => ({ id, type: UserDomain.customer, image, name })),
        ),
      );
  }

  /** Nothing when the friend has not endorsed the candidate, or not any more. */
  getNotificationEndorsement(candidateId: number, endorserId: number): Observable<NotificationEndorsement | null> {
    return combineLatest([
      this.getCandidateEndorsements(candidateId, CandidateQualityTypeCode.CandidateEndorsements),
      this.candidateService.getBasicCandidateInformationCard(endorserId),
    ]).pipe(
      switchMap(([qualities, reviewer]) => {
        const quality = qualities.find(({ createdById }) => createdById === endorserId);
        if (!quality) return of(null);
        return this.getPersonalQualityTraitsWithName(quality).pipe(
          map((traitsName) => ({ quality, reviewer, traitsName })),
        );
      }),
    );
  }

  /** The review tells whether it should be public from now on. */
  updatePublishReview(review: CandidateQuality): Promise<unknown> {
    const { candidateId, id, published } = review;
    return sendOrFind<unknown, boolean>(
      () => this.publish(review),
      async () => {
        const stored = await firstValueFrom(this.getCandidateEndorsements(candidateId));
        return stored.some((one) => one.id === id && one.published === published);
      },
    );
  }

  /** What friends say has requests of its own. */
  private publish({ candidateId, id, published, qualityType }: CandidateQuality): Observable<unknown> {
    const { api } = this;
    if (qualityType === 'CandidateEndorsements') {
      const endorsement = { id: candidateId, endorsementid: id };
      return published
        ? api.candidatesQualityPublishCandidateEndorsement(endorsement)
        : api.candidatesQualityUnPublishCandidateEndorsement(endorsement);
    }
    const review = { id: candidateId, reviewid: id };
    return published
      ? api.candidatesQualityPublishCandidateReviewQuality(review)
      : api.candidatesQualityUnPublishCandidateReviewQuality(review);
  }
}

const nameOf = (id: number, traits: readonly ApiTrait[]): string => traits.find((trait) => trait.id === id)?.name ?? '';

const isSame = (one: QualityTrait['reviewers'][number]) => (other: QualityTrait['reviewers'][number]) =>
  one.id === other.id && one.type === other.type;
