import { inject, Injector, runInInjectionContext } from '@angular/core';
import { isPastDay } from '#core/common/dates/dates';
import { NotWorkedHireStatus } from '#core/common/work/hire-status';
import { Trouble } from '#core/errors/trouble';
import { isMissed } from '#domain/jobs/job-days';
import { getShiftInfo } from '#domain/jobs/shift-info';
import { FlowService } from '#shared/flows/flow-service';
import { JobDetailController } from '../detail/job-detail-controller';
import { Questions } from '../questions';
import { JobReminderStep } from './job-reminder-step';

/** Asks whether the candidate will come. "No" leads to the cancellation, which tells what follows from it. */
export async function remindOfJob(reminder: { readonly negotiationId: number }): Promise<void> {
  const injector = inject(Injector);
  const ctrl = inject(JobDetailController);
  const flows = inject(FlowService);
  const questions = inject(Questions);
  const trouble = inject(Trouble);
  try {
    const job = await ctrl.getJobDetails(reminder.negotiationId, 'nego');
    if (!job) return ctrl.tellThatItIsGone();
    const shiftInfo = getShiftInfo(job, ctrl.candidate.country);
    if (!shiftInfo) return;
    // That page says whom to ask if it isn't right.
    if (isMissed(job)) return void (await ctrl.navManager.candidate.goToFeedback({ jobId: reminder.negotiationId }));
    if (job.hirestatus && NotWorkedHireStatus.includes(job.hirestatus))
      return await questions.explain('tk.firstjobforcustomer.shiftiscancelled.message');
    if (isPastDay(shiftInfo.startDate)) return await questions.explain('tk.firstjobforcustomer.shiftispassed.message');
    const result = await flows.start(JobReminderStep, { job, shiftInfo });
    if (result.type === 'cancelled') return;
    if (result.value === 'come') await ctrl.showToast('tk.firstjobforcustomer.thanks', true);
    else await result.value();
  } catch (error) {
    await trouble.tell(error, () => runInInjectionContext(injector, () => remindOfJob(reminder)));
  }
}
