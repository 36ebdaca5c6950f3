/*
 * Prepares the two lists of the reviews tab: traits with those who praised them, and the reviews
 * themselves. Both need names or logos of customers, so the ids from reviews and endorsements are
 * gathered, read together and shared as one map of cards. Two plain functions then join the lists
 * with that map and the reference data. Missing cards only cost names and pictures, but an error
 * in the other streams fails the list that needs them.
 */
import { inject, Injectable } from '@angular/core';
import { catchError, combineLatest, map, of, shareReplay, switchMap } from 'rxjs';
import type { ApiCustomerCard } from '#api/core/models/customers';
import type { ApiFunction, ApiTrait } from '#api/core/models/references';
import { defaultCustomerPicture } from '#core/common/app/default-pictures';
import { UserDomain } from '#core/common/identity/user-domain';
import type { CandidateEndorsement } from '#domain/reviews/shared-candidate-endorsements-service';
import type { CandidateReviewEntry } from '#domain/reviews/candidate-review';
import type { ReviewCardData } from '#shared/people/reviews/review-card';
import { CandidateDetailDataService } from './candidate-detail-data-service';

/**
 * By customer id. A customer whose card couldn't be read is simply absent, so each lookup needs a
 * fallback.
 */
type Cards = ReadonlyMap<number, ApiCustomerCard>;

/**
 * With five customers, three get an avatar and `moreCount` says 2.
 */
const groupAvatarLimit = 3;

/** What other customers say. */
@Injectable()
export class CandidateDetailReviewsFacade {
  private readonly candidateDetailService = inject(CandidateDetailDataService);

  /**
   * A score of 0 is left out before the ids are gathered, so no card is read for such a review
   * alone.
   */
  private readonly reviews$ = this.candidateDetailService.candidateReviews$.pipe(
    map((reviews) => reviews.filter(({ score }) => score !== 0)),
  );
  /**
   * Both lists below subscribe to this; sharing it makes one read of cards serve the two. With
   * `refCount` a read that is still running stops when the tab goes, while `switchMap` drops an
   * older read when new ids arrive.
   */
  private readonly customerCardsMap$ = combineLatest([
    this.reviews$,
    this.candidateDetailService.candidateReviewEndorsements$,
  ]).pipe(
    switchMap(([reviews, endorsements]) => this.createCustomerCardsMap(reviews, endorsements)),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

  readonly candidateDetailReviewEndorsements$ = combineLatest([
    this.candidateDetailService.candidateReviewEndorsements$,
    this.candidateDetailService.traits$,
    this.customerCardsMap$,
  ]).pipe(map((found) => createCandidateDetailReviewEndorsements(...found)));

  readonly candidateDetailReviews$ = combineLatest([
    this.reviews$,
    this.candidateDetailService.functions$,
    this.customerCardsMap$,
  ]).pipe(map((found) => createCandidateDetailReviews(...found)));

  /** Reviews do without names and logos that can't be read. */
  private createCustomerCardsMap(
    reviews: readonly CandidateReviewEntry[],
    endorsements: readonly CandidateEndorsement[],
  ) {
    // The same customer may stand in here several times, for several reviews or for a review and
    // an endorsement.
    const ids = [...reviews.map(({ customerId }) => customerId), ...endorsements.map(({ createdById }) => createdById)];
    // The error is caught inside the `switchMap`, so the outer stream goes on with an empty map
    // and the lists still appear.
    return this.candidateDetailService.getCustomerCardsByIds(ids).pipe(
      catchError(() => of([])),
      map((cards): Cards => new Map(cards.map((card) => [card.id, card]))),
    );
  }
}

/** Each trait with those who named it, in the order in which they came up. */
export function createCandidateDetailReviewEndorsements(
  endorsements: readonly CandidateEndorsement[],
  traits: readonly ApiTrait[],
  cards: Cards,
) {
  // A `Set` keeps the order of first appearance: trait ids [7], [8, 7] and [9] give 7, 8, 9. The
  // order of `traits` plays no part.
  const ids = [...new Set(endorsements.flatMap(({ traitIds }) => traitIds))];
  return ids.flatMap((id) => {
    const name = traits.find((trait) => trait.id === id)?.name;
    // In the order of the endorsements, so the avatars show those who come first in that list.
    const customers = endorsements
      .filter(({ traitIds }) => traitIds.includes(id))
      .map(({ createdById }) => createdById);
    // A trait that the reference data doesn't know, or that has an empty name, gets no row.
    if (!name) return [];
    return [
      {
        id,
        name,
        reviewers: customers.slice(0, groupAvatarLimit).map((customer) => ({
          id: customer,
          type: UserDomain.customer,
          image: cards.get(customer)?.logoUrl ?? undefined,
        })),
        moreCount: Math.max(customers.length - groupAvatarLimit, 0),
      },
    ];
  });
}

/** The latest first, those without a day last. */
export function createCandidateDetailReviews(
  reviews: readonly CandidateReviewEntry[],
  functions: readonly ApiFunction[],
  cards: Cards,
): ReviewCardData[] {
  // No day counts as time 0, which is earlier than any later date and so ends up last.
  const timeOf = ({ workedAt }: CandidateReviewEntry) => workedAt?.getTime() ?? 0;
  // `sort` works in place; the copy leaves the caller's array in its order. Reviews of the same
  // time keep the order in which they came.
  return [...reviews]
    .sort((one, other) => timeOf(other) - timeOf(one))
    .map(({ workedAt, functionId, customerId, score, feedback }) => ({
      shiftDate: workedAt ?? null,
      functionName: functions.find(({ id }) => id === functionId)?.name ?? '',
      avatarTitle: cards.get(customerId)?.name ?? '',
      avatarUrl: cards.get(customerId)?.logoUrl ?? defaultCustomerPicture,
      score,
      feedback: feedback ?? '',
      hasFutureContract: false,
    }));
}
