import { inject, Injectable } from '@angular/core';
import { combineLatest, map, type Observable } from 'rxjs';
import type { ApiProfileStatus } from '#api/core/models/profiles';
import { CandidateType } from '#core/common/work/candidate-type';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { defaultAvatar } from '#core/common/app/default-pictures';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import { Candidate } from '#core/models/candidate';
import { BaseController } from '#core/pages/base-controller';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { CustomerProfileStatus } from '#core/user/customer-profile-status';
import type { FavoriteDetails } from '#core/user/customer-service';
import { SharedCustomerProfileService } from '#core/user/shared-customer-profile-service';
import { SharedCandidateProfileService } from '../candidates/shared-candidate-profile-service';
import { getRemainingSettings } from './missing-settings';

/** Somebody in the list of favourites. The picture follows once the row is on screen. */
export type PoolPerson = Candidate & {
  readonly img: string;
  readonly loaded: boolean;
  readonly statuteName: string;
};

interface Favorites {
  readonly favorites?: readonly object[];
  readonly totalfavs?: number;
}

/** The people whom a customer knows: favourites, payroll workers and own staff. */
@Injectable({ providedIn: 'root' })
export class PoolController extends BaseController {
  private readonly candidateProfiles = inject(SharedCandidateProfileService);
  private readonly customerProfiles = inject(SharedCustomerProfileService);

  /** Of the last search, which lists only some of them. */
  totalFavs = 0;

  readonly getRemainingSettings = getRemainingSettings;

  async getPeople(searchText = ''): Promise<PoolPerson[]> {
    const { favorites = [], totalfavs = 0 } = succeed<Favorites>(
      await this.customerService.getFavorites(searchText, true),
    );
    this.totalFavs = totalfavs;
    return favorites.map((record) => {
      const person = new Candidate(record);
      return Object.assign(person, {
        remainingsettings: getRemainingSettings(person),
        img: defaultAvatar,
        loaded: false,
        statuteName: person.statute ? this.getStatuteName(person.statute) : '',
      });
    });
  }

  setFavorite(candidateId: number, isFavorite: boolean): Promise<RpcAnswer> {
    return this.customerService.setFavorite(candidateId, isFavorite);
  }

  saveFavoriteDetail(details: FavoriteDetails): Promise<RpcAnswer> {
    return this.customerService.saveFavoriteDetails(details);
  }

  getFavoriteDetail(link: number): Promise<RpcAnswer<{ readonly candidate?: object }>> {
    return this.customerService.getFavoriteDetails(link);
  }

  /** One of the pool, as the screens of candidates take them. */
  async readFavorite(link: number): Promise<Candidate> {
    return new Candidate(succeed(await this.getFavoriteDetail(link)).candidate ?? {});
  }

  allowedToWork({ ready, type, allActivitiesDisallowed }: Candidate): boolean {
    return (ready || type === CandidateType.Employee) && (!allActivitiesDisallowed || type === CandidateType.Payroll);
  }

  /** Own staff always, favourites once they have worked here. */
  canCall({
    type,
    hascontractwithcust,
  }: Pick<Candidate, 'type'> & { readonly hascontractwithcust?: unknown }): boolean {
    if (type === CandidateType.Favorite) return flagToBoolean(hascontractwithcust);
    return type === CandidateType.Payroll || type === CandidateType.Employee;
  }

  goInvite(): Promise<boolean> {
    return this.navigate([CustomerRoutes.poolinvite]);
  }

  canCreateJobforCandidate(
    customerId: number,
    candidateId: number,
    profile$?: Observable<ApiProfileStatus | null>,
  ): Observable<boolean> {
    return this.hasCandidateCorrectStatueToSendJob(customerId, candidateId, profile$);
  }

  /** Whether there is a kind of contract that both want. Who reads the candidate's profile anyway hands it over. */
  hasCandidateCorrectStatueToSendJob(
    customerId: number,
    candidateId: number,
    profile$ = this.candidateProfiles.getProfileStatus(candidateId),
  ): Observable<boolean> {
    return combineLatest([this.customerProfiles.getCustomerProfileStatus(customerId), profile$]).pipe(
      map(([customer, candidate]) => !!candidate && wantTheSame(customer, candidate)),
    );
  }
}

function wantTheSame(customer: CustomerProfileStatus, candidate: ApiProfileStatus): boolean {
  return (['interim', 'freelance'] as const).some(
    (kind) => customer[kind]?.hasIntention && candidate[kind]?.hasIntention,
  );
}
