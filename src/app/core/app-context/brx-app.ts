import { DOCUMENT, registerLocaleData } from '@angular/common';
import localeDe from '@angular/common/locales/de';
import localeFr from '@angular/common/locales/fr';
import localeNl from '@angular/common/locales/nl';
import { inject, Injectable, Injector, signal } from '@angular/core';
import { ReplaySubject } from 'rxjs';
import { AppEvent } from '../common/app/app-event';
import { appStorage, endOwnSession } from '../common/app/app-storage';
import { SessionStorageKey, StorageKey } from '../common/app/storage-keys';
import { EventService } from '../events/event-service';
import type { Candidate } from '../models/candidate';
import type { Customer } from '../models/customer';
import { RavolaSenderService } from '../partner-bank/ravola-sender-service';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { BxAuthService } from '../session/bx-auth-service';
import { apiHosts, type Brand, phoneApps, settingsOf, type Stage, urlSchemeOf } from '../settings/build-settings';
import { AppTranslateService } from '../texts/app-translate-service';
import type { LanguageCode } from '../texts/language';

type Features = Readonly<Record<string, boolean>>;

/** What the device keeps for one person alone, such as the questions that they have switched off. */
const keysOfPerson = [
  StorageKey.deviceIdLastSentToServer,
  StorageKey.acceptOfferAlert,
  StorageKey.broadcast,
  StorageKey.interestedAlert,
  StorageKey.paymentAlert,
  StorageKey.strikeAlert,
];

/** What a customer has last chosen in lists of people, and a message to several of them that is not sent yet. */
const choicesOfPerson = [
  SessionStorageKey.CustomerPoolTypePillSelectedFilter,
  SessionStorageKey.PoolPickerTypePillSelectedFilter,
  SessionStorageKey.broadcast,
];

/** Which backend, brand, language and person this run is about. Start-up wrote most of it to storage. */
@Injectable({ providedIn: 'root' })
export class BrxApp {
  private readonly document = inject(DOCUMENT);
  private readonly events = inject(EventService);
  private readonly injector = inject(Injector);
  private readonly platform = inject(BrxPlatformService);
  private readonly translateService = inject(AppTranslateService);

  private readonly flags = signal<Features>({});
  private readonly currentCandidate = signal<Candidate | undefined>(undefined);
  /** Storing the same customer again tells that it has changed. */
  private readonly currentCustomer = signal<Customer | undefined>(undefined, { equal: () => false });
  private readonly usedPayroll = signal(false);
  private readonly invitation = signal('');
  private readonly dynamicConfig = signal<{ readonly apiUrl?: unknown } | undefined>(undefined);

  /** Signals that the login guard has decided where the person belongs; links wait for it. */
  readonly loginGuardChecked$$ = new ReplaySubject<void>();

  constructor() {
    this.setFeatureVersion('0');
    for (const [data, name] of [
      [localeNl, 'nl'],
      [localeFr, 'fr'],
      [localeDe, 'de'],
    ] as const)
      registerLocaleData(data, name);
    const mode = appStorage().getItem(StorageKey.platform)?.toLowerCase() ?? 'browser';
    setTimeout(() => this.document.body.classList.add(`platform-${mode}`), 1000);
  }

  /** Of an invitation that waits until the person has an account. */
  get inviteCode(): string {
    return this.invitation();
  }
  set inviteCode(code: string) {
    this.invitation.set(code);
  }

  get features(): Features {
    return this.flags();
  }
  set features(features: Features) {
    this.flags.set(features);
  }

  get everdidpayroll(): boolean {
    return this.usedPayroll();
  }
  set everdidpayroll(value: boolean) {
    this.usedPayroll.set(value);
  }

  get candidate(): Candidate | undefined {
    return this.currentCandidate();
  }
  set candidate(candidate: Candidate | undefined) {
    this.currentCandidate.set(candidate);
    if (!candidate) return;
    if (candidate['everbeenpayroll'] === true) this.everdidpayroll = true;
    this.events.publish(AppEvent.candidateStored, candidate);
  }

  get customer(): Customer | undefined {
    return this.currentCustomer();
  }
  set customer(customer: Customer | undefined) {
    this.currentCustomer.set(customer);
    if (!customer) return;
    if (customer['everusedpayroll'] === true) this.everdidpayroll = true;
    this.events.publish(AppEvent.customerStored, customer);
  }

