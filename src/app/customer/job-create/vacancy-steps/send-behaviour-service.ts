import { inject, Injectable } from '@angular/core';
import type { ApiCreated } from '#api/core/models/shared';
import { AppController } from '#core/pages/app-controller';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { FavoriteSelectModal, type PoolValidation } from '../favorites/favorite-select-modal';
import { JobSteps } from '../wizard/job-steps';
import { Receivers } from '../wizard/receivers';
import { BlanketSummaryNextGuardService } from './blanket-summary-next-guard-service';
import { FixedSummaryNextGuardService } from './fixed-summary-next-guard-service';
import { MergedVacancy } from './merged-vacancy';

/** What "Continue" does on the overview of a vacancy: it goes out, to everybody whom it suits or to chosen people. */
@Injectable({ providedIn: 'root' })
export class SendBehaviourService {
  private readonly app = inject(AppController);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly blanketJobs = inject(BlanketSummaryNextGuardService);
  private readonly draft = inject(JobDraft);
  private readonly fixedJobs = inject(FixedSummaryNextGuardService);
  private readonly jobSteps = inject(JobSteps);
  private readonly modals = inject(BrxModalService);
  private readonly receivers = inject(Receivers);
  private readonly vacancy = inject(MergedVacancy);

  private get isFixed(): boolean {
    return this.baseJob.getJobSnapshot().jobType === 'fixed';
  }

  isDirectOffer(): boolean {
    return this.draft.jobFlowType() === JobCreateFlow.createDirectOffer;
  }

  /** Gives whether the customer has left the stepper. What the backend refuses is thrown. */
  async selectNextBehaviour(): Promise<boolean> {
    if (this.isDirectOffer()) return this.createDirectOffer();
    const chosen = await this.receivers.choose(!!this.app.customer.hasfavs);
    if (!chosen) return false;
    const isForFavorites = chosen === 'favorites';
    const created = await (isForFavorites ? this.createJobForSelectedFavorites() : this.createJobForAll());
    if (!created) return false;
    await this.onJobCreated(created, isForFavorites);
    return true;
  }

  /** The offer makes the vacancy. So far it has no receiver for work over a period. */
  async createDirectOffer(): Promise<boolean> {
    if (this.isFixed) await this.jobSteps.goToFreelanceOffer(this.vacancy.getFixed());
    return this.isFixed;
  }

  createJobForAll(): Promise<ApiCreated | undefined> {
    return this.isFixed
      ? this.fixedJobs.createFreelanceFixedJobForEveryone()
      : this.blanketJobs.createFreelanceBlanketJobForEveryone();
  }

  /** The choice of people stays open until the vacancy is out. */
  async createJobForSelectedFavorites(): Promise<ApiCreated | undefined> {
    const validate = (): Promise<PoolValidation> =>
      this.isFixed ? this.fixedJobs.validatePool() : this.blanketJobs.validateBlanketPool();
    let created: ApiCreated | undefined;
    const send = async (ids: readonly number[]) => !!(created = await this.createFor(ids));
    await this.modals.openModal(FavoriteSelectModal, { validate, send });
    return created;
  }

  private createFor(ids: readonly number[]): Promise<ApiCreated | undefined> {
    return this.isFixed
      ? this.fixedJobs.createFreelanceFixedJobForFavorites(ids)
      : this.blanketJobs.createFreelanceBlanketJobForFavorites(ids);
  }

  private async onJobCreated({ id }: ApiCreated, didSelectFavorite: boolean): Promise<void> {
    const { shifts = [] } = this.vacancy.getFixed();
    await this.jobSteps.goThankYou(didSelectFavorite, { showShareJob: this.isFixed, vacancyOrJobId: id, shifts });
  }
}
