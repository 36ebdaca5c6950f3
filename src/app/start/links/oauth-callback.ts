import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { isSupportedFullLanguage } from '#core/common/places/languages';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { InAppBrowser } from '#core/navigation/in-app-browser';
import { AuthenticationService } from '#core/session/authentication-service';
import { ProfileExistsService } from '#core/user/profile-exists-service';
import { StartService } from '#domain/start/start-service';
import { CandidateOAuthLoginService } from '../login/candidate-oauth-login-service';
import { HomeCountry } from '../login/home-country';
import { WayInside } from '../login/way-inside';
import { RegisterController } from '../registration/register-controller';

/** Finishes a login on a phone: the identity provider comes back to the app with a link. */
@Injectable({ providedIn: 'root' })
export class OAuthCallback {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly candidateOAuthLoginService = inject(CandidateOAuthLoginService);
  private readonly homeCountry = inject(HomeCountry);
  private readonly inAppBrowser = inject(InAppBrowser);
  private readonly profileExistsService = inject(ProfileExistsService);
  private readonly registerCtrl = inject(RegisterController);
  private readonly startService = inject(StartService);
  private readonly wayInside = inject(WayInside);
  /** A code serves once, but "Try again" after a later failure brings it a second time. */
  private servedCode?: string;

  async handleOAuthCallback(url: string): Promise<void> {
    const { code, state } = readAnswer(url);
    if (!code) return log('no code was present in the url');

    const isAccepted = code === this.servedCode || (await this.exchange(code, state));
    if (isAccepted) this.servedCode = code;
    // Anybody can send such a link: a code that this app hasn't asked for changes nothing.
    const token = isAccepted && (await this.authenticationService.getTokenAsync());
    if (!token) return log('code was not valid');
    log('code was set, elevated permissions:', state !== undefined);

    if (state !== undefined && this.authenticationService.getUserId() > 0) return;
    if (this.authenticationService.getDomain() === UserDomain.candidate) await this.enterAsCandidate();
    else await this.enterAsCustomer(token);
  }

  afterLoginTasks(domain: UserDomain, language?: string): void {
    this.registerCtrl.setAnalyticsUserProperties();
    this.registerCtrl.userDidOnboarding = false;
    if (isSupportedFullLanguage(language)) this.registerCtrl.setTranslationLanguage(language);
    this.brxApp.setFeatureVersion('0');
    const home = { candidate: CandidateRoutes.home, customer: CustomerRoutes.home }[domain];
    if (home) void this.wayInside.open(home);
  }

  private async exchange(code: string, state?: string): Promise<boolean> {
    try {
      return state === undefined
        ? await this.authenticationService.setCode(code)
        : await this.authenticationService.setElevatedCode(code, state);
    } finally {
      // It would hide what went wrong.
      await quietly(this.inAppBrowser.close());
    }
  }

  private async enterAsCandidate(): Promise<void> {
    const identity = await firstValueFrom(this.startService.verifyAuthIdentityCandidate());
    const { type } = await this.candidateOAuthLoginService.afterCandidateOAuthLogin(identity);
    if (type === 'loggedIn') this.afterLoginTasks(UserDomain.candidate);
    else if (type === 'logout') this.brxApp.logOff();
  }

  private async enterAsCustomer(token: string): Promise<void> {
    const { status, user } = await this.startService.loginViaHttpHeaders();
    if (status === 'NOK') {
      log('BX user not found for oAuth, starting shortened register flow');
      const domain = this.authenticationService.getDomain();
      return this.registerCtrl.startRegistrationForExistingAuth0Account(domain, token);
    }
    if (!user) return;
    if (!this.brxApp.serves(user.country)) return this.homeCountry.turnAway();
    this.afterLoginTasks(user.domain, user.language);
    this.profileExistsService.resetExistsGuardsValues(user.domain);
  }
}

/** Some browsers put a "#" behind the answer. */
function readAnswer(url: string): { readonly code?: string; readonly state?: string } {
  return Object.fromEntries(new URLSearchParams(url.split('?')[1]?.replace(/#.*$/, '')));
}

function log(...words: unknown[]): void {
  console.log('\u{1F512}', ...words);
}
