import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, type ObservedValueOf } from 'rxjs';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Door, inputOf } from '#core/navigation/door';
import type { NavData } from '#core/navigation/nav-data';
import { action } from '#core/pages/action';
import { AppController } from '#core/pages/app-controller';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { CustomerBlanketVacancyFrService } from '#domain/vacancies/customer-blanket-vacancy-fr-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { PeriodPipe } from '#shared/formats/period-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { RosterOverview } from '#shared/work/schedule/roster-overview';
import { BlanketJobs } from '../blanket-jobs';
import { FillRing } from '../shifts/fill-ring';
import { type LongFreelanceWork, viewContract, viewFreelance, viewVacancy } from './blanket-job-view-model';
import { EditBlanketVacancyModal, type EditedDescription } from './edit-blanket-vacancy-modal';

type Detail<Method extends 'getCustomerBlanketVacancy' | 'getBlanketContractDetail'> = ObservedValueOf<
  ReturnType<BlanketJobs[Method]>
>;

const route = CustomerRoutes.blanketvacancydetail;
const place = new Door<NavData[typeof route]>(`${route}?type&vacancyId&vacancyType&contractId`);

/** One long job, or one contract for regular work: how far it is, its week, and what the customer can still do. */
@Component({
  selector: 'brx-blanket-job-detail',
  imports: [Button, ColonPipe, CountPipe, FillRing, Icon, PeriodPipe, RosterOverview, ScreenFrame, TranslatePipe],
  templateUrl: './blanket-job-detail-component.html',
  styleUrl: '../shifts/job-shifts-page.scss',
})
export class BlanketJobDetailComponent extends BasePage {
  override readonly screenName = 'blanket-job-detail';
  override readonly route = route;
  override readonly ctrl = inject(AppController);
  private readonly alerts = inject(BrxAlertService);
  private readonly blanketVacancyService = inject(CustomerBlanketVacancyFrService);
  private readonly jobs = inject(BlanketJobs);
  private readonly modals = inject(BrxModalService);

  private readonly input = inputOf(place);
  private readonly vacancy = signal<Detail<'getCustomerBlanketVacancy'> | undefined>(undefined);
  private readonly freelance = signal<LongFreelanceWork | undefined>(undefined);
  private readonly contract = signal<Detail<'getBlanketContractDetail'> | undefined>(undefined);
  protected readonly jobViewModel = computed(() => {
    const words = {
      translate: (key: string) => this._(key),
      isFrench: this.ctrl.customer.country === Country.France,
    };
    const [vacancy, freelance, contract] = [this.vacancy(), this.freelance(), this.contract()];
    if (vacancy) return viewVacancy(vacancy, words);
    if (freelance) return viewFreelance(freelance, words);
    return contract && viewContract(contract, words);
  });
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener(); // A reload has lost it.
    if (this.input.type === 'vacancy') {
      const { vacancyId, vacancyType } = this.input;
      if (vacancyType) this.freelance.set(await this.jobs.getFreelanceVacancy(vacancyId, vacancyType));
      else this.vacancy.set(await firstValueFrom(this.jobs.getCustomerBlanketVacancy(vacancyId)));
    } else this.contract.set(await firstValueFrom(this.jobs.getBlanketContractDetail(this.input.contractId)));
  }

  protected showCandidates(): Promise<boolean> {
    const { customer } = this.ctrl.navManager;
    const vacancy = this.vacancy();
    if (!vacancy)
      return customer.goToBlanketJobCandidates({ type: 'blanketContracts', blanketContractIds: [this.contract()!.id] });
    // By the vacancy's number, not by a list of people: more may have applied since this page was read.
    return customer.goToBlanketJobCandidates({
      type: 'blanketVacancy',
      blanketVacancy: { blanketVacancyId: vacancy.id },
    });
  }

  protected async goEditJob(): Promise<void> {
    const { id, description: before = '' } = this.vacancy()!;
    const edited = await this.modals.openModal<EditedDescription>(EditBlanketVacancyModal, {
      description: before,
      send: (text: string) => this.blanketVacancyService.updateBlanketVacancyDescription(id, text),
    });
    if (edited?.type === 'success')
      this.vacancy.update((vacancy) => vacancy && { ...vacancy, description: edited.description });
  }

  protected inviteNonFavorites(): Promise<void> {
    return this.sending.run(
      () => this.jobs.inviteAllForBlanketVacancy(this.vacancy()!.id),
      () => this.ctrl.success(UserDomain.customer, 'cusinviteall'),
    );
  }

  /** Nobody opens it again, and people may have applied. */
  protected async closeJobConfirmation(): Promise<void> {
    const question = {
      message: 'jobmanage.closeLongJob',
      no: 'tk.cancel',
      yes: 'jobmanage.closeJob',
      isFinal: true,
    } as const;
    if (!(await this.alerts.isSure(question))) return;
    await this.sending.run(
      () => this.closeJob(),
      () => {
        void this.ctrl.showToast('jobmanage.jobClosed', true);
        return this.goBack();
      },
    );
  }

  private closeJob(): Promise<unknown> {
    const vacancy = this.vacancy();
    if (vacancy) return this.jobs.closeBlanketVacancy(vacancy.id);
    const { vacancyId, vacancyType = '' } = this.input as NavData[typeof route] & { readonly type: 'vacancy' };
    return this.jobs.closeFreelanceVacancy(vacancyId, vacancyType);
  }
}
