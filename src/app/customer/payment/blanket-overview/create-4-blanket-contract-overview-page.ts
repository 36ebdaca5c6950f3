import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiWeeklyFee } from '#api/fr/models/blanket-work';
import { isNewPrice } from '#core/common/money/new-price';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { look, Once } from '#core/transport/once';
import { Outdated, Refusal } from '#core/transport/refusal';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { ProgressBar } from '#design-system/progress-bar/progress-bar';
import { Row } from '#design-system/row/row';
import { CustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { Job } from '#domain/jobs/job';
import { detailsOf } from '#domain/jobs/job-content';
import { JobDraft } from '#domain/jobs/job-draft';
import { isBlanketJobInfoComplete } from '#domain/vacancies/blanket-job';
import { BlanketJobController } from '#domain/vacancies/blanket-job-controller';
import { Flow } from '#shared/flows/flow';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { SuccessPage } from '#shared/frame/success/success-page';
import { Pay } from '#shared/money/pay';
import { RateAppService } from '#shared/phone/rate-app-service';
import { BlanketRosterOverviewCard } from '#customer/shared/blanket-roster-overview-card';
import { OfferTerms } from '../offer-terms';
import { ReservePaymentController } from '../reserve-payment-controller';

interface ContractCandidate {
  readonly id: number;
  readonly name: string;
  readonly pictureUrl: string | null;
  readonly subfunctionName: string;
  /** Nothing when nobody knows it. */
  readonly feePerWeek: number | null;
}

const feeOf = (id: number, fees: readonly ApiWeeklyFee[]) =>
  fees.find(({ candidateId }) => candidateId === id)?.feePerWeek || null;

/** The last look before people get an offer of regular work: for whom, for how long, and what a week costs. */
@Component({
  selector: 'brx-create4-blanket-contract-overview',
  imports: [Avatar, BlanketRosterOverviewCard, Button, OfferTerms, Pay, ProgressBar, Row, ScreenFrame, TranslatePipe],
  templateUrl: './create-4-blanket-contract-overview-page.html',
})
export class Create4BlanketContractOverviewPage extends BasePage {
  override readonly screenName = 'blanket-contract-overview';
  override readonly route = 'customer/payment/blanket';
  override readonly ctrl = inject(ReservePaymentController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly blanketJobs = inject(BlanketJobController);
  private readonly candidateService = inject(CustomerCandidateService);
  private readonly contracts = inject(BlanketContractService);
  private readonly draft = inject(JobDraft);
  private readonly flow = inject(Flow, { optional: true });
  private readonly once = inject(Once);
  private readonly rateApp = inject(RateAppService);

  protected readonly info = this.draft.blanketJobInfo;
  private readonly ids = this.draft.selectedFavoriteIds();
  protected readonly candidates = signal<readonly ContractCandidate[]>([]);
  protected readonly hasAcceptedTerms = signal(true);
  protected readonly canContinue = computed(() => this.hasAcceptedTerms() && this.candidates().length > 0);
  protected readonly isInWizard = !!this.flow;
  protected readonly progress = computed(() => ((this.draft.currentStepVal() + 1) / this.draft.jobSteps()) * 100);
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    const info = this.info();
    if (!info || !isBlanketJobInfoComplete(info) || !this.draft.didSelectFavorite()) return this.backToOpener();
    const job = this.draft.job() as Job;
    const [people, fees] = await Promise.all([
      firstValueFrom(this.candidateService.getCandidates(this.ids)),
      this.contracts.getBlanketContractPricing(job, info, this.ids),
    ]);
    const subfunctionName =
      job.subfunctionname || Job.subfunctionName(this.ctrl.customer.subfunctions, job.subfunction);
    this.candidates.set(
      people.map(({ id, name, pictureUrl }) => {
        return { id, name, pictureUrl, subfunctionName, feePerWeek: feeOf(id, fees) };
      }),
    );
  }

  protected createDirectBlanketContract(): Promise<void> {
    const job = this.draft.job() as Job;
    const info = this.info()!;
    const { startDate, endDate } = info;
    return this.sending.run(
      async () => {
        // A page that was left open overnight.
        if (this.draft.hasPassedDays()) throw new Refusal([{ message: this._('payment.dayPassed') }]);
        const fees = quietly(look(() => this.contracts.getBlanketContractPricing(job, info, this.ids)));
        return this.once.create({
          content: ['regular work', ...[startDate, endDate!].map(dateTimeToDateString)],
          people: this.ids,
          details: [detailsOf(job), info, this.ids],
          send: async () => {
            this.demandSameFees((await fees) ?? []);
            return this.blanketJobs.createBlanketContract(job, info, this.ids);
          },
          find: () => this.contracts.findOffers(this.ids, startDate, endDate!),
        });
      },
      () => this.showSuccess(),
    );
  }

  /** They go by what was agreed with each favourite, which a colleague may have changed since. */
  private demandSameFees(fees: readonly ApiWeeklyFee[]): void {
    const now = this.candidates().map((one) => {
      const feePerWeek = feeOf(one.id, fees);
      return isNewPrice(feePerWeek, one.feePerWeek) ? { ...one, feePerWeek } : one;
    });
    if (now.every((one, index) => one === this.candidates()[index])) return;
    this.candidates.set(now);
    throw new Outdated('trouble.newPrice');
  }

  private async showSuccess(): Promise<void> {
    this.rateApp.rateAfterOffer(this.activeUser.country);
    const screen = 'offersent';
    const state = { name: this.getNameForSuccessScreen(), jobtype: JobType.Normal };
    // There is no way back to an offer that is out.
    if (this.flow) await this.flow.setRoot(SuccessPage, { state: { ...state, screen }, isModal: true });
    else await this.ctrl.success(UserDomain.customer, screen, { state });
  }

  private getNameForSuccessScreen(): string {
    const [first, ...others] = this.candidates();
    return others.length ? `${others.length + 1} ${this._('payment.favorites')}` : (first?.name ?? '');
  }
}