  get appID(): string | null {
    return appStorage().getItem(StorageKey.appId);
  }

  get brand(): Brand | null {
    return appStorage().getItem(StorageKey.brand) as Brand | null;
  }

  /** What the brand has of its own. */
  get brandSettings() {
    return settingsOf(this.brand);
  }

  /** Whether the brand has work there. */
  serves = (country: string) => (this.brandSettings.onlyCountry ?? country) === country;

  getHost(): string {
    return this.dynamicHost() ?? appStorage().getItem(StorageKey.serverUrl) ?? '';
  }

  getBuild(): string | null {
    return appStorage().getItem(StorageKey.appBuild);
  }

  getVersion(): string {
    return appStorage().getItem(StorageKey.appVersion) ?? '0';
  }

  setFeatureVersion(version: string): void {
    appStorage().setItem(StorageKey.featureVersion, version);
  }

  get isDynamicConfigActive(): boolean {
    return this.dynamicHost() !== undefined;
  }

  /** On the web, the place that serves the app may name another backend. */
  async loadDynamicConfig(): Promise<void> {
    try {
      const answer = await fetch('./assets/config/config.json');
      if (!answer.ok) throw new Error(`status ${answer.status}`);
      this.dynamicConfig.set((await answer.json()) as { apiUrl?: unknown });
      console.log('Dynamic config is loaded', this.dynamicConfig());
    } catch (error) {
      console.log("Dynamic config couldn't be loaded", error);
    }
  }

  private dynamicHost(): string | undefined {
    if (this.platform.isNative() || this.platform.isRavola()) return undefined;
    const apiUrl = this.dynamicConfig()?.apiUrl;
    return typeof apiUrl === 'string' && apiUrl ? apiUrl : undefined;
  }

  isProductionApp = () => this.isStage('production');
  isStagingApp = () => this.isStage('staging');
  isTestApp = () => this.isStage('test');
  isLocalApp = () => this.isStage('local');

  private isStage(stage: Stage): boolean {
    return phoneApps.some((app) => app.stage === stage && app.id === this.appID) || this.getHost() === apiHosts[stage];
  }

  isBrellixBrand = () => this.brand === 'brellix';
  isFerrowaBrand = () => this.brand === 'ferrowa';

  getUrlScheme(): string {
    const stage = this.isStagingApp() ? 'staging' : this.isTestApp() ? 'test' : 'production';
    return `${urlSchemeOf(this.brand ?? 'ferrowa', stage)}://`;
  }

  getTranslationLanguage(): LanguageCode {
    return this.translateService.getCurrentLanguage();
  }

  getLanguageWithoutCountry(): string {
    return this.getTranslationLanguage().slice(0, 2);
  }

  getCurrentCountry(): string {
    return appStorage().getItem(StorageKey.language)?.split('_')[1] || 'BE';
  }

  setCurrentLanguage(code: string): void {
    this.translateService.setCurrentLanguage(code);
  }

  setDomain(domain?: string): void {
    appStorage().setItem(StorageKey.userDomain, domain ?? '');
  }

  getRavolaSenderService(): RavolaSenderService {
    return this.injector.get(RavolaSenderService);
  }

  logOff(): void {
    this.candidate = undefined;
    this.customer = undefined;
    appStorage().removeItem(StorageKey.userAccessToken);
    sessionStorage.removeItem(StorageKey.actAs);
    this.setDomain();
    this.setFeatureVersion('0');
    for (const key of keysOfPerson) appStorage().removeItem(key);
    for (const key of choicesOfPerson) sessionStorage.removeItem(key);
    this.everdidpayroll = false;
    void this.injector.get(BxAuthService).clearAll(true);
    // A fresh page is the surest way to leave nothing of the former user behind.
    if (!this.platform.isNative() && !this.platform.isWeb()) return;
    endOwnSession();
    const beginAnew = () => setTimeout(() => this.document.location.replace('/'), 5);
    if (this.platform.isNative()) void this.forgetFiles().finally(beginAnew);
    else beginAnew();
  }

  /** Takes a second at most: the log-off must not hang on a slow phone. */
  private async forgetFiles(): Promise<void> {
    const forgotten = import('../native/phone-files').then(({ forgetPhoneFiles }) => forgetPhoneFiles());
    // There may be none.
    await Promise.race([forgotten.catch(() => undefined), new Promise((done) => setTimeout(done, 1000))]);
  }
}
