import { computed, inject, Injectable, signal } from '@angular/core';
import type { Observable } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { answerOf } from '#core/transport/answer-of';
import { CustomerContractTypeService } from '#core/user/customer-contract-type-service';
import { CustomerContractSettingsService } from '#domain/settings/customer-contract-settings-service';
import { CustomerVacancySettingsService } from '#domain/settings/customer-vacancy-settings-service';
import { autoBackupWarning } from '#shared/work/promotions/contract-tiles';
import { type Scales, scalesOf } from './committees/scales';

/** What new contracts start from, apart from what the customer's record says. */
export interface ContractSettings extends Scales {
  readonly selectedContractType?: CustomerContractType;
  readonly instantContractEnabled: boolean;
  readonly autoBackupEnabled: boolean;
  readonly isPublicTransportAvailable: boolean;
  /** For all committees, where the customer has to choose one. */
  readonly wageTable?: string;
}

/** These settings while a page changes them, and as they were stored. */
@Injectable()
export class ContractSettingsStore {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly alerts = inject(BrxAlertService);
  private readonly contractSettings = inject(CustomerContractSettingsService);
  private readonly contractTypes = inject(CustomerContractTypeService);
  private readonly vacancySettings = inject(CustomerVacancySettingsService);

  private readonly now = signal<ContractSettings>({
    ...scalesOf([]),
    instantContractEnabled: false,
    autoBackupEnabled: false,
    isPublicTransportAvailable: false,
  });
  private readonly stored = signal(this.now());
  readonly settings = this.now.asReadonly();
  readonly hasAutoBackup = signal(false);
  readonly hasInstantContract = signal(false);
  readonly isFreelanceOnly = computed(() => this.now().selectedContractType === CustomerContractType.Freelance);
  readonly isEdited = computed(() =>
    this.differ(Object.keys({ ...this.stored(), ...this.now() }) as (keyof ContractSettings)[]),
  );

  async load(): Promise<void> {
    const { id, country } = this.activeUser;
    const [selectedContractType, contracts, vacancies] = await Promise.all([
      answerOf(this.contractTypes.getContractType(id)),
      answerOf(this.contractSettings.getCustomerContractSettings()),
      country === Country.France ? undefined : quietly(this.vacancySettings.getCustomerVacancySettings()),
    ]);
    this.set({
      selectedContractType,
      wageTable: undefined,
      isPublicTransportAvailable: !!contracts?.isPublicTransportAvailable,
      autoBackupEnabled: !!contracts?.autoBackup?.isEnabled,
      instantContractEnabled: !!vacancies?.instantContract.isEnabled,
    });
    this.keep();
    // Where a country has none, there is no answer.
    this.hasAutoBackup.set(!!contracts && !contracts.autoBackup?.shouldShowPromoPage);
    this.hasInstantContract.set(!!vacancies?.instantContract.isEligible);
  }

  set(settings: Partial<ContractSettings>): void {
    this.now.update((before) => ({ ...before, ...settings }));
  }

  /** From now on these are the stored ones. */
  keep(): void {
    this.stored.set(this.now());
  }

  async switchAutoBackup(autoBackupEnabled: boolean): Promise<void> {
    this.set({ autoBackupEnabled });
    if (autoBackupEnabled || !this.stored().autoBackupEnabled) return;
    if (!(await this.alerts.isSure(autoBackupWarning))) this.set({ autoBackupEnabled: true });
  }

  haveScalesChanged(but?: keyof Scales): boolean {
    const names = Object.keys(scalesOf([])) as (keyof Scales)[];
    return this.differ(names.filter((name) => name !== but));
  }

  private differ(names: readonly (keyof ContractSettings)[]): boolean {
    return names.some((name) => this.now()[name] !== this.stored()[name]);
  }

  /** Each has a request of its own. Scales, wage table and public transport travel with the customer's record. */
  async save(): Promise<void> {
    const { id } = this.activeUser;
    const { selectedContractType, instantContractEnabled, autoBackupEnabled } = this.now();
    await this.store({ selectedContractType }, () => this.contractTypes.setContractType(id, selectedContractType));
    await this.store({ instantContractEnabled }, () =>
      this.vacancySettings.setInstantContract(instantContractEnabled, id),
    );
    await this.store({ autoBackupEnabled }, () => this.contractSettings.setAutoBackup(autoBackupEnabled));
  }

  /** It stays stored when what comes after it is refused, and can be taken back then. */
  private async store(setting: Partial<ContractSettings>, send: () => Observable<unknown>): Promise<void> {
    const [name] = Object.keys(setting) as (keyof ContractSettings)[];
    if (!this.differ([name])) return;
    // Without an answer nobody knows what is stored: to turn it back is a change, too.
    this.stored.update((before) => ({ ...before, [name]: undefined }));
    await answerOf(send());
    this.stored.update((before) => ({ ...before, ...setting }));
  }
}
