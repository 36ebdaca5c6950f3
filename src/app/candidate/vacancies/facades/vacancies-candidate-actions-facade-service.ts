import { inject, Injectable } from '@angular/core';
import { firstValueFrom, forkJoin, map, type Observable, throwError } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import type { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { Once } from '#core/transport/once';
import { JobDayService } from '#domain/jobs/job-day-service';
import { AvailabilityInterimInvitesService } from '#domain/vacancies/availability-interim-invites-service';
import { FixedInterimInvitesService } from '#domain/vacancies/fixed-interim-invites-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { SharedVacanciesCandidateInvitesService } from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import { FollowCustomerQuestion } from '#shared/people/follow-customer-question';

type Ids = readonly number[];

/** What a candidate can do with an invite without opening it. */
@Injectable({ providedIn: 'root' })
export class VacanciesCandidateActionsFacadeService {
  private readonly fixedInterimInvitesService = inject(FixedInterimInvitesService);
  private readonly fixedFreelanceInvitesService = inject(SharedVacancyFixedFreelanceService);
  private readonly availabilityInterimInvitesService = inject(AvailabilityInterimInvitesService);
  private readonly invites = inject(SharedVacanciesCandidateInvitesService);
  private readonly jobDayService = inject(JobDayService);
  private readonly once = inject(Once);
  private readonly followQuestion = inject(FollowCustomerQuestion);
  private readonly activeUser = inject(BX_ACTIVE_USER);

  /** Fails when the backend has not taken the answer. */
  async notInterestedInVacancy(vacancyType: string, inviteIds: Ids): Promise<void> {
    await this.once.changeMeanwhile(
      ['invites', inviteIds],
      () =>
        inviteIds.length === 1
          ? this.notInterestedInSingleInvite(vacancyType, inviteIds[0])
          : this.notInterestedInGroupedInvite(vacancyType, inviteIds),
      async () => {
        const groups = await firstValueFrom(this.invites.getGroupedInvitesByCandidateId(this.activeUser.id));
        const open = groups.flatMap(({ invites }) => invites).map(({ id }) => id);
        return !inviteIds.some((id) => open.includes(id));
      },
    );
  }

  notInterestedInSingleInvite(vacancyType: string, inviteId: number): Observable<true> {
    const { id } = this.activeUser;
    return this.send(vacancyType, {
      FixedFreelance: () => this.fixedFreelanceInvitesService.rejectFixedFreelanceInvite(id, inviteId),
      FixedInterim: () => this.fixedInterimInvitesService.rejectFixedInterimInvite(id, inviteId),
      AvailabilityInterim: () => this.availabilityInterimInvitesService.rejectAvailabilityInterimInvite(id, inviteId),
      JobDay: () => this.jobDayService.notInterested([inviteId]),
    });
  }

  notInterestedInGroupedInvite(vacancyType: string, inviteIds: Ids): Observable<true> {
    const { id } = this.activeUser;
    return this.send(vacancyType, {
      FixedFreelance: () => this.fixedFreelanceInvitesService.rejectGroupedFixedFreelanceOffer(id, inviteIds),
      FixedInterim: () => this.fixedInterimInvitesService.rejectGroupedFixedInterimInvite(id, inviteIds),
      // There is no request for several of these.
      AvailabilityInterim: () => forkJoin(inviteIds.map((one) => this.notInterestedInSingleInvite(vacancyType, one))),
      JobDay: () => this.jobDayService.notInterested(inviteIds),
    });
  }

  /** Whether the candidate follows the customer now. */
  followCustomer(customerId: number): Promise<boolean> {
    return this.followQuestion.showFollowMessage(customerId, 'vacalist');
  }

  /** Whether the candidate has stopped following the customer. */
  unfollowCustomer(customerId: number): Promise<boolean> {
    return this.followQuestion.showUnfollowMessage(customerId);
  }

  private send(
    vacancyType: string,
    requests: Record<CandidateInviteVacancyType, () => Observable<unknown>>,
  ): Observable<true> {
    const request = (requests as Partial<Record<string, () => Observable<unknown>>>)[vacancyType];
    if (!request) return throwError(() => new Error(`Nobody takes a no for ${JSON.stringify(vacancyType)}.`));
    return request().pipe(map(() => true));
  }
}
