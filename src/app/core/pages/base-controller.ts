import { inject, Injectable, Injector, signal } from '@angular/core';
import type { NavigationExtras } from '@angular/router';
import { AnalyticsService } from '../analytics/analytics-service';
import { BrxApp } from '../app-context/brx-app';
import { isNative } from '../common/app/app-platform';
import { joinName } from '../common/identity/join-name';
import { CandidateStatute } from '../common/work/candidate-kinds';
import { CandidateType } from '../common/work/candidate-type';
import { appStorage } from '../common/app/app-storage';
import { StorageKey } from '../common/app/storage-keys';
import { UserDomain } from '../common/identity/user-domain';
import { toServerValue } from '../common/wire/wire-flags';
import { ErrorService } from '../errors/error-service';
import { quietly } from '../errors/quietly';
import { BrxToastService, type ToastKind, type ToastOptions } from '../feedback/brx-toast-service';
import { Candidate } from '../models/candidate';
import { Customer } from '../models/customer';
import { ActiveViews } from '../navigation/active-views';
import { BrxRouter } from '../navigation/brx-router';
import { NavigationManager } from '../navigation/navigation-manager';
import type { ScreenStack } from '../navigation/screen-stack';
import { getStoredPlatform } from '../platform/brx-platform-service';
import { AuthenticationService } from '../session/authentication-service';
import { AppTranslateService } from '../texts/app-translate-service';
import { succeed } from '../transport/refusal';
import { CandidateService } from '../user/candidate-service';
import type { CustomerProfileStatus } from '../user/customer-profile-status';
import { CustomerService } from '../user/customer-service';
import { ProfileExistsService } from '../user/profile-exists-service';
import { SharedCustomerProfileService } from '../user/shared-customer-profile-service';
import type { BasePage } from './base-page';
import { fuzzySearch } from './fuzzy-search';

interface Label {
  readonly id?: number;
  readonly label?: number;
}

interface NamedCandidate {
  readonly hascontractwithcust?: boolean;
  readonly type?: CandidateType | '';
  readonly firstname?: string;
  readonly callingname?: string | null;
  readonly lastname?: string;
}

/** What the controllers of all features share: texts, navigation, messages and the logged-in person. */
@Injectable()
export abstract class BaseController {
  readonly injector = inject(Injector);
  readonly brxApp = inject(BrxApp);
  readonly translateService = inject(AppTranslateService);
  readonly navigationManager = inject(NavigationManager);
  protected readonly brxRouter = inject(BrxRouter);
  protected readonly candidateService = inject(CandidateService);
  protected readonly customerService = inject(CustomerService);
  protected readonly errorService = inject(ErrorService);
  protected readonly analyticsService = inject(AnalyticsService);
  private readonly toastService = inject(BrxToastService);
  private readonly profileExistsService = inject(ProfileExistsService);
  private readonly customerProfileService = inject(SharedCustomerProfileService);

  /** An accessor, for controllers that work it out. */
  accessor isModal = false;
  selectedLabels: readonly Label[] = [];
  private readonly messageLine = signal('');

  get features(): Readonly<Record<string, boolean>> {
    return this.brxApp.features;
  }

  get navManager(): NavigationManager {
    return this.navigationManager;
  }

  get candidate(): Candidate {
    const { candidate } = this.brxApp;
    if (!candidate) throw new Error('Candidate not set. You should have passed the candidate exists guard.');
    return candidate;
  }
  set candidate(candidate: Candidate | undefined) {
    const isChanged = candidate && !Candidate.isSameVersion(candidate, this.brxApp.candidate);
    this.brxApp.customer = undefined;
    this.brxApp.candidate = candidate;
    if (isChanged) this.profileExistsService.markProfileUpdated(UserDomain.candidate);
  }

  get customer(): Customer {
    const { customer } = this.brxApp;
    if (!customer) throw new Error('Customer not set. You should have passed the customer exists guard.');
    return customer;
  }
  set customer(customer: Customer | undefined) {
    const isChanged = customer && !Customer.isSameVersion(customer, this.brxApp.customer);
    this.brxApp.candidate = undefined;
    this.brxApp.customer = customer;
    if (isChanged) this.profileExistsService.markProfileUpdated(UserDomain.customer);
  }

  _(key?: string): string {
    return this.translateService.translate(key ?? '-');
  }

  setTranslationLanguage(code: string): void {
    this.translateService.setTranslationLanguage(code);
  }

