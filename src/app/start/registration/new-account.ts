import { inject, Injectable, Injector } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiRegisteredCandidate } from '#api/core/models/registration';
import { BrxApp } from '#core/app-context/brx-app';
import type { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { isNonEmptyString } from '#core/common/values/values';
import { ErrorService } from '#core/errors/error-service';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AuthenticationService } from '#core/session/authentication-service';
import { Once } from '#core/transport/once';
import { done, Refusal, type ServerError } from '#core/transport/refusal';
import type { RpcRefusal } from '#core/transport/rpc-answer';
import { StartService } from '#domain/start/start-service';
import { RegistrationChecks } from './checks/registration-checks';
import { forgetBankUser } from './saved-registration';
import { getRegistrationService } from './services/get-registration-service';
import { getCommercialName, type RegistrationService } from './services/registration-service';
import type { RegisterItem } from './services/register-item';

type ErrorAtField = ServerError & { readonly meta?: { readonly path?: string } };

/** The login that follows brings the real one. */
const unknownId = -1;

/** Makes an account out of all answers, and leads its owner to where it begins. */
@Injectable({ providedIn: 'root' })
export class NewAccount {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly checks = inject(RegistrationChecks);
  private readonly navigationManager = inject(NavigationManager);
  private readonly errorService = inject(ErrorService);
  private readonly injector = inject(Injector);
  private readonly once = inject(Once);
  private readonly startService = inject(StartService);

  /** The e-mail address of an account that was sent without an answer. */
  private unanswered?: string;

  constructor() {
    // The line may break right after the account was made: where that leads has to be there by then.
    void quietly(import('../welcome/welcome-candidate-page'));
    void quietly(import('../welcome/welcome-customer-page'));
  }

  getService(country: Country): RegistrationService {
    return getRegistrationService(country, this.injector);
  }

  /** False when the server refuses; the candidate has read why. */
  async registerCandidate(country: Country, item: RegisterItem, isKnown: boolean): Promise<boolean> {
    const service = this.getService(country);
    const { email = '' } = item;
    const send = () => service.registerCandidate(item, RegistrationType.Candidate);
    let candidate: ApiRegisteredCandidate | undefined;
    try {
      candidate = isKnown
        ? await this.once.change(['candidate'], send, () => this.findCandidate())
        : await this.makeFor(email, this.startService.checkEmailUnsedInUnitrailCandidate(email), send, {
            candidateId: unknownId,
          });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      await this.alertService.alertOk(this.getReason(error));
      return false;
    }
    if (!candidate) {
      await this.checks.offerLogin('email', 'tk.emailinuse.pleaselogin');
      return false;
    }
    this.brxApp.setDomain(UserDomain.candidate);
    if (isKnown) {
      this.authenticationService.setUserId(candidate.candidateId);
      // Without a new token the account is made all the same.
      await quietly(this.authenticationService.refreshToken());
    } else this.authenticationService.setConfig(UserDomain.candidate);
    await this.navigationManager.candidate.goToCandidateWelcome(isKnown ? undefined : { auth0Email: item.email });
    return true;
  }

  private async findCandidate(): Promise<ApiRegisteredCandidate | false> {
    const { userInfo } = await firstValueFrom(this.startService.verifyAuthIdentityCandidate());
    return !!userInfo && { candidateId: userInfo.id };
  }

  /**
   * Makes the account of an e-mail address. It has to be free just before: only then can an address in use after a lost
   * answer be our doing. Gives nothing if the address has an account already.
   */
  private async makeFor<Answer, Made>(
    email: string,
    check$: Observable<{ readonly isInUse: boolean }>,
    send: () => Promise<Answer> | Observable<Answer>,
    made: Made,
  ): Promise<Answer | Made | undefined> {
    const isInUse = async () => (await firstValueFrom(check$)).isInUse;
    if (this.unanswered !== email && (await isInUse())) return undefined;
    this.unanswered = undefined;
    try {
      return await this.once.change(['account', email], send, async () => (await isInUse()) && made);
    } catch (error) {
      if (!(error instanceof Refusal)) this.unanswered = email;
      throw error;
    }
  }

  /** Gives the server's reason when it refuses. */
  async registerCustomer(country: Country, id: number, item: RegisterItem): Promise<string | undefined> {
    const hasLogin = this.authenticationService.isUserLoggedInWithOAuth();
    const { email = '' } = item;
    const send = () => this.getService(country).registerOldCustomer(id, item);
    const answer = hasLogin
      ? await this.once.change(['customer'], send, () => this.findCustomer())
      : await this.makeFor(email, this.startService.checkEmailUnsedInUnitrailCustomer(email), send, {
          ...done,
          id: unknownId,
        });
    if (!answer) return (await this.checks.offerLogin('email', 'tk.emailinuse.pleaselogin')).text;
    if (answer.status !== 'OK') return this.getRefusal(answer);
    this.becomeCustomer(answer.id);
    if (hasLogin) await this.brxRouter.setRoot([CustomerRoutes.welcome]);
    else {
      this.authenticationService.setConfig(UserDomain.customer);
      // For people who close the provider's page: the questions of the registration must not wait below it.
      await this.brxRouter.setRoot([GeneralRoutes.login]);
      // Without that page the account is made all the same.
      await quietly(this.authenticationService.login(item.email));
    }
    return undefined;
  }

  /** Whose session it is: nobody's before there is an account. */
  private async findCustomer() {
    const answer = await this.startService.loginViaHttpHeaders();
    return answer.status === 'OK' && { ...done, id: answer.user.id, accessToken: '' };
  }

  /** The partner bank has vouched for this customer, with a token that serves until the account has its own. */
  async registerRavolaUser(id: number, item: RegisterItem, bankToken: string): Promise<string | undefined> {
    const { ciename, phone: { phonenumber: phone, countryphone } = {} } = item;
    this.authenticationService.setUserAccessToken(bankToken);
    const commercialname = getCommercialName(item);
    const company = { id, registrationId: id, commercialname, ciename, phone, countryphone };
    const answer = await this.once.change(
      ['customer of the bank'],
      () => this.startService.registerRavolaUser(company),
      () => this.findCustomer(),
    );
    if (answer.status !== 'OK') return this.getRefusal(answer);
    this.becomeCustomer(answer.id);
    this.authenticationService.clearRavolaOneTimeToken();
    forgetBankUser();
    if (isNonEmptyString(answer.accessToken)) this.authenticationService.setUserAccessToken(answer.accessToken);
    await this.brxRouter.setRoot([CustomerRoutes.home]);
    return undefined;
  }

  private becomeCustomer(id: number): void {
    this.brxApp.setDomain(UserDomain.customer);
    this.authenticationService.setUserId(id);
  }

  private getRefusal({ message }: RpcRefusal): string {
    return this.errorService.getErrorMessage({ message });
  }

  private getReason({ errors }: Refusal): string {
    const isAboutAddress = (errors as readonly ErrorAtField[])[0]?.meta?.path?.includes('address');
    return this.errorService.getErrorMessage(isAboutAddress ? { message: 'tk.registration.location.error' } : errors);
  }
}
