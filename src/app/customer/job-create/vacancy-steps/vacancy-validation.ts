import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiValidation, ApiValidationMessage } from '#api/core/models/shared';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { parseApiDate } from '#core/common/dates/dates';
import { LegalValidationError } from '#core/common/wire/legal-validation-error';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Refusal } from '#core/transport/refusal';
import { SharedCustomerFreelanceContractsService } from '#domain/contracts/shared-customer-freelance-contracts-service';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { JobDraft } from '#domain/jobs/job-draft';
import { BlanketStableApiService } from '#domain/vacancies/freelance/blanket-stable-api-service';
import { BlanketUnstableApiService } from '#domain/vacancies/freelance/blanket-unstable-api-service';
import { toFixedFreelanceDirectOfferContract } from '#domain/vacancies/freelance/fixed-freelance-job';
import { FixedFreelanceJobApiService } from '#domain/vacancies/freelance/fixed-freelance-job-api-service';
import { BaseJobStateService } from '#domain/vacancies/job-states/base-job-state-service';
import { FreelanceJobStateService } from '#domain/vacancies/job-states/freelance-job-state-service';
import { isUnstableBlanketJobState } from '#domain/vacancies/job-states/job-states';
import { Formats } from '#shared/formats/formats';
import { BarredPeople, type BarredPerson } from '../favorites/barred-people';
import { SelectedSubfunctionService } from '../information/selected-subfunction-service';
import { MergedVacancy } from './merged-vacancy';
import { SimilarWork } from './similar-work';
import { StepperService } from './stepper-service';

/** Of an offer to several people, with those whom it can't go to. */
interface Answer extends ApiValidation {
  readonly barred?: readonly BarredPerson[];
}

const isSimilarWork = ({ code }: ApiValidationMessage) => code === LegalValidationError.SimilarWorkExists;

/** Before a vacancy is shown for the last time, the backend has a look at it. */
@Injectable({ providedIn: 'root' })
export class VacancyValidation {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly barredPeople = inject(BarredPeople);
  private readonly baseJob = inject(BaseJobStateService);
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly draft = inject(JobDraft);
  private readonly fixedJobs = inject(FixedFreelanceJobApiService);
  private readonly formats = inject(Formats);
  private readonly freelanceJob = inject(FreelanceJobStateService);
  private readonly selected = inject(SelectedSubfunctionService);
  private readonly similarWork = inject(SimilarWork);
  private readonly stepper = inject(StepperService);
  private readonly stableJobs = inject(BlanketStableApiService);
  private readonly texts = inject(AppTranslateService);
  private readonly unstableJobs = inject(BlanketUnstableApiService);
  private readonly vacancy = inject(MergedVacancy);

  /** False if people think better of it. What the backend has against the vacancy is thrown. */
  async validate(): Promise<boolean> {
    if (!this.freelanceJob.isActive) throw new Error('Validation for this job not implemented yet');
    const { place } = this.stepper;
    const { barred = [], ...given } = await this.ask();
    // The step was left meanwhile: a question would stand over another one.
    if (place !== this.stepper.place) return false;
    const answer = await this.handleSimilarWork(given);
    if (!answer.isValid && answer.validationMessages.length) throw new Refusal([...answer.validationMessages]);
    return answer.isValid && this.barredPeople.mayGoOnWithout(barred);
  }

  private ask(): Promise<Answer> {
    if (this.baseJob.getJobSnapshot().jobType === 'blanket') {
      const job = this.vacancy.getBlanket();
      return firstValueFrom(
        isUnstableBlanketJobState(job)
          ? this.unstableJobs.validateFreelanceUnstableJob(job)
          : this.stableJobs.validateFreelanceStableJob(job),
      );
    }
    return this.draft.jobFlowType() === JobCreateFlow.createDirectOffer
      ? this.askForEach()
      : firstValueFrom(this.fixedJobs.validateFreelanceFixedJob(this.vacancy.getFixed()));
  }

  /** An offer has to suit everybody who gets it. Similar work speaks against the job, all else against one of them. */
  private async askForEach(): Promise<Answer> {
    const contract = toFixedFreelanceDirectOfferContract(this.vacancy.getFixed());
    const people = this.draft.selectedFavorites();
    const answers = await Promise.all(
      people.map(({ id: candidateId }) =>
        firstValueFrom(this.contracts.validateFixedFreelanceDirectOffer(this.activeUser.id, { candidateId, contract })),
      ),
    );
    const similar = answers.flatMap(({ validationMessages }) => validationMessages.filter(isSimilarWork));
    const barred = this.barredPeople
      .find(answers)
      .filter(({ why }) => !why.length || !why.every(isSimilarWork))
      .map(({ id, why }) => ({ id, why: why.filter((one) => !isSimilarWork(one)) }));
    return { isValid: people.length > 0 && !similar.length, validationMessages: similar, barred };
  }

  private async handleSimilarWork(answer: ApiValidation): Promise<ApiValidation> {
    const { validationMessages } = answer;
    if (!validationMessages.some(isSimilarWork)) return answer;
    const others = validationMessages.filter((one) => !isSimilarWork(one));
    const { title, ...place } = this.baseJob.getJobSnapshot();
    const isAnother = await this.similarWork.isAnotherJob({
      contractType: CustomerContractType.Freelance,
      title,
      place,
      work: this.selected.selectedSubFunction$$.value?.function.name ?? '',
      displayDate: this.getSimilarJobDisplayDate(),
    });
    if (isAnother) this.baseJob.updateJobProperties({ acknowledgedSimilarWork: true });
    return { isValid: isAnother && !others.length, validationMessages: others };
  }

  private getSimilarJobDisplayDate(): string {
    if (this.baseJob.getJobSnapshot().jobType === 'blanket') {
      const job = this.vacancy.getBlanket();
      const period = this.formats.period(job.start, job.end, 'numeric');
      const hours = isUnstableBlanketJobState(job)
        ? this.formats.count('tk.CreateJob.similarJob.hoursPerWeek', job.hoursPerWeek ?? 0)
        : this.formats.count('tk.CreateJob.similarJob.daysPerWeek', job.days?.length ?? 0);
      return `${period} (${hours})`;
    }
    const days = this.vacancy.getFixed().shifts?.map(({ at }) => parseApiDate(at).getTime()) ?? [];
    if (!days.length) return '';
    return `${this.texts.translate('CreateJob.prevJobDate')} ${this.formats.date(Math.min(...days), 'numeric')}`;
  }
}
