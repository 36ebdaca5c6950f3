import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { Job } from '#domain/jobs/job';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { JobSteps } from '../wizard/job-steps';
import { CustomerJobCreateFlowService } from './customer-job-create-flow-service';
import { StepperService } from './stepper-service';

it('forgets that work is another job than that of temps once the customer looks for other work', async () => {
  TestBed.configureTestingModule({
    providers: [
      provideTranslateService(),
      { provide: JobSteps, useValue: { showPage: () => Promise.resolve() } },
      { provide: StepperService, useValue: {} },
    ],
  });
  const state = TestBed.inject(BaseJobStateService);
  const lookFor = async (subfunction: number) => {
    const options = { isEdit: false, isDirectContract: false };
    await TestBed.inject(CustomerJobCreateFlowService).createNewVacancyFromExistingInfo(
      new Job({ subfunction }),
      options,
    );
    return state.getJobSnapshot().acknowledgedSimilarWork;
  };
  await lookFor(7);
  state.updateJobProperties({ acknowledgedSimilarWork: true });
  expect(await lookFor(7)).toBe(true);
  expect(await lookFor(8)).toBeUndefined();
});
