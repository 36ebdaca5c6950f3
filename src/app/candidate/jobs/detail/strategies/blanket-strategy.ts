import { inject } from '@angular/core';
import { firstValueFrom, forkJoin, type Observable, of } from 'rxjs';
import type { ApiBlanketVacancyForCandidate } from '#api/fr/models/blanket-invites';
import type { NegoStatus } from '#core/common/work/nego-status';
import { CandidateCustomerSubfunctionService } from '#domain/customers/candidate-customer-subfunction-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { describeRoster } from '#domain/vacancies/roster-overview';
import type { MissingRequirement } from '#shared/account/missing-information/candidate-missing-information-service';
import { mapBlanketWorkToJobDetails, type RegularWork, toRegularWork } from './blanket-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import type { JobTabViewModel, ShiftsTabViewModel } from './job-view-models';
import { noShifts } from './no-shifts';

type Work = Parameters<typeof mapBlanketWorkToJobDetails>[1] &
  Pick<ApiBlanketVacancyForCandidate, 'customerId' | 'customerSubfunctionId'> &
  Parameters<typeof toRegularWork>[0];

/** Regular work: a vacancy for it, or a contract. */
export abstract class BlanketStrategy extends JobDetailsStrategy {
  private readonly customerService = inject(SharedCustomerService);
  private readonly subfunctionService = inject(CandidateCustomerSubfunctionService);
  protected work!: RegularWork;

  protected async describe(id: number, work: Work, status: NegoStatus | undefined): Promise<CandidateJobDetails> {
    const [customer, [sheet]] = await firstValueFrom(
      forkJoin([
        this.customerService.get(work.customerId),
        this.subfunctionService.getCustomerSubfunctions([work.customerSubfunctionId]),
      ]),
    );
    this.work = toRegularWork(work);
    return mapBlanketWorkToJobDetails(id, work, customer, sheet?.subfunction.name, status);
  }

  getMissingRequirements(): Observable<readonly MissingRequirement[]> {
    return of([]);
  }

  protected override jobTabOf(job: CandidateJobDetails): JobTabViewModel {
    return {
      ...super.jobTabOf(job),
      blanketRoster: describeRoster(this.work.roster, (key) => this.jobDetailCtrl._(key)),
    };
  }

  protected shiftsTabOf(): ShiftsTabViewModel {
    return noShifts;
  }
}
