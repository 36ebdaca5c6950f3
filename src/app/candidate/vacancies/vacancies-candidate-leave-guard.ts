import { inject, Injectable } from '@angular/core';
import type { ActivatedRouteSnapshot, CanDeactivate, RouterStateSnapshot } from '@angular/router';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { VacanciesCandidateCalendarFacadeService } from './facades/vacancies-candidate-calendar-facade-service';
import { VacanciesCandidateCarouselFacadeService } from './facades/vacancies-candidate-carousel-facade-service';

/** Whoever leaves the vacancies begins anew the next time. It keeps nobody from leaving. */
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
    if (next && !next.url.includes(CandidateRoutes.vacancies)) {
      this.vacanciesCandidateCalendarFacadeService.resetCalendarState();
      this.vacanciesCandidateCarouselFacadeService.resetCarouselState();
    }
    return true;
  }
}