  navigate(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<boolean> {
    return this.brxRouter.navigateTo(commands, extras);
  }

  canGoBack(): boolean {
    return this.stack.canPop();
  }

  async goBack(): Promise<void> {
    await this.stack.pop();
  }

  /** Controllers often outlive their screens, so the screen on top tells where it stands. */
  private get stack(): ScreenStack {
    return ActiveViews.getActiveViews().at(-1)?.stack ?? this.brxRouter;
  }

  setRoot(commands: readonly unknown[], extras: NavigationExtras = {}): Promise<void> {
    return this.brxRouter.setRoot(commands, extras);
  }

  goRoot(): Promise<void> {
    return this.brxRouter.popToRoot();
  }

  get messageStr(): string {
    return this.messageLine();
  }

  message(): string {
    return this.messageLine();
  }

  setMessage(text: string): void {
    this.messageLine.set(text);
  }

  clearMessage(): void {
    this.messageLine.set('');
  }

  hasMessage(): boolean {
    return !!this.messageLine();
  }

  getErrorMessage(error: unknown): string {
    return this.errorService.getErrorMessage(error);
  }

  /** Shows the confirmation screen that belongs to what has just been done. */
  success(domain: UserDomain, screen: string, extras: NavigationExtras = {}): Promise<boolean> {
    return this.navigate([domain, 'success'], { ...extras, state: { ...extras.state, screen } });
  }

  showToast(text: string, translate = false, kind: ToastKind = 'success', options?: ToastOptions): Promise<void> {
    return this.toastService.showToast(translate ? this._(text) : text, kind, options);
  }

  showSaveToast(): void {
    void this.showToast('settings.datasaved', true, 'success', { duration: 1500 });
  }

  /** The end of a screen that has stored all it holds: it says so, and people are back. */
  saved(page: BasePage, text?: string): unknown {
    if (text) void this.showToast(text, true);
    else this.showSaveToast();
    return page.goBack();
  }

  /** Rejects when the person can't be loaded: nothing that needs them goes on then. */
  async getCandidate(): Promise<void> {
    this.candidate = new Candidate(succeed(await this.candidateService.getCandidate()).candidate);
    this.analyticsService.setTrackedUser(this.candidate.id);
    this.rememberAlert(StorageKey.interestedAlert, this.candidate.interestedalert);
    this.rememberAlert(StorageKey.paymentAlert, this.candidate.paymentalert);
  }

  /** Rejects when the person can't be loaded: nothing that needs them goes on then. */
  async getCustomer(): Promise<void> {
    const readProfile = (id: number) => quietly(this.customerProfileService.getCustomerProfileStatus(id));
    const id = this.injector.get(AuthenticationService).getUserId();
    const [answer, ownProfile] = await Promise.all([this.customerService.getCustomer(), readProfile(id)]);
    const customer = new Customer(succeed(answer).customer);
    this.customer = customer;
    this.analyticsService.setTrackedUser(customer.id);

    const profile = customer.id === id ? ownProfile : await readProfile(customer.id);
    // Nobody is locked out because this can't be read: what a customer may not do yet, the server refuses.
    if (!profile) customer.ready = customer.profilecomplete = true;
    else this.takeOverProfile(customer, profile);
    this.brxApp.customer = customer;
  }

  private takeOverProfile(customer: Customer, profile: CustomerProfileStatus): void {
    customer.setCustomerProfile(profile);
    const { interim, freelance } = profile;
    const parts = interim.hasIntention ? (freelance?.hasIntention ? [interim, freelance] : [interim]) : [freelance];
    customer.ready = parts.some((part) => part?.contractReady);
    customer.profilecomplete = parts.some((part) => part?.profileComplete);
  }

  private rememberAlert(key: StorageKey, flag = false): void {
    if (appStorage().getItem(key) === null) appStorage().setItem(key, toServerValue(flag));
  }

  getStatuteName(statute: CandidateStatute, forceFlex = false): string {
    switch (statute) {
      case CandidateStatute.Student:
      case CandidateStatute.StudentHoursNoMed:
        return this._('tk.student');
      case CandidateStatute.Flex:
      case CandidateStatute.FlexNoAgree:
        return this._(forceFlex || this.brxApp.customer?.canflex ? 'Planning.flex' : 'Planning.normal');
      case CandidateStatute.WorkStudent:
      case CandidateStatute.StudentNoHours:
      case CandidateStatute.StudentNoHoursNoMed:
        return this._('tk.workStudent');
      case CandidateStatute.Employee:
        return this._('JobManage.employee');
      default:
        return this._('Planning.normal');
    }
  }

  /** Customers read the whole last name only of people who work for them. */
  nameOf({ hascontractwithcust, type, firstname = '', callingname, lastname = '' }: NamedCandidate): string {
    const [isPayroll, isEmployee] = [type === CandidateType.Payroll, type === CandidateType.Employee];
    const names = [firstname, callingname ?? undefined, lastname] as const;
    return this.getCandidateDisplayName(!!hascontractwithcust, isPayroll, isEmployee, ...names);
  }

  getCandidateDisplayName(
    hasContract: boolean,
    isPayroll: boolean,
    isEmployee: boolean,
    firstName: string,
    callingName: string | undefined,
    lastName: string,
    explicitName?: string,
  ): string {
    if (explicitName) return explicitName;
    const first = (this.features['showcallingname'] && callingName) || firstName;
    return joinName(first, hasContract || isPayroll || isEmployee ? lastName : lastName && `${lastName.charAt(0)}.`);
  }

  shouldShowCandidate({ labels = [] }: { readonly labels?: readonly Label[] }): boolean {
    const chosen = this.selectedLabels.length
      ? this.selectedLabels
      : (this.brxApp.customer?.labels.filter(({ selected }) => selected) ?? []);
    const own = labels.map(({ id, label }) => id || label).filter((id) => typeof id === 'number');
    return !chosen.length || chosen.some(({ id }) => own.includes(id as number));
  }

  fuzzySearch<Entry>(text: string, entries: readonly Entry[], keyOf: (ctrl: this, entry: Entry) => string): Entry[] {
    return fuzzySearch(text, entries, (entry) => keyOf(this, entry));
  }

  trackScreen(screenName: string): void {
    if (isNative(getStoredPlatform())) this.analyticsService.setScreen({ screenName });
  }

  trackEvent(name: string, params?: Record<string, unknown>): void {
    this.analyticsService.logEvent({ name, params });
  }

  setAnalyticsUserProperties(): void {
    this.analyticsService.setAnalyticsUserProperties();
  }
}
