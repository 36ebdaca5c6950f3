import { inject } from '@angular/core';
import type { Door } from '#core/navigation/door';
import * as doors from '#shared/doors/customer/job-manage';
import { JobManageController } from './job-manage-controller';

/** What answers at a door to what is no page. */
function lead<Input>(_: Door<Input, unknown>, open: (ctrl: JobManageController, input: NoInfer<Input>) => unknown) {
  return async (input: Input): Promise<undefined> => {
    await open(inject(JobManageController), input);
    return undefined;
  };
}

export const candidateOfJob = lead(doors.candidateOfJob, (ctrl, place) => ctrl.showCandidateFromPlanning(place));
export const resendOffer = lead(doors.resendOffer, (ctrl, { ids, ...offer }) => ctrl.resendOffer(ids, offer));
