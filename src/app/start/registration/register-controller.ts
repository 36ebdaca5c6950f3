import { inject, Injectable, signal } from '@angular/core';
import type { ApiKnownInfo } from '#api/core/models/accounts';
import { Country } from '#core/common/places/country';
import { supportedLanguages } from '#core/common/places/languages';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { escapeMarkup } from '#core/errors/escape-markup';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BaseController } from '#core/pages/base-controller';
import { FeatureService } from '#core/transport/feature-service';
import { isLanguageCode } from '#core/texts/language';
import { LaterTexts } from '#core/texts/later-texts';
import { succeed } from '#core/transport/refusal';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import type { StartLoginResult } from '#domain/start/start-answers';
import { AppTrackingTransparencyService } from '../dialogues/app-tracking-transparency-service';
import { type FieldRefusal, RegistrationChecks } from './checks/registration-checks';
import { SmsCodes } from './checks/sms-codes';
import { ExistingAccount } from './existing-account';
import type { NewAccount } from './new-account';
import {
  claimRegistration,
  forgetRegistration,
  goOnAfter,
  isClaimed,
  isCodeOnItsWay,
  keepBankUser,
  readRegistration,
  rememberCode,
  saveRegistration,
  type SavedRegistration,
} from './saved-registration';
import type { RegisterItem } from './services/register-item';
import type { RegistrationService } from './services/registration-service';
import { isSkipped, RegistrationStepKind, type RegistrationStep } from './steps/registration-step';
import { selectSteps } from './steps/select-steps';

export interface SupportedLanguageItem {
  /** Such as "nl_BE". */
  readonly fullLanguage: string;
  readonly language: string;
  readonly country: string;
  readonly icon: string;
}

/** Leads a newcomer from the first question to an account. It keeps the answers while the app runs. */
@Injectable({ providedIn: 'root' })
export class RegisterController extends BaseController {
  private readonly account = inject(ExistingAccount);
  private readonly alertService = inject(BrxAlertService);
  private readonly appTrackingTransparencyService = inject(AppTrackingTransparencyService);
  private readonly checks = inject(RegistrationChecks);
  private readonly featureService = inject(FeatureService);
  private readonly laterTexts = inject(LaterTexts);
  private readonly masterDataController = inject(MasterDataController);
  private readonly smsCodes = inject(SmsCodes);

  private readonly chosenType = signal<RegistrationType | null>(null);
  private readonly chosenCountry = signal('');

  steps: readonly RegistrationStep[] = [];
  /** The step on screen. */
  currentStep = 0;
  registerItem: RegisterItem = {};
  /** Where it went on after a start of the app. This step offers the login: people may have an account by now. */
  resumedStep?: number;
  /** The server's record of this registration. */
  registerStepsServerId = 0;

  /** The person has chosen country, language and role already. */
  userDidOnboarding = false;
  /** A company that the partner bank has sent. */
  ravolaUserInfo?: StartLoginResult['user'];

  get type(): RegistrationType | null {
    return this.chosenType();
  }
  set type(type: RegistrationType | null) {
    this.chosenType.set(type);
  }

  /** In lower case; empty while none is chosen. */
  get country(): string {
    return this.chosenCountry();
  }
  set country(country: string) {
    this.chosenCountry.set(country);
  }

  async openRegisterScreen(): Promise<void> {
    this.account.forget();
    if (await this.resume()) return;
    await this.navManager.general.goTo(GeneralRoutes.registerdomainselect);
  }

  async openCountrySelect(): Promise<void> {
    await this.navManager.general.goTo(GeneralRoutes.registercountryselect);
  }

  startRegistrationForExistingAuth0Account(domain: UserDomain | undefined, token: string): Promise<void> {
    this.type = domain === UserDomain.candidate ? RegistrationType.Candidate : RegistrationType.Customer;
    this.account.oauthToken = token;
    return this.goOnWithAccount();
  }

  startRegistrationForExistingCandidateUnitrail(knownInfo: ApiKnownInfo): Promise<void> {
    this.type = RegistrationType.Candidate;
    this.account.knownInfoUnitrailCandidate = knownInfo;
    return this.goOnWithAccount();
  }

  private async goOnWithAccount(): Promise<void> {
    if (!(await this.resume())) await this.openCountrySelect();
  }

  startRavolaRegistrationFlow(user: StartLoginResult['user']): Promise<void> {
    this.type = RegistrationType.Ravola;
    this.country = Country.Belgium;
    this.ravolaUserInfo = user;
    keepBankUser(user);
    return this.goStartRegistration();
  }

  async goStartRegistration(): Promise<void> {
    this.clearMessage();
    const saved = this.canBeSaved() ? readRegistration(this.account.owner) : undefined;
    // Somebody who only went back to the first questions keeps the answers.
    if (saved?.type === this.type && saved?.country === this.country && (await this.resume())) return;

    const { id } = succeed(await (await this.getService()).startRegistration(this.type!, this.getCountry()));
    forgetRegistration();
    this.registerStepsServerId = id;
    if (this.type === RegistrationType.Customer) void this.masterDataController.getCietypes(true);
    this.registerItem = this.account.getKnownAnswers();
    this.steps = await this.findSteps();
    await this.openStep(0);
  }

