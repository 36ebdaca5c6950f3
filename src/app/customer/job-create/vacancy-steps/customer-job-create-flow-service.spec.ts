import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Job } from '#domain/jobs/job';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { JobSteps } from '../wizard/job-steps';
import { CustomerJobCreateFlowService } from './customer-job-create-flow-service';
import { StepperService } from './stepper-service';

it('forgets what was said of the work, and its fee, once the customer looks for other work', async () => {
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: JobSteps, useValue: { showPage: () => Promise.resolve() } },
      { provide: StepperService, useValue: {} },
    ],
  });
  const state = TestBed.inject(BaseJobStateService);
  const fee = TestBed.inject(FreelanceJobStateService);
  const lookFor = async (subfunction: number) => {
    const options = { isEdit: false, isDirectContract: false };
    await TestBed.inject(CustomerJobCreateFlowService).createNewVacancyFromExistingInfo(
      new Job({ subfunction }),
      options,
    );
    return [state.getJobSnapshot().acknowledgedSimilarWork, fee.getJobSnapshot().wagePerHour];
  };
  await lookFor(7);
  state.updateJobProperties({ acknowledgedSimilarWork: true });
  fee.updateJobProperties({ wagePerHour: 44 });
  expect(await lookFor(7)).toEqual([true, 44]);
  expect(await lookFor(8)).toEqual([undefined, undefined]);
});
