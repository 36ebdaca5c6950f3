import { inject, Injector, runInInjectionContext } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import type { Door } from '#core/navigation/door';
import { Trouble } from '#core/errors/trouble';
import { CustJobService } from '#domain/jobs/cust-job-service';
import * as doors from '#shared/doors/customer/job-create';
import { JobCreateController } from './wizard/job-create-controller';
import { JobFlowService } from './wizard/job-flow-service';
import { jobScreens } from './wizard/job-screens';
import { JobSteps } from './wizard/job-steps';

/** What answers at a door to the wizard. Without a connection people stay where they are, and can try again. */
function enter<Input, Result>(
  _: Door<Input, Result>,
  open: (input: NoInfer<Input>) => Promise<NoInfer<Result> | undefined>,
) {
  const answer = async (input: Input, injector = inject(Injector)): Promise<Result | undefined> => {
    injector.get(JobSteps).screens = jobScreens;
    try {
      return await runInInjectionContext(injector, () => open(input));
    } catch (error) {
      let again: Promise<Result | undefined> | undefined;
      const retry = () => (again = answer(input, injector));
      await injector.get(Trouble).tell(error, retry);
      return again;
    }
  };
  return (input: Input) => answer(input);
}

export const createJob = enter(doors.createJob, ({ onlyJobs, days }) =>
  inject(JobFlowService).openCreateJobActionSheet(onlyJobs, { days, origin: days && CustomerPage.planboard }),
);
export const createJobFromTemplate = enter(doors.createJobFromTemplate, async () => {
  const flow = inject(JobFlowService);
  await flow.createNewVacancyFromTemplate(await firstValueFrom(inject(CustJobService).getVacanciesTemplates()));
});
export const createJobFor = enter(doors.createJobFor, async ({ candidates }) => {
  await inject(JobFlowService).showNewJobExistingJobActionSheet(candidates);
});
export const editJob = enter(doors.editJob, ({ jobId }) => inject(JobFlowService).editJob(jobId));
export const editShift = enter(doors.editShift, ({ jobId, shiftId, negotiation, isFromPlanning }) =>
  inject(JobFlowService).editShift(
    jobId,
    shiftId,
    negotiation?.status,
    negotiation?.id,
    isFromPlanning,
    negotiation?.status === NegoStatus.Offered,
  ),
);
export const editContractDay = enter(doors.editContractDay, ({ contractDay }) =>
  inject(JobCreateController).handleFreelanceContractDayEdit(contractDay),
);
export const editFreelanceVacancy = enter(doors.editFreelanceVacancy, ({ vacancyId, editable, hasOffers }) =>
  inject(JobFlowService).editFixedFreelanceVacancy(vacancyId, editable, hasOffers),
);
export const prolongJob = enter(doors.prolongJob, ({ jobId, candidates, freelance }) =>
  inject(JobCreateController).goProlongJob(jobId, candidates, !!freelance, freelance?.subfunctionId),
);
export const offerAvailableDays = enter(doors.offerAvailableDays, ({ job, shifts, candidate }) =>
  inject(JobCreateController).goEditAvailabilityShifts(job, shifts, candidate),
);
