import { inject, Injectable } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import type { CustomerContractType } from '#core/common/work/customer-contract-type';
import { quietly } from '#core/errors/quietly';
import { answerOf } from '#core/transport/answer-of';
import { CustomerContractTypeService } from '#core/user/customer-contract-type-service';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';

/** What new contracts start from, apart from what the customer's record says. */
export interface ContractSettings {
  readonly selectedContractType?: CustomerContractType;
  readonly instantContractEnabled: boolean;
  readonly autoBackupEnabled: boolean;
  readonly isPublicTransportAvailable: boolean;
}

export interface OfferedSettings {
  readonly settings: ContractSettings;
  readonly hasAutoBackup: boolean;
  readonly hasInstantContract: boolean;
}

@Injectable({ providedIn: 'root' })
export class ContractSettingsStore {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly contractSettings = inject(CustomerContractSettingsService);
  private readonly contractTypes = inject(CustomerContractTypeService);
  private readonly vacancySettings = inject(CustomerVacancySettingsService);

  async load(): Promise<OfferedSettings> {
    const { id, country } = this.activeUser;
    const [selectedContractType, contracts, vacancies] = await Promise.all([
      answerOf(this.contractTypes.getContractType(id)),
      answerOf(this.contractSettings.getCustomerContractSettings()),
      country === Country.France ? undefined : quietly(this.vacancySettings.getCustomerVacancySettings()),
    ]);
    return {
      settings: {
        selectedContractType,
        isPublicTransportAvailable: !!contracts?.isPublicTransportAvailable,
        autoBackupEnabled: !!contracts?.autoBackup?.isEnabled,
        instantContractEnabled: !!vacancies?.instantContract.isEnabled,
      },
      hasAutoBackup: !contracts?.autoBackup?.shouldShowPromoPage,
      hasInstantContract: !!vacancies?.instantContract.isEligible,
    };
  }

  /** Each has a request of its own. The public transport travels with the customer's record. */
  async save(before: ContractSettings, now: ContractSettings): Promise<void> {
    const { id } = this.activeUser;
    const { selectedContractType, instantContractEnabled, autoBackupEnabled } = now;
    const requests = [
      selectedContractType !== before.selectedContractType &&
        this.contractTypes.setContractType(id, selectedContractType),
      instantContractEnabled !== before.instantContractEnabled &&
        this.vacancySettings.setInstantContract(instantContractEnabled, id),
      autoBackupEnabled !== before.autoBackupEnabled && this.contractSettings.setAutoBackup(autoBackupEnabled),
    ];
    for (const request of requests) if (request) await answerOf(request);
  }
}
