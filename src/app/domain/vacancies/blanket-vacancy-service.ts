/*
 * Lets callers inject one abstract class and get the requests that fit the active user's country,
 * so they need no country check themselves.
 */
import { inject, Injectable } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { BlanketVacancyBeNlDeService } from './blanket-vacancy-be-nl-de-service';
import { BlanketVacancyFrService } from './blanket-vacancy-fr-service';
import { BlanketVacancyRequests } from './blanket-vacancy-requests';

/** The requests of the customer's country. */
@Injectable({
  providedIn: 'root',
  // Only the chosen service is injected. Root scope runs this factory once, so the choice holds
  // from then on.
  useFactory: () =>
    inject(BX_ACTIVE_USER).country === Country.France
      ? inject(BlanketVacancyFrService)
      : inject(BlanketVacancyBeNlDeService),
})
export abstract class BlanketVacancyService extends BlanketVacancyRequests {}
