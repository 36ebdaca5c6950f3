import { Component, inject } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiNewComponent } from '../../../api/fr/models/freelance-contracts';
import { escapeMarkup } from '../../../core/errors/escape-markup';
import { inputOf } from '../../../core/navigation/door';
import { Refusal } from '../../../core/transport/refusal';
import { SharedCustomerFreelanceContractsService } from '../../../domain/contracts/shared-customer-freelance-contracts-service';
import { Job } from '../../../domain/jobs/job';
import { JobDraft } from '../../../domain/jobs/job-draft';
import { toProlongation } from '../../../domain/jobs/prolongation';
import { FixedFreelanceJobApiService } from '../../../domain/vacancies/fixed-freelance-job-api-service';
import { SharedVacancyFixedFreelanceService } from '../../../domain/vacancies/shared-vacancy-fixed-freelance-service';
import { offerFreelance } from '../../../shared/doors/customer/payment';
import { Formats } from '../../../shared/formats/formats';
import { createShiftFromJob } from '../new-offer-shifts';
import { CustomerPaymentPageBase, type SentOffer } from './customer-payment-page-base';
import { PaymentScreen } from './payment-screen';

/** An offer to freelancers for certain days: on an application, once more, for further days, or out of the blue. */
@Component({
  selector: 'brx-customer-payment-fixed-freelance',
  imports: [PaymentScreen],
  template: '<brx-payment-screen [page]="this" />',
})
export class CustomerPaymentFixedFreelanceModal extends CustomerPaymentPageBase {
  override readonly screenName = 'Customer-payment-fixed-freelance';
  override readonly route = 'customer/payment/freelance';
  private readonly contracts = inject(SharedCustomerFreelanceContractsService);
  private readonly draft = inject(JobDraft);
  private readonly formats = inject(Formats);
  private readonly jobs = inject(FixedFreelanceJobApiService);
  private readonly vacancies = inject(SharedVacancyFixedFreelanceService);
  private readonly given = inputOf(offerFreelance);
  protected override readonly origin = this.given?.origin;
  protected override readonly isResend = this.given?.currentFlow === 'resendoffer';

  protected override async brxGetData(): Promise<void> {
    if (!this.given) return this.goRoot();
    if (this.loaded()) return;
    const { offered, shifts = [], candidate } = this.given;
    const job = Job.emptyJob();
    this.shifts.set(offered ?? (candidate ? shifts.map((shift) => createShiftFromJob(shift, candidate, job)) : []));
  }

  protected override async send(): Promise<SentOffer> {
    const { currentFlow, jobId } = this.given!;
    if (currentFlow === 'directoffer') await this.sendDirectOffers();
    else if (currentFlow === 'prolong')
      await this.demandContract(
        this.contracts.postExtendFixedFreelanceContract(toProlongation(this.draft, this.activeUser.id)),
      );
    else await this.answerApplication();
    return { negotiations: [], jobId, isFreelance: true };
  }

  /** Somebody who has had an offer before gets it once more; for an applicant it is the first. */
  private answerApplication(): Promise<void> {
    const { currentFlow, applicationId, componentId, selectedDaysId: vacancyDayIds = [] } = this.given!;
    const { id: customerid } = this.activeUser;
    if (componentId)
      return this.demandContract(
        this.contracts.resendCustomerContractComponent(customerid, componentId, vacancyDayIds),
      );
    if (!applicationId || currentFlow === 'resendoffer')
      throw new Refusal([{ message: this._('somethingwentwrong.message') }]);
    return this.demandContract(
      this.vacancies.makeFixedFreelanceOffer({
        ...{ customerid, applicationid: applicationId },
        fixedVacancyApplyOrAcceptRequest: { vacancyDayIds },
      }),
    );
  }

  /** Whoever has got theirs leaves the list: another press reaches only the others. */
  private async sendDirectOffers(): Promise<void> {
    const people = this.people();
    const answers = await Promise.allSettled(
      people.map(({ id }) =>
        this.demandContract(this.jobs.createFixedFreelanceDirectOffer(this.given!.freelanceJob!, id)),
      ),
    );
    const failed = people.filter((_, index) => answers[index].status === 'rejected');
    if (!failed.length) return;
    const { reason } = answers.find((answer) => answer.status === 'rejected')!;
    if (failed.length === people.length) throw reason as Error;
    this.shifts.update((shifts) => shifts.filter(({ candid }) => failed.some(({ id }) => id === candid)));
    const names = this.formats.names(failed.map(({ name }) => escapeMarkup(name)));
    const why = this.ctrl.getErrorMessage(reason);
    throw new Refusal([{ message: this.ctrl.translateService.translate('payment.partly', { names, why }) }]);
  }

  private async demandContract(request: Observable<ApiNewComponent | undefined>): Promise<void> {
    const answer = await firstValueFrom(request, { defaultValue: undefined });
    if (!answer?.contractComponentId) throw new Refusal([{ message: this._('somethingwentwrong.message') }]);
  }
}
