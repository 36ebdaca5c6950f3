import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { copyWith } from '#core/common/values/values';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { quietly } from '#core/errors/quietly';
import type { Customer } from '#core/models/customer';
import type { CustomerJointCommittee } from '#core/models/joint-committee';
import { answerOf } from '#core/transport/answer-of';
import { Refusal, succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { ExternalService, JointCommitteeEntry } from '#domain/master-data/master-data-lists';
import { missingPageReferrer } from '#domain/profile/profile-sections';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { autoBackupTile, instantContractTile } from '#shared/work/promotions/contract-tiles';
import { InfoTileComponent } from '#shared/work/promotions/info-tile';
import { Missing } from '#shared/forms/missing';
import { AllowancesSection } from './allowances/allowances-section';
import { mealVoucherFault, mealVoucherFields } from './allowances/meal-vouchers';
import { CommitteeChoice } from './committees/committee-choice';
import { CommitteeScales } from './committees/committee-scales';
import { change, hasCommittee } from './committees/joint-committees';
import { type ChosenCommittees, JointCommitteesSection } from './committees/joint-committees-section';
import { areHoursMissing, isScaleMissing, keepScales, scalesOf, withScales } from './committees/scales';
import { ContractDefaultActionService } from './configuration/contract-default-action-service';
import { JointCommitteeConfiguration } from './configuration/joint-committee-configuration';
import { configurableJointCommitteeCodes } from './configuration/joint-committee-configuration-service';
import { contractTypes } from './contract-types';
import { type ContractSettings, ContractSettingsStore } from './contract-settings';
import { createUpdateFunctionsObject } from './functions-update';
import { declarationsFor } from './safety/declarations';
import { isExternalServiceMissing } from './safety/staff-safety';
import { StaffSafetySection } from './safety/staff-safety-section';
import { WageTableChoice } from './wage-tables/wage-table-choice';

/** What every new contract of the company starts from. */
@Component({
  selector: 'brx-company-contract-defaults',
  imports: [
    Alert,
    AllowancesSection,
    Button,
    CommitteeScales,
    FormRadioGroupComponent,
    InfoTileComponent,
    JointCommitteeConfiguration,
    JointCommitteesSection,
    Label,
    Missing,
    Row,
    ScreenFrame,
    StaffSafetySection,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './contract-defaults-page.html',
  styleUrl: './contract-defaults-page.scss',
  providers: [ContractDefaultActionService, ContractSettingsStore, WageTableChoice],
})
export class ContractDefaultsPage extends SubSettingCustomerPage {
  override readonly route = CustomerRoutes.companyinfofunctions;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly committeeChoice = inject(CommitteeChoice);
  private readonly contractSettings = inject(ContractSettingsStore);
  private readonly configurations = inject(ContractDefaultActionService);
  private readonly masterData = inject(MasterDataController);
  private readonly missingInformation = inject(CustomerMissingInformationService);
  private readonly selectorService = inject(BrxSelectorService);
  protected readonly wageTables = inject(WageTableChoice);
  private readonly isFromMissingPage = toSignal(
    this.queryParamsObservable$.pipe(map(({ referrer }) => referrer === missingPageReferrer)),
  );

  readonly jointcommittees = signal<readonly JointCommitteeEntry[]>([]);
  readonly externalServiceOptions = signal<readonly ExternalService[]>([]);
  readonly settings = this.contractSettings.settings;
  readonly isFreelanceOnly = this.contractSettings.isFreelanceOnly;
  readonly hasAutoBackup = computed(() => this.contractSettings.hasAutoBackup() && !!this.features['autobackup']);
  readonly hasInstantContract = this.contractSettings.hasInstantContract;
  /** The declarations that the customer can't make, by their flags. */
  readonly refused = signal<readonly string[]>([]);
  /** The answer comes once its alert has gone, and the next press may be faster. */
  private readonly isCarwash = signal<Promise<boolean | undefined> | undefined>(undefined);

  readonly declarations = computed(() => declarationsFor(this.customer.jcs, this.features));
  readonly configurable = computed(() => {
    const isAsked = this.customer.country === Country.Belgium && !this.isFreelanceOnly();
    return isAsked
      ? configurableJointCommitteeCodes.flatMap((code) => {
          const entry = this.configurations.jointCommittees().find((one) => one.code === code);
          return entry ? [{ code, id: entry.id }] : [];
        })
      : [];
  });
  protected readonly autoBackupTile = autoBackupTile;
  protected readonly contractTypeName = computed(() => {
    const { selectedContractType } = this.settings();
    return contractTypes.find(({ value }) => value === selectedContractType)?.name ?? 'company.choose';
  });
  protected readonly instantContractTile = instantContractTile;

  protected override async brxGetData(): Promise<boolean> {
    // What is being changed is not read anew.
    if (this.loaded() && this.isEdited()) return true;
    const [committees, services] = await Promise.all([
      this.masterData.getJointCommittees(this.ctrl.customer.country),
      this.features['lmra'] ? this.masterData.getExternalServices() : [],
      this.contractSettings.load(),
    ]);
    this.jointcommittees.set(committees);
    this.externalServiceOptions.set(services);
    this.startup(this.ctrl.customer);
    const { jcs } = this.customer;
    this.set(scalesOf(jcs));
    this.wageTables.offer(await this.wageTables.read(jcs, committees).catch(noneIfRefused), jcs);
    this.contractSettings.keep();
    return true;
  }

  protected override readonly choices = [
    ...Object.values(mealVoucherFields).map((fields) => Object.values(fields)),
    ['mealvouchermeals', 'mealvoucheramount'],
  ];

  protected override getStartupData(customer: Customer): void {
    this.configurations.setJointCommitteeIds(customer.jcs);
  }

  protected getFields(customer: Customer): object {
    const { isPublicTransportAvailable } = this.settings();
    return createUpdateFunctionsObject(customer, {
      isPublicTransportAvailable: this.showPublicTransportAvailableOption() ? isPublicTransportAvailable : null,
      hasMealVouchers: !!this.features['mealvouchers'],
    });
  }

  /** With what the customer says once for all of them. */
  private committees(): CustomerJointCommittee[] {
    const jcs = withScales(this.customer.jcs, this.settings());
    const { wageTable: wt } = this.settings();
    return wt && this.doesCustomerNeedToChooseWageTable() ? jcs.map((one) => change(one, { wt })) : jcs;
  }

  doesCustomerNeedToChooseWageTable(): boolean {
    return this.wageTables.isNeeded(this.customer.jcs);
  }

  showPublicTransportAvailableOption(): boolean {
    const isFrench = this.customer.country === Country.France;
    return isFrench && !this.isFreelanceOnly() && hasCommittee(this.customer.jcs, 'publictransportavailability');
  }

  protected change(fields: Partial<Customer>): void {
    this.customer = copyWith(this.customer, fields);
  }

  protected set(settings: Partial<ContractSettings>): void {
    this.contractSettings.set(settings);
  }

  protected isEdited(): boolean {
    return (
      super.hasChanged() ||
      this.contractSettings.isEdited() ||
      this.customer.jcs.length !== this.original.jcs.length ||
      this.customer.jcs.some((now) => !this.original.jcs.some((before) => isSame(now, before)))
    );
  }

  override hasChanged(): boolean {
    return this.isEdited() && (!this.doesCustomerNeedToChooseWageTable() || !!this.settings().wageTable);
  }

  /** With the page as it was, what was said of single committees can be saved alone. */
  isSaveButtonDisabled(): boolean {
    if (this.hasChanged()) return !this.isFreelanceOnly() && this.isIncomplete();
    return !this.configurations.enableSaveButton() && !this.isCarwash();
  }

  private isIncomplete(): boolean {
    const { features, customer } = this;
    return (
      isScaleMissing(customer.jcs, this.settings()) ||
      (!!features['nocao'] && areHoursMissing(customer.jcs, this.settings())) ||
      this.declarations().some(({ flag }) => this.refused().includes(flag)) ||
      (!!features['mealvouchers'] && !!(mealVoucherFault(customer, 'white') ?? mealVoucherFault(customer, 'blue'))) ||
      (!!features['lmra'] && isExternalServiceMissing(customer))
    );
  }

  /** Other work needs other job sheets, so these come next. */
  enableSelectDefaultSubfunctionsFlow(): boolean {
    const { jcs } = this.customer;
    const before = this.original.jcs;
    if (!jcs.length || this.isFreelanceOnly()) return false;
    const hasNewCode = jcs.some(({ code }) => !before.some((one) => one.code === code));
    return jcs.length !== before.length || hasNewCode || this.contractSettings.haveScalesChanged('nojcOption');
  }

  /** Their wage tables come first: without them all stays as it was. */
  protected async take({ jcs, wageTable }: ChosenCommittees): Promise<void> {
    const wageTables = wageTable ? [wageTable] : await this.wageTables.read(jcs, this.jointcommittees());
    this.change({ jcs });
    this.set(keepScales(this.settings(), jcs));
    this.wageTables.offer(wageTables, jcs);
    this.configurations.updateCustomerJointCommitteeIds(jcs.map(({ code }) => code));
  }

  /** A question that was left open leaves the answer of before. */
  protected async takeCarwash(answer?: Promise<boolean | undefined>): Promise<void> {
    const before = this.isCarwash();
    this.isCarwash.set(answer);
    if (answer && (await answer) === undefined) this.isCarwash.set(before);
  }

  async openContractTypeSelector(): Promise<void> {
    const title = this._('tk.company.contractTypePreferences');
    const { selectedContractType: current } = this.settings();
    const { choice } = await this.selectorService.open(title, contractTypes, current, { translateName: true });
    if (choice) this.set({ selectedContractType: choice.value });
  }

  protected declare(flag: string): void {
    this.refused.update((all) => (all.includes(flag) ? all.filter((one) => one !== flag) : [...all, flag]));
  }

  updateAutoBackup(isEnabled: boolean): Promise<void> {
    return this.contractSettings.switchAutoBackup(isEnabled);
  }

  goToCustomerSfxPage(): void {
    void this.ctrl.navManager.customer.goTo(CustomerRoutes.createsfx);
  }

  override async updateData(): Promise<void> {
    const leadsOn = this.enableSelectDefaultSubfunctionsFlow();
    await this.isLoading.run(
      () => this.store(),
      (isStored) => isStored && this.hasChangedSuccess(leadsOn),
    );
  }

  /** All of it, so that there is one answer at the end. Whatever was refused is still on the page. */
  private async store(): Promise<boolean> {
    if (this.contractSettings.haveScalesChanged() && (await this.committeeChoice.hasFutureJobs())) return false;
    const hasChanged = this.hasChanged();
    await this.contractSettings.save();
    if (this.isFreelanceOnly()) return true;
    if (hasChanged) {
      const merged = await this.withChangesOfOthers(copyWith(this.customer, { jcs: this.committees() }));
      const { customer } = succeed(await this.customerService.updateCustomerFunctions(this.getFields(merged)));
      this.takeIds((customer as Customer).pcs);
    }
    await this.configurations.onSave();
    const isCarwash = await this.isCarwash();
    if (isCarwash !== undefined) await answerOf(this.customerService.updateJc112Carwash(this.customer.id, isCarwash));
    return true;
  }

  /** So that nothing is stored twice if the rest fails and is sent again. */
  private takeIds(stored: readonly CustomerJointCommittee[]): void {
    const idOf = ({ id, code, type }: CustomerJointCommittee) =>
      stored.find((one) => one.code === code && (one.type ?? type) === type)?.id ?? id;
    this.change({ jcs: this.committees().map((one) => change(one, { id: idOf(one) })) });
    this.configurations.setJointCommitteeIds(stored);
  }

  private async hasChangedSuccess(leadsOn: boolean): Promise<void> {
    this.isCarwash.set(undefined);
    this.missingInformation.setMissingItemDone(this.route);
    this.showSaveToast();
    const isRead = await quietly(this.ctrl.getCustomer().then(() => true));
    this.startup(isRead ? this.ctrl.customer : this.customer);
    this.set(scalesOf(this.customer.jcs));
    this.contractSettings.keep();
    if (!leadsOn) return this.moveBack();
    const referrer = this.isFromMissingPage() ? missingPageReferrer : '';
    await this.ctrl.navManager.customer.goToRouteWithReferrer(CustomerRoutes.sfxdefaults, referrer);
  }
}

/** Without wage tables the rest of the page still has its use. */
function noneIfRefused(error: unknown): [] {
  if (error instanceof Refusal) return [];
  throw error;
}

const isSame = (now: CustomerJointCommittee, before: CustomerJointCommittee) =>
  now.code === before.code && now.type === before.type && now.evtype === before.evtype && now.wt === before.wt;
