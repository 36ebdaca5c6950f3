import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { catchError, defer, map, type Observable, of, shareReplay } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AppController } from '#core/pages/app-controller';
import { answerOf } from '#core/transport/answer-of';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { SharedVacanciesCandidateInvitesService } from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import { VacanciesCandidateCalendarFacadeService } from '../facades/vacancies-candidate-calendar-facade-service';
import { VacanciesCandidateCarouselFacadeService } from '../facades/vacancies-candidate-carousel-facade-service';

/** Why there is nothing, and what a candidate can do about it. */
@Injectable()
export class VacanciesCandidateNoVacanciesFacadeService {
  private readonly brxController = inject(AppController);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly invitesService = inject(SharedVacanciesCandidateInvitesService);
  private readonly navManager = inject(NavigationManager);
  private readonly carouselFacade = inject(VacanciesCandidateCarouselFacadeService);
  private readonly calendarFacade = inject(VacanciesCandidateCalendarFacadeService);

  readonly allActivitiesDisallowed = !!this.brxController.candidate.allActivitiesDisallowed;

  // The plain words fit everybody whose status can't be read.
  private readonly status = toSignal(
    this.profileService.getProfileStatus(this.brxController.candidate.id).pipe(catchError(() => of(null))),
  );
  readonly hasInterimIntention$ = computed(() => !!this.status()?.interim.hasIntention);
  readonly showStatuteButton$ = computed(() => {
    const { interim, freelance } = this.status() ?? {};
    return !!freelance && !(freelance.hasIntention && interim?.hasIntention);
  });

  private readonly isExclusive$ = defer(() => this.brxController.getCandidate()).pipe(
    catchError(() => of(undefined)),
    map(() => ['F', 'L'].includes(this.brxController.candidate.custexclusivenoti ?? '')),
    shareReplay(1),
  );

  /** Whether the candidate only wants to hear of customers that they know. */
  getHasCustomerExclusiveNotifications(): Observable<boolean> {
    return this.isExclusive$;
  }

  /** Has the backend look again, and shows what it found. */
  async findInvites(): Promise<void> {
    const { id } = this.brxController.candidate;
    await answerOf(this.invitesService.findInvitesByCandidateId(id));
    await Promise.all([this.carouselFacade.refetchCarouselVacancies(), this.calendarFacade.refetchVacancies()]);
  }

  goToStatus(): void {
    const isFrench = this.brxController.candidate.country === Country.France;
    void this.navManager.candidate.goTo(isFrench ? CandidateRoutes.statuteFr : CandidateRoutes.statute);
  }

  goToEmployerSettings(): void {
    void this.navManager.candidate.goTo(CandidateRoutes.employers);
  }
}
