import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, forkJoin, of } from 'rxjs';
import { listOf } from '#core/common/values/values';
import type { ApiCandidate } from '#api/core/models/candidates';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Door, inputOf } from '#core/navigation/door';
import type { NavData } from '#core/navigation/nav-data';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { SharedCustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { mapStatuteEnumToCandidateStatute } from '#domain/candidates/statutes';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { BlanketApplicationService } from '#domain/vacancies/blanket-application-service';
import { CustomerBlanketVacancyFrService } from '#domain/vacancies/customer-blanket-vacancy-fr-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { BlanketJobs } from '../blanket-jobs';
import { hasSeveralContractTypes } from '#customer/shared/contract-type';
import { type BlanketSection, toBlanketSections } from './blanket-job-card-info';
import { BlanketJobCandidateCard } from './blanket-job-candidate-card';

const route = CustomerRoutes.blanketjobcandidates;
/** After a reload the address tells only which job it was, or which contract. */
const place = new Door<NavData[typeof route] & { readonly vacancyId?: number; readonly contractId?: number }>(
  `${route}?vacancyId&contractId`,
);

/** Everybody who has to do with a long job, by how far they are. */
@Component({
  selector: 'brx-blanket-job-candidates',
  imports: [BlanketJobCandidateCard, Label, Picture, ScreenFrame, TranslatePipe],
  templateUrl: './blanket-job-candidates-page.html',
  styleUrl: '../candidates/shift-cands-page.scss',
})
export class BlanketJobCandidatesPage extends BasePage {
  override readonly screenName = 'blanket-job-candidates';
  override readonly route = route;
  override readonly ctrl = inject(AppController);
  private readonly alerts = inject(BrxAlertService);
  private readonly applications = inject(BlanketApplicationService);
  private readonly candidateService = inject(SharedCustomerCandidateService);
  private readonly contracts = inject(BlanketContractService);
  private readonly customers = inject(SharedCustomerService);
  private readonly jobs = inject(BlanketJobs);
  private readonly vacancies = inject(CustomerBlanketVacancyFrService);

  private readonly input = inputOf(place);
  private readonly vacancy = this.input && 'blanketVacancy' in this.input ? this.input.blanketVacancy : undefined;
  private readonly vacancyId = this.vacancy?.blanketVacancyId ?? this.input?.vacancyId ?? 0;
  private readonly applicationIds = this.vacancy?.blanketApplicationIds ?? [];
  private readonly contractIds = this.input?.blanketContractIds ?? listOf(this.input?.contractId);

  protected readonly sections = signal<readonly BlanketSection[]>([]);
  protected readonly showType = hasSeveralContractTypes();
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (this.vacancyId <= 0 && !this.contractIds.length) return void this.goBack();
    const found = await firstValueFrom(
      forkJoin({
        applications: this.readApplications(),
        vacancy: this.vacancyId ? this.vacancies.getBlanketVacancy(this.vacancyId) : of(undefined),
        contracts: this.contractIds.length
          ? this.contracts.getBlanketContractByIds(this.contractIds)
          : this.contracts.getBlanketContractsByBlanketVacancyId(this.vacancyId),
      }),
    );
    const { applications, contracts, vacancy } = found;
    const people = new Set([...applications, ...contracts].map(({ candidateId }) => candidateId));
    const work = new Set(
      [...contracts, ...(vacancy ? [vacancy] : [])].flatMap((one) => one.customerSubfunctionId ?? []),
    );
    const names = await firstValueFrom(
      forkJoin({
        candidates: this.candidateService.getCandidatesBasicInformation([...people]),
        subfunctions: this.customers.getCustomerSubfunctionsByCustomerIdAndIds(this.ctrl.customer.id, [...work]),
      }),
    );
    const statuteName = ({ statute }: ApiCandidate) =>
      this.ctrl.getStatuteName(mapStatuteEnumToCandidateStatute(statute));
    this.sections.set(toBlanketSections(found, { ...names, statuteName }));
  }

  private readApplications() {
    if (this.applicationIds.length)
      return forkJoin(this.applicationIds.map((id) => this.applications.getBlanketApplicationById(id)));
    return this.vacancyId ? this.applications.getBlanketApplicationsByVacancyId(this.vacancyId) : of([]);
  }

  protected onSendOffer(blanketApplicationId: number, { cards }: BlanketSection): Promise<boolean> {
    return this.ctrl.navManager.customer.goToBlanketSendContractFromApplicationNavData({
      blanketApplicationId,
      ...offerOf(blanketApplicationId, cards),
    });
  }

  protected onResendOffer(blanketContractId: number, { cards }: BlanketSection): Promise<boolean> {
    return this.ctrl.navManager.customer.goToBlanketReSendContractNavData({
      blanketContractId,
      ...offerOf(blanketContractId, cards),
    });
  }

  protected async onRevokeOffer(contractId: number): Promise<void> {
    const isSure = await this.alerts.alertYesNo({
      header: this._('tk.jobcandidates.revokeblanketcontract.title'),
      message: this._('tk.jobcandidates.revokeblanketcontract.message'),
    });
    if (!isSure) return;
    await this.sending.run(
      () => this.contracts.revokeContract(contractId),
      () => {
        void this.ctrl.showToast('jobmanage.revokeoffer.successToast', true);
        return this.goBack();
      },
    );
  }

  protected onCandidateArrowPressed(
    { candidateId, blanketJobId }: { readonly candidateId: number; readonly blanketJobId: number },
    kind: BlanketSection['kind'],
  ): Promise<void> {
    return this.sending.run(() =>
      kind === 'blanketApplication'
        ? this.jobs.showCandidateForBlanketApplication(candidateId, blanketJobId)
        : this.jobs.showCandidateForBlanketContract(candidateId),
    );
  }
}

/** `cards` must be those of one section: an application and a contract can have the same number. */
function offerOf(id: number, cards: BlanketSection['cards']) {
  const { candidate, from, to, subfunctionName } = cards.find(({ blanketJobId }) => blanketJobId === id)!;
  return { candidateId: candidate.id, startDate: from, endDate: to, customerSubfunctionName: subfunctionName };
}