  private async findSteps(): Promise<readonly RegistrationStep[]> {
    return selectSteps(await this.getStepList(), {
      asksTracking: await this.appTrackingTransparencyService.shouldAskPermission(),
      asksInviteCode: this.type !== RegistrationType.Customer || !!this.features['b2b'],
      hasSignedIn: !!this.account.oauthToken,
      knownInfo: this.account.knownInfoUnitrailCandidate,
    });
  }

  /** Goes on where the device was left. False when there is nothing to go on with. */
  async resume(): Promise<boolean> {
    const saved = readRegistration(this.account.owner);
    if (!saved) return false;
    if (!isClaimed(saved) && !(await this.isOwn(saved))) {
      forgetRegistration();
      return false;
    }
    const { answered, type, country, registerStepsServerId } = saved;
    const registerItem = { ...saved.registerItem, ...this.account.getKnownAnswers() };
    Object.assign(this, { type, country, registerStepsServerId, registerItem });
    this.returnToCountry();
    // A fresh start knows no flags yet, and they decide on questions.
    await this.featureService.checkLatestVersion(1);
    this.brxApp.inviteCode ||= saved.invitation ?? '';
    const { steps, currentStep } = Object.assign(this, goOnAfter(answered, await this.findSteps()));
    this.resumedStep = currentStep;
    const passed = steps.slice(0, currentStep).flatMap((step, index) => {
      return isSkipped(step, registerItem) ? [] : [this.getRoute(index)];
    });
    const way = this.account.isThere ? [] : [GeneralRoutes.login, GeneralRoutes.registerdomainselect];
    await this.brxRouter.setRootAbove(
      [...way, GeneralRoutes.registercountryselect, ...passed],
      this.getRoute(currentStep),
    );
    if (asksForCode(steps[currentStep]) && !isCodeOnItsWay(saved)) void this.sendSmsCode();
    return true;
  }

  /** The language says to which country requests go, and the login page offers those of other countries. */
  private returnToCountry(): void {
    const country = this.getCountry();
    if (this.brxApp.getCurrentCountry() === country) return;
    const code = `${this.brxApp.getLanguageWithoutCountry()}_${country}`;
    this.brxApp.setFeatureVersion('0');
    this.setTranslationLanguage(isLanguageCode(code) ? code : `${supportedLanguages[country][0]}_${country}`);
  }

  /** Asks before it shows any answer: somebody else may use the device by now. */
  private async isOwn({ registerItem: { firstname: name } }: SavedRegistration): Promise<boolean> {
    await this.laterTexts.ready();
    const question = {
      message: name ? 'register.unfinished.name' : 'register.unfinished',
      params: { name: escapeMarkup(name ?? '') },
      no: 'register.unfinished.no',
      yes: 'register.unfinished.yes',
    };
    const { value } = await this.alertService.ask(question, { backdropDismiss: false });
    if (value === 'OK') claimRegistration();
    return value === 'OK';
  }

  /** What the server has against the answers of the step on screen. */
  findRefusal(): Promise<FieldRefusal | undefined> {
    const { account, registerItem, type } = this;
    return this.checks.findRefusal(
      this.steps[this.currentStep],
      type,
      registerItem,
      account.knownInfoUnitrailCandidate,
    );
  }

  /** Shows the next question, or makes the account after the last. */
  async goNextStep(): Promise<void> {
    const next = this.getNextStep();
    if (!this.steps[next]) return this.goRegister();
    const saved = this.saveProgress(next);
    if (asksForCode(this.steps[next])) void saved.then(() => this.sendSmsCode(next));
    await this.openStep(next);
  }

  /** A question that is passed over keeps no answer from an earlier visit. */
  private getNextStep(): number {
    const next = this.currentStep + 1;
    const step = this.steps.at(next);
    if (!step || !isSkipped(step, this.registerItem)) return next;
    this.forget(step.inputs.flatMap(({ field = [] }) => field));
    return next + 1;
  }

  private forget(fields: readonly string[]): void {
    const kept = Object.entries(this.registerItem).filter(([field]) => !fields.includes(field));
    this.registerItem = Object.fromEntries(kept);
  }

  /** Another number needs another code. */
  forgetVerification(): void {
    if (!this.account.knownInfoUnitrailCandidate?.phone?.phoneVerificationCode)
      this.forget(['phoneok', 'verificationcode', 'candidatesmscodeok', 'phoneverificationcode']);
  }

  private canBeSaved(): boolean {
    return this.type !== RegistrationType.Ravola && (!this.account.isThere || !!this.account.owner);
  }

