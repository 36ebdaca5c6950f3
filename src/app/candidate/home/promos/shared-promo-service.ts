import { inject, Injectable } from '@angular/core';
import { filter, map, type Observable, shareReplay } from 'rxjs';
import { MarketingPromosBEApi } from '#api/be/marketing-promos-be-api';
import type { ApiPromo, ApiPromoConfiguration, ApiPromoRequest, ApiUserPromo } from '#api/core/models/marketing';
import type { Country } from '#core/common/places/country';
import { dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';

const PromoCandidateTarget = ['Regular', 'Student', 'Flexi', 'Interim', 'Freelance'] as const;

export type UserPromo = Omit<ApiUserPromo, 'startAt'> & { readonly startAt: Date };

export interface PromoCard extends Pick<ApiPromo, 'id' | 'name' | 'isActive' | 'messages' | 'candidateTargets'> {
  readonly country: Country;
  readonly startAt: Date;
  readonly endAt?: Date;
  readonly background: unknown;
}

/** Promotions of the platform. All countries have them: requests go to the user's own. */
@Injectable({ providedIn: 'root' })
export class SharedPromoService {
  private readonly marketingAPI = inject(MarketingPromosBEApi);

  private early?: { readonly userid: number; readonly promos: Observable<UserPromo[]> };

  /** Before the home is there. Their pictures are the largest thing on it, so they are fetched as well. */
  askAhead(userid: number): void {
    const promos = this.getPromoCardsForUser(userid).pipe(shareReplay(1));
    this.early = { userid, promos };
    promos.subscribe({
      next: (cards) => cards.forEach(({ background }) => (new Image().src = background)),
      error: () => undefined,
    });
  }

  getPromoCardsForUser(userid: number): Observable<UserPromo[]> {
    const { early } = this;
    this.early = undefined;
    if (early?.userid === userid) return early.promos;
    return this.marketingAPI
      .usersPromosGetUsersPromos({ userid })
      .pipe(map((promos) => promos.map((promo) => ({ ...promo, startAt: parseApiDate(promo.startAt) }))));
  }

  getPromoCard(promoid: number): Observable<PromoCard> {
    return this.marketingAPI.promosGetById({ promoid }).pipe(map(toPromoCard));
  }

  getAllPromoCards(): Observable<PromoCard[]> {
    return this.marketingAPI.promosGet().pipe(map((promos) => promos.map(toPromoCard)));
  }

  getPromoCardsConfiguration(): Observable<ApiPromoConfiguration> {
    return this.marketingAPI.promosGetPromoConfiguration().pipe(filter(isPromoConfiguration));
  }

  createPromoCard(card: Omit<PromoCard, 'id'>): Observable<number> {
    return this.marketingAPI
      .promosCreate({ background: card.background as File, request: toRequest(card) })
      .pipe(map(({ id }) => id));
  }

  updatePromoCard(card: PromoCard): Observable<unknown> {
    return this.marketingAPI.promosUpdate({
      promoid: card.id,
      background: card.background as File,
      request: toRequest(card),
    });
  }

  publish = (promoid: number) => this.marketingAPI.promosPublish({ promoid });
  unpublish = (promoid: number) => this.marketingAPI.promosUnpublish({ promoid });
  deletePromoCard = (promoid: number) => this.marketingAPI.promosDelete({ promoid });
}

function toPromoCard(promo: ApiPromo): PromoCard {
  return {
    ...promo,
    country: promo.country as Country,
    startAt: parseApiDate(promo.startAt),
    endAt: promo.endAt ? parseApiDate(promo.endAt) : undefined,
  };
}

function toRequest({ name, startAt, endAt, messages, candidateTargets }: Omit<PromoCard, 'id'>): ApiPromoRequest {
  return {
    name,
    startAt: dateTimeToDateString(startAt),
    endAt: endAt ? dateTimeToDateString(endAt) : null,
    messages,
    candidateTargets,
  };
}

export function isPromoConfiguration(value: unknown): value is ApiPromoConfiguration {
  const { options, default: chosen } = Object((value as ApiPromoConfiguration | null)?.candidateTarget);
  const areTargets = (list: unknown) =>
    Array.isArray(list) && list.every((target) => PromoCandidateTarget.includes(target as never));
  return areTargets(options) && areTargets(chosen);
}
