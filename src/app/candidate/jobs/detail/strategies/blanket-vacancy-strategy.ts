import { inject } from '@angular/core';
import { firstValueFrom, forkJoin, type Observable, of, switchMap } from 'rxjs';
import { NegoStatus } from '../../../../core/common/nego-status';
import { CandidateCustomerSubfunctionService } from '../../../../domain/customers/candidate-customer-subfunction-service';
import { SharedCustomerService } from '../../../../domain/customers/shared-customer-service';
import type { CandidateJobDetails } from '../../../../domain/jobs/candidate-job-details';
import { CandidateBlanketVacancyService } from '../../../../domain/vacancies/candidate-blanket-vacancy-service';
import { describeRoster } from '../../../../domain/vacancies/roster-overview';
import type { MissingRequirement } from '../../../../shared/account/missing-information/candidate-missing-information-service';
import {
  headerOfRegularWork,
  mapBlanketWorkToJobDetails,
  type RegularWork,
  toRegularWork,
} from './blanket-job-details';
import { JobDetailsStrategy } from './job-details-strategy';
import { stateLines } from './job-header';
import { actionsOf, jobTabOf, showInterestKey } from './job-tabs';
import type {
  JobDetailActionsViewModel,
  JobHeaderViewModel,
  JobTabViewModel,
  ShiftsTabViewModel,
} from './job-view-models';
import { noShifts } from './no-shifts';

const statuses: Readonly<Record<string, NegoStatus | undefined>> = {
  Interested: NegoStatus.Interested,
  NotInterested: NegoStatus.NotInterested,
  Rejected: NegoStatus.Rejected,
  Accepted: NegoStatus.Accepted,
};

/** Regular work that the candidate is invited to, or wants. */
export class BlanketVacancyStrategy extends JobDetailsStrategy {
  readonly type = 'blanketVacancy';
  private readonly customerService = inject(SharedCustomerService);
  private readonly subfunctionService = inject(CandidateCustomerSubfunctionService);
  private readonly vacancyService = inject(CandidateBlanketVacancyService);
  private work!: RegularWork;
  private inviteId!: number;

  constructor(private readonly isApplication: boolean) {
    super();
  }

  getDetails(id: number): Promise<CandidateJobDetails | null> {
    const { vacancyService } = this;
    return this.jobDetailCtrl.unlessGone(async () => {
      const read = this.isApplication ? vacancyService.getByApplication(id) : vacancyService.getByInvite(id);
      const [[invite, vacancy], customer, [sheet]] = await firstValueFrom(
        read.pipe(
          switchMap((both) =>
            forkJoin([
              of(both),
              this.customerService.get(both[1].customerId),
              this.subfunctionService.getCustomerSubfunctions([both[1].customerSubfunctionId]),
            ]),
          ),
        ),
      );
      this.work = toRegularWork(vacancy);
      this.inviteId = invite.inviteId ?? invite.id;
      return mapBlanketWorkToJobDetails(id, vacancy, customer, sheet?.subfunction.name, statuses[invite.status]);
    });
  }

  getMissingRequirements(): Observable<readonly MissingRequirement[]> {
    return of([]);
  }

  override async showInterest(): Promise<void> {
    await firstValueFrom(this.vacancyService.accept(this.inviteId), { defaultValue: undefined });
  }

  override async handleNotInterested(): Promise<void> {
    await firstValueFrom(this.vacancyService.reject(this.inviteId), { defaultValue: undefined });
  }

  override withdrawInterest(): Promise<void> {
    return this.handleNotInterested();
  }

  protected headerOf(job: CandidateJobDetails): JobHeaderViewModel {
    return {
      ...headerOfRegularWork(job, this.work),
      ...stateLines(job.status, false),
      showNotInterestedAfterAll: job.status === NegoStatus.Interested,
    };
  }

  protected override jobTabOf(job: CandidateJobDetails): JobTabViewModel {
    const { features } = this.jobDetailCtrl;
    return {
      ...jobTabOf(job, features),
      blanketRoster: describeRoster(this.work.roster, (key) => this.jobDetailCtrl._(key)),
    };
  }

  protected shiftsTabOf(): ShiftsTabViewModel {
    return noShifts;
  }

  protected actionsOf(job: CandidateJobDetails): JobDetailActionsViewModel {
    const isAvailable = !job.status;
    return {
      ...actionsOf(job),
      interested: { isAvailable, transKey: showInterestKey(false) },
      notInterested: { isAvailable },
    };
  }
}
