import type { Injector } from '@angular/core';
import { firstValueFrom, from, type Observable, shareReplay } from 'rxjs';
import { AppEvent } from '../common/app/app-event';
import { Country } from '../common/places/country';
import { CustomerContractType } from '../common/work/customer-contract-type';
import { defaultAvatar } from '../common/app/default-pictures';
import { randomString } from '../common/values/random-string';
import { EventService } from '../events/event-service';
import { CustomerContractTypeService } from '../user/customer-contract-type-service';
import type { CustomerProfileStatus } from '../user/customer-profile-status';
import { BrxApp } from '../app-context/brx-app';
import { CustomerRecord } from './customer-record';
import { CustomerJointCommittee } from './joint-committee';

const boolAttributes = [
  'sameasciename',
  'terms',
  'sameasofficialaddr',
  'profilecomplete',
  'ready',
  'isapproved',
  'allowed',
  'lmrasafety',
  'mealvoucherblue',
  'mealvoucherwhite',
  'mealvouchermeals',
  'companyclothes',
  'paytransportcost',
  'cansms',
  'providereview',
  'timeregistration',
  'allowcico',
  'cicowithtag',
  'isalwayscarpool',
  'overruleflex',
  'canflex',
  'selected',
  'automaticincasso',
  'agreeautomaticincasso',
  'signedcommercialagreement',
  'showqronhometoconfirmhours',
  'showinvoices',
  'instantcontract',
  'higherwagealert',
  'hasemployees',
  'emailok',
  'phoneok',
  'hasfavs',
  'hasvatorkvknumber',
  'mandatoryavailability',
] as const satisfies readonly (keyof CustomerRecord | 'selected')[];

/** The employer, as the legacy protocol tells of them. */
export class Customer extends CustomerRecord {
  constructor(record?: object, convertYN = true) {
    super(record, convertYN);
    this.setName('Customer');
    this.customerStatute = CustomerContractType.Interim;
    this.freelanceEnabled = false;
    this.getStatusCallDone = false;
    this.applyDefaults();
    this.makeSectors();
    this.setupJointCommittees();
    this.setFromYN();
    this.setUpLabels();
  }

  override setDefaultValues(): void {
    this.id = -1;
    this.allowed = true;
  }

  override getBoolAttributes(): readonly string[] {
    return boolAttributes;
  }

  private applyDefaults(): void {
    this.terms ??= false;
    for (const list of [
      'languages',
      'functions',
      'subfunctions',
      'companyunits',
      'pcs',
      'teams',
      'allowedstatutes',
      'labels',
    ] as const)
      this[list] ??= [];
    this.country ??= Country.Belgium;
    this.enterprisenumber ??= '';
    this.storypict1url ??= defaultAvatar;
    this.storypict2url ??= defaultAvatar;
    this.canflex = this.subfunctions.some(({ canFlex }) => canFlex);
    this.paidbreak ??= 'N';
    this.versionHash ||= randomString(10);
    this.complete ??= {};
  }

  makeSectors(): void {
    this.sectors = (this.sectors ?? []).map((sector) => ({ ...sector, functionIds: [...sector.functionIds] }));
    for (const { id, sectorName } of this.functions) {
      const sector = this.sectors.find(({ name }) => name === sectorName);
      if (!sector) this.sectors.push({ name: sectorName, functionIds: [id] });
      else if (!sector.functionIds.includes(id)) sector.functionIds.push(id);
    }
  }

  setupJointCommittees(): void {
    const source = this.jcs?.length ? this.jcs : this.pcs;
    this.jcs = source.map((one) => CustomerJointCommittee.from(one));
  }

  setUpLabels(): void {
    this.labels = this.labels.map((label) => ({ ...label, selected: false }));
  }

  static createPictUrl(address?: string | null): string {
    return address || defaultAvatar;
  }
  static getPicturePrimary = Customer.createPictUrl;
  static getPictureSecundary = Customer.createPictUrl;

  hasPicturePrimary = () => !!this.storypict1url;
  hasPictureSecundary = () => !!this.storypict2url;
  getPicturePrimary = () => Customer.getPicturePrimary(this.storypict1url);
  getPictureSecundary = () => Customer.getPictureSecundary(this.storypict2url);

  countFunctions(): number {
    return this.functions.filter(({ selected }) => selected).length;
  }

  setCustomerProfile(profile: CustomerProfileStatus): void {
    this.customerProfile = profile;
  }

  /** The contract intention known so far; starts looking it up when nobody has. */
  getCustomerStatute(injector: Injector): CustomerContractType {
    if (!this.getStatusCallDone) void this.broadcastCustomerStatute(injector);
    return this.customerStatute;
  }

  getCustomerStatute$(injector: Injector): Observable<CustomerContractType> {
    const run = from(this.broadcastCustomerStatute(injector)).pipe(shareReplay(1));
    run.subscribe({ error: () => undefined });
    return run;
  }

  async broadcastCustomerStatute(injector: Injector): Promise<CustomerContractType> {
    if (this.getStatusCallDone) return this.customerStatute;
    const { features } = injector.get(BrxApp);
    const events = injector.get(EventService);
    if (!('freelance' in features)) this.waitForFeatures(events, injector);
    this.freelanceEnabled = !!features['freelance'];
    if (!this.freelanceEnabled) return CustomerContractType.Interim;
    const intention = await firstValueFrom(injector.get(CustomerContractTypeService).getContractType(this.id));
    this.customerStatute = intention ?? this.customerStatute;
    this.getStatusCallDone = true;
    events.publish(AppEvent.customerContractType);
    return this.customerStatute;
  }

  private waitForFeatures(events: EventService, injector: Injector): void {
    if (this.awaitsFeatures) return;
    this.awaitsFeatures = true;
    events.subscribe(AppEvent.featuresNewData, () => this.getCustomerStatute(injector));
  }
  declare private awaitsFeatures?: boolean;
}

/** A saved customer. Answers leave out what was read apart: what they hire for, and how complete the profile is. */
export function withKnown(before: Customer, saved: object): object {
  const { functions, subfunctions, ready, profilecomplete, customerProfile } = before;
  return { functions, subfunctions, ...saved, ready, profilecomplete, customerProfile };
}
