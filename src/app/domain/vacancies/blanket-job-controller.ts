import { inject, Injectable } from '@angular/core';
import { setYear } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import { BlanketContractsCoreApi } from '../../api/core/blanket-contracts-core-api';
import { BlanketVacanciesCoreApi } from '../../api/core/blanket-vacancies-core-api';
import type { ApiBlanketConfiguration } from '../../api/core/models/blanket-work';
import { BX_ACTIVE_USER } from '../../core/app-context/active-user';

/** Jobs over a period, which have a weekly roster in place of shifts. */
@Injectable({ providedIn: 'root' })
export class BlanketJobController {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contracts = inject(BlanketContractsCoreApi);
  private readonly vacancies = inject(BlanketVacanciesCoreApi);

  getBlanketVacancyConfig(): Promise<ApiBlanketConfiguration> {
    const { id } = this.activeUser;
    return firstValueFrom(this.vacancies.customersBlanketVacancyGetCreationConfiguration({ id }));
  }

  /** Without dates the answer is for any time. */
  getBlanketContractConfig(
    from = setYear(new Date(), 2020),
    to = setYear(new Date(), 2030),
  ): Promise<ApiBlanketConfiguration> {
    const customerid = this.activeUser.id;
    return firstValueFrom(this.contracts.customerBlanketContractsGetCreationConfiguration({ customerid, from, to }));
  }
}
