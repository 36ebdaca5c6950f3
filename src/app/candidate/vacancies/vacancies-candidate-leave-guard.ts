import { inject, Injectable } from '@angular/core';
import type { ActivatedRouteSnapshot, CanDeactivate, RouterStateSnapshot } from '@angular/router';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { VacanciesCandidateCalendarFacadeService } from './facades/vacancies-candidate-calendar-facade-service';
import { VacanciesCandidateCarouselFacadeService } from './facades/vacancies-candidate-carousel-facade-service';

/** An answer to a job leads over its shifts and documents. */
const within = [CandidateRoutes.vacancies, 'candidate/jobs/'];

/** Resets the lists of vacancies when they are left for another part of the app. It keeps nobody from leaving. */
@Injectable({ providedIn: 'root' })
export class VacanciesCandidateLeaveGuard implements CanDeactivate<unknown> {
  private readonly vacanciesCandidateCalendarFacadeService = inject(VacanciesCandidateCalendarFacadeService);
  private readonly vacanciesCandidateCarouselFacadeService = inject(VacanciesCandidateCarouselFacadeService);

  canDeactivate(
    _page: unknown,
    _route: ActivatedRouteSnapshot,
    _state: RouterStateSnapshot,
    next?: RouterStateSnapshot,
  ): boolean {
    if (next && !within.some((place) => next.url.includes(place))) {
      this.vacanciesCandidateCalendarFacadeService.resetCalendarState();
      this.vacanciesCandidateCarouselFacadeService.resetCarouselState();
    }
    return true;
  }
}