  private async saveProgress(next: number): Promise<void> {
    const { country, registerItem, registerStepsServerId } = this;
    const { owner } = this.account;
    const type = this.type!;
    const answered = this.steps.slice(0, next).map(({ title }) => title);
    const { inviteCode: invitation } = this.brxApp;
    const registration = { type, owner, country, answered, registerItem, registerStepsServerId, invitation };
    if (this.canBeSaved()) saveRegistration(registration);
    const service = await this.getService();
    await service.updateRegisterSteps(registerStepsServerId, country.toLowerCase(), type, registerItem);
  }

  /** Sends the code that a step asks for. */
  async sendSmsCode(step = this.currentStep): Promise<boolean> {
    const { phone } = this.registerItem;
    // Before the answer: after a reload meanwhile the code is on its way all the same.
    rememberCode(Date.now());
    const isSent = await (this.steps[step].type === RegistrationStepKind.phoneVerify
      ? this.smsCodes.sendCandidateSmsCode(phone)
      : this.smsCodes.sendSmsCode(this.registerStepsServerId, phone));
    if (!isSent) rememberCode();
    return isSent;
  }

  /** Checks the code that the person has typed. Gives what is wrong with it. */
  findCodeFault(code: string): Promise<string | undefined> {
    const { phone } = this.registerItem;
    return this.steps[this.currentStep].type === RegistrationStepKind.phoneVerify
      ? this.smsCodes.findCandidateCodeFault(code, phone)
      : this.smsCodes.findCodeFault(this.registerStepsServerId, code, phone);
  }

  private async goRegister(): Promise<void> {
    const problem = this.checkRegisterItem();
    if (problem) return this.alertService.alertOk(problem);

    const country = this.getCountry();
    const known = this.account.knownInfoUnitrailCandidate;
    const item: RegisterItem = { ...this.registerItem, terms: true, country, identityId: known?.identityId };
    const newAccount = await this.getNewAccount();
    if (this.type === RegistrationType.Candidate) {
      if (!(await newAccount.registerCandidate(country, item, !!known))) return;
    } else {
      const id = this.registerStepsServerId;
      const refusal = await (this.type === RegistrationType.Ravola
        ? newAccount.registerRavolaUser(id, item, this.ravolaUserInfo?.accessToken ?? '')
        : newAccount.registerCustomer(country, id, item));
      if (refusal) return this.setMessage(refusal);
    }
    forgetRegistration();
    this.type = null;
    this.steps = [];
    // Links wait until it is known who is here. After this no login follows for people who had signed in before.
    this.brxApp.loginGuardChecked$$.next();
  }

  /** Belgium has no account without a phone. */
  private checkRegisterItem(): string | undefined {
    if (this.getCountry() !== Country.Belgium) return undefined;
    const { phonenumber, countryphone } = this.registerItem.phone ?? {};
    if (!phonenumber) return 'no phonenumber';
    return countryphone ? undefined : 'no countryphone';
  }

  goToLogin(): Promise<void> {
    forgetRegistration();
    return this.setRoot([GeneralRoutes.login]);
  }

  getTranslationLanguages(): Promise<string[]> {
    return this.masterDataController.getTranslationLanguages(true);
  }

  getBrellixCountries(): Promise<string[]> {
    return this.masterDataController.getBRELLIXCountries(true);
  }

  /** The languages of the chosen country. */
  getSupportedLanguageItems(codes: readonly string[]): SupportedLanguageItem[] {
    return codes
      .map((fullLanguage) => [fullLanguage, ...fullLanguage.split('_')])
      .filter(([, , country = '']) => country.toLowerCase() === this.country)
      .map(([fullLanguage, language, country]) => ({
        fullLanguage,
        language,
        country,
        icon: `flag-${country.toLowerCase()}`,
      }));
  }

  /** The chosen country as the rest of the app writes it. */
  getCountry(): Country {
    const code = this.country.toUpperCase();
    return Object.values(Country).find((country) => country === code) ?? Country.Belgium;
  }

  /** The first screen of a new device waits for this class, so the questions of all countries come after it. */
  private async getNewAccount(): Promise<NewAccount> {
    const { NewAccount } = await import('./new-account');
    return this.injector.get(NewAccount);
  }

  private async getService(): Promise<RegistrationService> {
    return (await this.getNewAccount()).getService(this.getCountry());
  }

  private async getStepList(): Promise<readonly RegistrationStep[]> {
    const service = await this.getService();
    if (this.type === RegistrationType.Ravola) return service.getRavolaRegistrationSteps();
    const isCandidate = this.type === RegistrationType.Candidate;
    return service.getRegistrationSteps(isCandidate ? UserDomain.candidate : UserDomain.customer);
  }

  private async openStep(step: number): Promise<void> {
    await this.navigate([this.getRoute(step)]);
  }

  private getRoute(step: number): string {
    const page = this.type === RegistrationType.Ravola ? 'registerravolastep' : 'registerstep';
    return step ? `${page}/${step}` : page;
  }
}

const asksForCode = ({ inputs }: RegistrationStep): boolean =>
  inputs.some(({ type }) => type === 'code' || type === 'phone-verify-code');
