import { inject, Injectable } from '@angular/core';
import { copyWith } from '#core/common/values/values';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { JobType } from '#core/common/work/job-kinds';
import { quietly } from '#core/errors/quietly';
import { AppController } from '#core/pages/app-controller';
import { answerOf } from '#core/transport/answer-of';
import {
  type CustomerContractSettings,
  CustomerContractSettingsService,
} from '#domain/settings/customer-contract-settings-service';
import type { Job } from '#domain/jobs/job';
import { canBeInstant } from '#domain/jobs/job-draft';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CustomerAutoBackupPromoModal } from '#shared/work/promotions/customer-auto-backup-promo-modal';
import { CustomerInstantContractPromoModal } from '#shared/work/promotions/customer-instant-contract-promo-modal';
import type { PromoModalResult } from '#shared/work/promotions/promo-modal-result';
import { JobSteps } from '../wizard/job-steps';

/** Before a job goes out, the customer may hear of one of two options. What they choose holds for later jobs, too. */
@Injectable({ providedIn: 'root' })
export class CustomerPromoPageService {
  private readonly app = inject(AppController);
  private readonly contractSettings = inject(CustomerContractSettingsService);
  private readonly vacancySettings = inject(CustomerVacancySettingsService);
  private readonly modalService = inject(BrxModalService);
  private readonly steps = inject(JobSteps);

  /** Gives the job with the choice, or nothing to a customer who leaves without one: then it isn't sent. */
  async handlePromoPages(
    job: Readonly<Job>,
    jobType: string | undefined,
    { selectingPool = false } = {},
  ): Promise<Readonly<Job> | undefined> {
    if (job.type !== JobType.Normal || jobType !== 'fixed') return job;
    const { nav } = this.steps;
    const [vacancies, contracts] = await Promise.all([
      quietly(this.vacancySettings.getCustomerVacancySettings(this.app.customer.id)),
      quietly(this.contractSettings.getCustomerContractSettings()),
    ]);
    // The wizard was closed meanwhile: the question would stand over another screen.
    if (nav !== this.steps.nav) return undefined;
    if (!selectingPool && this.shouldShowPromoPage(contracts)) {
      const autoBackupEnabled = await this.showAutobackupModal(false);
      return autoBackupEnabled === undefined ? undefined : copyWith(job, { autoBackupEnabled });
    }
    if (vacancies?.instantContract.shouldShowPromoPage && vacancies.instantContract.isEligible && canBeInstant(job)) {
      const isInstantContract = await this.showInstantContractModal();
      return isInstantContract === undefined ? undefined : copyWith(job, { isInstantContract });
    }
    return job;
  }

  async showAutobackupModal(forOffer: boolean): Promise<boolean | undefined> {
    const given = { readonly: false, customerId: this.app.customer.id, forOffer };
    const result = await this.modalService.openModal<PromoModalResult>(CustomerAutoBackupPromoModal, given);
    if (result?.type !== 'success') return this.leave(result);
    const isOn = !!result.enableAutoBackup;
    await answerOf(this.contractSettings.setAutoBackup(isOn));
    return isOn;
  }

  async showInstantContractModal(): Promise<boolean | undefined> {
    const { id: customerId, country } = this.app.customer;
    const given = { readonly: false, customerId, country };
    const result = await this.modalService.modal<PromoModalResult>(CustomerInstantContractPromoModal, given);
    if (result?.type !== 'success') return this.leave(result);
    const isOn = !!result.enableInstantContract;
    await answerOf(this.vacancySettings.setInstantContract(isOn, customerId));
    return isOn;
  }

  /** Opens the settings if the customer has asked for them there. Leaving the wizard asks first. */
  private async leave(result: PromoModalResult | undefined): Promise<undefined> {
    if (result?.type === 'navigation') await this.steps.leaveFor(CustomerRoutes.companyinfofunctions);
  }

  shouldShowPromoPage(settings: CustomerContractSettings | undefined): boolean {
    return !!settings?.autoBackup?.shouldShowPromoPage;
  }
}
