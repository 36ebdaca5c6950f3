import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { BlanketVacanciesBEApi } from '#api/be/blanket-vacancies-be-api';
import type { ApiBlanketApplication } from '#api/core/models/vacancies';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { toNoon } from '#core/common/dates/dates';
import type { ValueOf } from '#core/common/values/value-of';
import { Once } from '#core/transport/once';

const BlanketApplicationStatus = { Interested: 'Interested', Unsupported: 'unsupported' } as const;
type BlanketApplicationStatus = ValueOf<typeof BlanketApplicationStatus>;

export interface BlanketApplication extends ApiBlanketApplication {
  readonly status: BlanketApplicationStatus;
}

/** Candidates who want a long-running job of the customer. */
@Injectable({ providedIn: 'root' })
export class BlanketApplicationService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly api = inject(BlanketVacanciesBEApi);
  private readonly once = inject(Once);

  getBlanketApplicationsByVacancyId(vacancy: number): Observable<BlanketApplication[]> {
    return this.api
      .customersBlanketApplicationFindByVacancy({ id: this.activeUser.id, vacancy })
      .pipe(map((applications) => applications.map(toApplication)));
  }

  getBlanketApplicationById(application: number): Observable<BlanketApplication> {
    return this.api
      .customersBlanketApplicationGetById({ id: this.activeUser.id, application })
      .pipe(map(toApplication));
  }

  getBlanketApplicationPricingById(application: number): Observable<{ readonly feePerWeek: number }> {
    return this.api.customersBlanketApplicationGetPricing({ id: this.activeUser.id, application });
  }

  /** Offers a contract for the period. */
  acceptBlanketApplication(application: number, startDate: Date, endDate: Date): Observable<unknown> {
    return this.api.customersBlanketApplicationAcceptApplication({
      id: this.activeUser.id,
      application,
      customersBlanketApplicationAcceptApplicationRequest: {
        start: toNoon(startDate),
        end: toNoon(endDate),
      },
    });
  }

  rejectApplication(application: number): Promise<unknown> {
    return this.once.change(
      ['application', application],
      () => this.api.customersBlanketApplicationRejectApplication({ id: this.activeUser.id, application }),
      async () => {
        const read$ = this.api.customersBlanketApplicationGetById({ id: this.activeUser.id, application });
        return (await firstValueFrom(read$)).status === 'Rejected';
      },
    );
  }
}

export { BlanketApplicationService as BlanketApplicationsService };

/** The app shows only candidates who are interested. */
function toApplication(application: ApiBlanketApplication): BlanketApplication {
  const isInterested = application.status.toLowerCase() === 'interested';
  const { Interested, Unsupported } = BlanketApplicationStatus;
  return { ...application, status: isInterested ? Interested : Unsupported };
}
