import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { enterpriseNumberRules, toBareNumber } from '#core/common/identity/company-numbers';
import { formatIban, isIBANValid } from '#core/common/money/bank-numbers';
import { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import type { Customer } from '#core/models/customer';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { Toggle } from '#design-system/toggle/toggle';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { CompanyType } from '#domain/master-data/master-data-lists';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { SubSettingCustomerPage } from '#shared/frame/pages/sub-setting-customer-page';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CityFinderModal, type CityFinderParams, type FoundCity } from '#shared/places/location/city-finder-modal';
import { checkVatNumber, formatVatNo, splitVatNo, vatPrefixOf } from './company-numbers';

/** Who the company is, as the law and the bank know it. */
@Component({
  selector: 'brx-settings-company',
  imports: [
    Alert,
    Button,
    Checkbox,
    FormErrors,
    FormsModule,
    Label,
    Row,
    ScreenFrame,
    TextInput,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './settings-company-page.html',
  styleUrl: './settings-company-page.scss',
})
export class SettingsCompanyPage extends SubSettingCustomerPage {
  override readonly route = CustomerRoutes.companyinfocompany;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly masterData = inject(MasterDataController);
  private readonly modalService = inject(BrxModalService);
  private readonly selectorService = inject(BrxSelectorService);

  private readonly cietypes = signal<readonly CompanyType[]>([]);
  readonly vatno = signal('');
  readonly country = computed(() => this.customer.country);
  readonly vatPrefix = computed(() => vatPrefixOf(this.country()));
  readonly vatInfoDisabled = signal(false);
  readonly isFrench = computed(() => this.country() === Country.France);
  /** Only Dutch customers can agree to it. */
  readonly showAutomaticIncasso = computed(
    () => !!this.features['agreeautomaticincasso'] && this.country() === Country.Netherlands,
  );

  /** A wrong number that can't be changed here must not keep the rest from being saved. */
  readonly hasRightVatNumber = computed(() => this.vatInfoDisabled() || checkVatNumber(this.vatno(), this.country()));
  readonly enterpriseNumberRule = computed(() => enterpriseNumberRules[this.country()]);
  readonly hasRightEnterpriseNumber = computed(
    () => !!this.customer.isapproved || (this.enterpriseNumberRule()?.isValid(this.customer.enterprisenumber) ?? true),
  );
  readonly validIban = computed(() => isIBANValid(this.customer.iban ?? ''));

  protected override async brxGetData(): Promise<boolean> {
    this.cietypes.set(await this.masterData.getCietypes());
    return super.brxGetData();
  }

  protected override getStartupData(customer: Customer): void {
    const { country, vatnumber, hasvatorkvknumber } = customer;
    this.vatno.set(splitVatNo(vatnumber, country));
    this.vatInfoDisabled.set(!!hasvatorkvknumber && !!vatnumber?.trim());
  }

  protected override readonly choices = [
    ['sameasciename', 'commercialname'],
    ['cityofimmatriculation', 'zipofimmatriculation'],
  ];

  protected getFields(customer: Customer): object {
    const { ciename, commercialname, sameasciename, vatnumber, cietype, enterprisenumber, iban } = customer;
    const { automaticincasso, agreeautomaticincasso, cityofimmatriculation, zipofimmatriculation } = customer;
    return {
      ciename,
      commercialname,
      sameasciename,
      vatnumber,
      cietype,
      enterprisenumber,
      ...(customer.country === Country.Netherlands && { automaticincasso, agreeautomaticincasso }),
      ...(this.isIbanFeatureActive() && { iban }),
      ...(this.isFrench() && { cityofimmatriculation, zipofimmatriculation }),
    };
  }

  protected change(fields: Partial<Customer>): void {
    this.customer = Object.assign(this.customer, fields);
  }

  protected sameascienameChanged(): void {
    const sameasciename = !this.customer.sameasciename;
    this.change({ sameasciename, commercialname: sameasciename ? this.customer.ciename : '' });
  }

  /** An emptied number leaves nothing of its country behind. */
  protected setVatNo(vatno: string): void {
    this.vatno.set(vatno);
    const written = formatVatNo(vatno, this.country());
    this.change({ vatnumber: written && `${this.vatPrefix()}${written}` });
  }

  protected format(): void {
    this.vatno.set(formatVatNo(this.vatno(), this.country()));
  }

  protected tidyEnterpriseNumber(): void {
    this.change({ enterprisenumber: toBareNumber(this.customer.enterprisenumber) });
  }

  protected formatIban(): void {
    this.change({ iban: formatIban(this.customer.iban ?? '') });
  }

  nameForCietypes(cietype = this.customer.cietype): string {
    return this.cietypes().find(({ id }) => String(id) === String(cietype))?.name ?? '';
  }

  async openSelecterCietypes(): Promise<void> {
    const title = this._('company.legalform');
    const { choice } = await this.selectorService.open(title, this.cietypes(), this.customer.cietype);
    if (choice) this.change({ cietype: choice.id });
  }

  async openSelectorCities(): Promise<void> {
    const { country, cityofimmatriculation: searchQuery } = this.customer;
    const params: CityFinderParams = { country, searchQuery, enableMap: true };
    const city = await this.modalService.openModal<FoundCity>(CityFinderModal, { ...params });
    if (city) this.change({ cityofimmatriculation: city.name, zipofimmatriculation: city.zipcode });
  }

  canSave(): boolean {
    const { ciename, commercialname, sameasciename, cityofimmatriculation, zipofimmatriculation } = this.customer;
    return (
      this.hasChanged() &&
      !!ciename?.trim() &&
      (!!sameasciename || !!commercialname?.trim()) &&
      this.hasRightVatNumber() &&
      this.hasRightEnterpriseNumber() &&
      (!this.isIbanFeatureActive() || this.validIban()) &&
      (!this.isFrench() || (!!cityofimmatriculation && !!zipofimmatriculation))
    );
  }
}
