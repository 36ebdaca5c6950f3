import { inject, Injectable, Injector } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiRegisteredCandidate } from '#api/core/models/registration';
import { BrxApp } from '#core/app-context/brx-app';
import type { Country } from '#core/common/places/country';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { RegistrationType } from '#core/common/app/navigation-kinds';
import { UserDomain } from '#core/common/identity/user-domain';
import { isNonEmptyString } from '#core/common/values/values';
import { ErrorService } from '#core/errors/error-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { AuthenticationService } from '#core/session/authentication-service';
import { Once } from '#core/transport/once';
import { done, Refusal, type ServerError } from '#core/transport/refusal';
import type { RpcRefusal } from '#core/transport/rpc-answer';
import { StartService } from '#domain/start/start-service';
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
  private readonly navigationManager = inject(NavigationManager);
  private readonly errorService = inject(ErrorService);
  private readonly injector = inject(Injector);
  private readonly once = inject(Once);
  private readonly startService = inject(StartService);

  getService(country: Country): RegistrationService {
    return getRegistrationService(country, this.injector);
  }

  /** False when the server refuses; the candidate has read why. */
  async registerCandidate(country: Country, item: RegisterItem, isKnown: boolean): Promise<boolean> {
    const service = this.getService(country);
    let candidate: ApiRegisteredCandidate;
    try {
      candidate = await this.once.change(
        () => service.registerCandidate(item, RegistrationType.Candidate),
        () => this.findCandidate(item, isKnown),
      );
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      await this.alertService.alertOk(this.getReason(error));
      return false;
    }
    this.brxApp.setDomain(UserDomain.candidate);
    if (isKnown) {
      this.authenticationService.setUserId(candidate.candidateId);
      await this.authenticationService.refreshToken();
    } else this.authenticationService.setConfig(UserDomain.candidate);
    await this.navigationManager.candidate.goToCandidateWelcome(isKnown ? undefined : { auth0Email: item.email });
    return true;
  }

  /** After a lost answer. The e-mail address was free before: once it is in use, the account has been made. */
  private async findCandidate({ email = '' }: RegisterItem, isKnown: boolean): Promise<ApiRegisteredCandidate | false> {
    if (isKnown) {
      const { userInfo } = await firstValueFrom(this.startService.verifyAuthIdentityCandidate());
      return !!userInfo && { candidateId: userInfo.id };
    }
    const { isInUse } = await firstValueFrom(this.startService.checkEmailUnsedInUnitrailCandidate(email));
    return isInUse && { candidateId: unknownId };
  }

  /** Gives the server's reason when it refuses. */
  async registerCustomer(country: Country, id: number, item: RegisterItem): Promise<string | undefined> {
    const hasLogin = this.authenticationService.isUserLoggedInWithOAuth();
    const answer = await this.once.change(
      () => this.getService(country).registerOldCustomer(id, item),
      async () => {
        if (hasLogin) return this.findCustomer();
        const check$ = this.startService.checkEmailUnsedInUnitrailCustomer(item.email ?? '');
        return (await firstValueFrom(check$)).isInUse && { ...done, id: unknownId };
      },
    );
    if (answer.status !== 'OK') return this.getRefusal(answer);
    this.becomeCustomer(answer.id);
    if (hasLogin) await this.brxRouter.setRoot([CustomerRoutes.welcome]);
    else {
      this.authenticationService.setConfig(UserDomain.customer);
      // For people who close the provider's page: the questions of the registration must not wait below it.
      await this.brxRouter.setRoot([GeneralRoutes.login]);
      await this.authenticationService.login(item.email);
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
