import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { diffInDays, parseApiDate, type DateValue } from '#core/common/dates/dates';
import { ContractPhasesNL } from '#core/common/work/dutch-contracts';
import { InstantContractType } from '#core/common/work/job-kinds';
import { StorageKey } from '#core/common/app/storage-keys';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { SharedCandidateWorkHistoryService } from '#domain/documents/shared-candidate-work-history-service';
import type { CandidateJobDetails } from '#domain/jobs/candidate-job-details';
import { SharedVacancyUnifiedCustomerService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { check, CheckFlow, type Check } from '../check-flow';
import { JobDetailController } from '../detail/job-detail-controller';
import type { Next } from '../detail/next';
import { getJobKindFlags } from '../detail/strategies/job-kind';
import { Questions } from '../questions';
import { CandidateCriteriaStep } from './candidate-criteria-step';
import { FunctionRatingStep } from './function-rating-step';
import { WorkedWeeksStep } from './worked-weeks-step';

/** Days after which people look at their stars again. */
const ratingHolds = 180;
const leastScore = { [InstantContractType.Quality]: 4, [InstantContractType.Speed]: 2, [InstantContractType.None]: 0 };

/** A question whose button says what pressing it does. */
type Ask = (yes: string) => Check;

export interface Interest {
  readonly job: CandidateJobDetails;
  readonly totalSelectedShifts: number;
  readonly lastShiftDate: DateValue;
  readonly send: () => Promise<unknown>;
}

/** Tells a company that the candidate would like to come, once all is asked that it wants to know. */
@Injectable({ providedIn: 'root' })
export class JobInterest {
  private readonly account = inject(AccountCandidateController);
  private readonly candidates = inject(SharedCandidateService);
  private readonly ctrl = inject(JobDetailController);
  private readonly flow = inject(CheckFlow);
  private readonly questions = inject(Questions);
  private readonly vacancyService = inject(SharedVacancyUnifiedCustomerService);
  private readonly workHistoryService = inject(SharedCandidateWorkHistoryService);

  async showInterest({ job, totalSelectedShifts, lastShiftDate, send }: Interest): Promise<Next | undefined> {
    if (job.goodConductCertificateRequired) {
      const obstacle = await this.checkGoodConduct(lastShiftDate);
      if (obstacle) return obstacle;
    }
    if (!(await this.isSure(job))) return undefined;
    if (!(await this.doAskQuestionsBeforeInterested(job, totalSelectedShifts))) return undefined;
    await send();
    this.track(job);
    return this.ctrl.done({ screen: 'canInterested', isJobDay: getJobKindFlags(job).isJobDay });
  }

  isSure(job: CandidateJobDetails): Promise<boolean> {
    const { isJobDay } = getJobKindFlags(job);
    const answer = this.questions.askUntilKnown(StorageKey.interestedAlert, {
      header: 'jobdetail.applyforshift',
      message: `jobdetail.areyousureyouwanttoapplyfor${isJobDay ? '.jobday' : ''}`,
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.applyforshift',
      box: 'jobdetail.dontshowagainquestion',
    });
    return answer.then((value) => value === 'yes');
  }

  /** What has been answered before is not asked again. `yes` is what the last press says to the company. */
  async doAskQuestionsBeforeInterested(
    job: CandidateJobDetails,
    totalNegos: number,
    hasCriteria = true,
    yes = 'jobdetail.showinterest',
  ): Promise<boolean> {
    if (job.function <= 0) return true;
    const questions = await Promise.all([
      this.checkRating(job, totalNegos),
      this.checkWorkedWeeks(job),
      hasCriteria ? this.checkCriteria(job) : undefined,
    ]);
    const asked = questions.filter((one) => one !== undefined);
    return this.flow.startFlow(asked.map((ask, index) => ask(index < asked.length - 1 ? 'tk.continue' : yes)));
  }

  private async checkRating(job: CandidateJobDetails, totalNegos: number): Promise<Ask | undefined> {
    const read = this.candidates.getCandidateFunctionRatingByFunctionId(this.ctrl.candidate.id, job.function);
    const rating = await firstValueFrom(read).catch(() => null);
    const isFresh = rating && diffInDays(parseApiDate(rating.modified ?? new Date()), new Date()) < ratingHolds;
    if (isFresh && !this.checkIfScoreTooLowForInstantContract(rating.score, job.instantContractType)) return undefined;
    return (yes) => check(FunctionRatingStep, { functionId: job.function, totalNegos, yes });
  }

  checkIfScoreTooLowForInstantContract(score: number, type: InstantContractType): boolean {
    return score < (leastScore[type] ?? 0);
  }

  private async checkWorkedWeeks(job: CandidateJobDetails): Promise<Ask | undefined> {
    const { candidate, features } = this.ctrl;
    if (!features['contractphases'] || !features['workhistory']) return undefined;
    if (candidate.contractphase !== ContractPhasesNL.A) return undefined;
    const { customerid: customerId, subfunction: subfunctionId } = job;
    if (await this.workHistoryService.knowsWeeks(candidate.id, customerId, subfunctionId)) return undefined;
    const customerImageUrl = job.customerstorypict1url;
    const { name: jobName, commercialname: commercialName } = job;
    return (yes) =>
      check(WorkedWeeksStep, { customerId, subfunctionId, customerImageUrl, jobName, commercialName, yes });
  }

  private async checkCriteria({ jobid: jobId }: CandidateJobDetails): Promise<Ask | undefined> {
    if (!this.ctrl.features['airecommendations'] || !jobId) return undefined;
    const questions = await firstValueFrom(this.vacancyService.getCandidateCriteria(jobId, this.ctrl.candidate.id));
    return questions.length ? (yes) => check(CandidateCriteriaStep, { jobId, questions, yes }) : undefined;
  }

  /** The certificate has to hold until the last day of the work. */
  private async checkGoodConduct(lastShiftDate: DateValue): Promise<Next | undefined> {
    const { expiresAt } = (await this.account.getAdditionalCandidateInformation()).goodConductInfo;
    if (expiresAt && parseApiDate(expiresAt) >= parseApiDate(lastShiftDate)) return undefined;
    const text = (name: string) => `jobdetail.certificateofgoodconductrequired.${name}`;
    const goes = await this.questions.isSure({
      header: text('header'),
      message: text(expiresAt ? 'documentexpiredmessage' : 'nodocumentmessage'),
      no: 'jobdetail.alert.dismiss',
      yes: text('action'),
    });
    return () => goes && this.ctrl.navManager.candidate.goTo(CandidateRoutes.goodConduct);
  }

  private track(job: CandidateJobDetails): void {
    if (!job.id) return;
    this.ctrl.trackEvent('candidate_interested', {
      job_id: job.id,
      job_type: job.type,
      function_id: job.function,
      function_name: job.name,
      candidate_id: this.ctrl.candidate.id,
      customer_id: job.customer,
      at_date: String(job.shifts.at(0)?.at ?? job.at),
      creation_date: String(new Date()),
      vacancy_view_origin: this.ctrl.originView,
    });
  }
}
