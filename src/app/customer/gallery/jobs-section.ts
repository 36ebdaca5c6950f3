import { Component, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { addDays } from '#core/common/dates/dates';
import { Candidate } from '#core/models/candidate';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { Button } from '#design-system/button/button';
import { emma } from '#design-system/gallery/demo-people';
import { Specimen } from '#design-system/gallery/specimen';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { Job } from '#domain/jobs/job';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { BlanketJobStateService } from '#domain/vacancies/job-states/blanket-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import * as doors from '#shared/doors/customer/job-create';
import { offerBlanketContract } from '#shared/doors/customer/payment';
import { FlowService } from '#shared/flows/flow-service';
import { SubmitWeeklyBlanketPlanningResultComponent } from '../blanket-planning/submit-weekly-blanket-planning-result';
import { SelectedSubfunctionService } from '../job-create/information/selected-subfunction-service';
import { CustomerJobCreateFlowService } from '../job-create/vacancy-steps/customer-job-create-flow-service';
import { CreateThankYouComponent } from '../job-create/overview/create-thank-you-component';
import { JobCreateController } from '../job-create/wizard/job-create-controller';
import { jobScreens } from '../job-create/wizard/job-screens';
import { JobSteps } from '../job-create/wizard/job-steps';

/** Opens what continues jobs, with the newest job of the customer who has signed in. */
@Component({
  selector: 'brx-jobs-section',
  imports: [Button, Specimen],
  template: `
    <bxs-specimen name="After the newest job" stacked>
      <bxs-button (click)="prolong()">Go on with Emma</bxs-button>
      <bxs-button (click)="createFor()">A job for Emma</bxs-button>
      <bxs-button (click)="offerMornings()">Mornings for Emma</bxs-button>
      <bxs-button (click)="giveThanks()">Thanks for it</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Work for freelancers over a period, which no screen offers yet" stacked>
      <bxs-button (click)="createForPeriod()">From when to when</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="The coming week of regular work" stacked>
      <bxs-button (click)="showPlannedWeek()">A planned week</bxs-button>
    </bxs-specimen>
  `,
})
export class JobsSection {
  private readonly app = inject(AppController);
  private readonly doors = inject(Doors);
  private readonly flows = inject(FlowService);
  private readonly jobs = inject(CustJobService);

  private readonly baseJob = inject(BaseJobStateService);
  private readonly blanketJob = inject(BlanketJobStateService);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly freelanceWork = inject(SharedSubFunctionsFreelanceService);
  private readonly jobSteps = inject(JobSteps);
  private readonly selectedSubfunction = inject(SelectedSubfunctionService);
  private readonly vacancySteps = inject(CustomerJobCreateFlowService);
  private readonly wizard = inject(JobCreateController);

  private readonly people = [
    new Candidate({ id: 1001, firstname: 'Emma', lastname: 'Peeters', candpicturl: emma, candpicttinyurl: emma }),
  ];

  private readonly newest = this.getNewestJob();

  private async getNewestJob(): Promise<Job> {
    await this.app.getCustomer();
    return (await this.jobs.getLastJobs(1, this.app.customer))![0];
  }

  async giveThanks(): Promise<void> {
    const { id: vacancyOrJobId, shifts } = await this.newest;
    const step = { prolong: false, isEditShift: false, didSelectFavorite: false, showShareJob: true };
    await this.flows.start(CreateThankYouComponent, { ...step, vacancyOrJobId, shifts });
  }

  async prolong(): Promise<void> {
    const { id: jobId } = await this.newest;
    await this.doors.open(doors.prolongJob, { jobId, candidates: this.people });
  }

  async createForPeriod(): Promise<void> {
    await this.app.getCustomer();
    const [work] = await firstValueFrom(this.freelanceWork.getAllFreelanceSubfunctions());
    this.wizard.cleanupEverything();
    this.wizard.draft.change((job) => {
      Object.assign(job, { function: work.functionId, subfunction: work.id, description: 'Service in the mornings' });
    });
    this.selectedSubfunction.selectedSubFunction$$.next(work);
    this.freelanceJob.activate();
    this.baseJob.updateJobProperties({ jobType: 'blanket' });
    const [start, end] = [1, 30].map((days) => addDays(new Date(), days).toISOString());
    this.blanketJob.updateJobProperties({ start, end });
    this.jobSteps.screens = jobScreens;
    const options = { stepIndex: 2, isEdit: false, isDirectContract: false };
    await this.vacancySteps.createNewVacancyFromExistingInfo(this.wizard.draft.job(), options);
  }

  async createFor(): Promise<void> {
    await this.newest;
    await this.doors.open(doors.createJobFor, { candidates: this.people });
  }

  /** The last page of an offer of regular work. */
  async offerMornings(): Promise<void> {
    const job = await this.newest;
    this.wizard.cleanupEverything();
    const [startDate, endDate] = [1, 30].map((days) => addDays(new Date(), days).toISOString());
    const morning = { parts: [{ start: 480, stop: 720 }], hasBreak: false };
    const roster = { type: 'fixed', monday: morning, thursday: morning } as const;
    const blanketJobInfo = { startDate, endDate, nrOfPeopleNeeded: 1, roster };
    this.wizard.draft.set({ job, selectedFavorites: this.people, blanketJobInfo });
    await this.doors.open(offerBlanketContract);
  }

  async showPlannedWeek(): Promise<void> {
    const morning = { parts: [{ start: 480, stop: 720 }], hasBreak: false };
    const data = { monday: morning, thursday: morning };
    await this.flows.start(SubmitWeeklyBlanketPlanningResultComponent, { candidateName: 'Emma Peeters', data });
  }
}
