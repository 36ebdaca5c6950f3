import { inject, Injectable, Injector } from '@angular/core';
import type { ActivatedRouteSnapshot, Params } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import { AnalyticsService } from '#core/analytics/analytics-service';
import { BrxApp } from '#core/app-context/brx-app';
import { trustOwnSession } from '#core/common/app/app-storage';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxRouter } from '#core/navigation/brx-router';
import { LinkedAccount } from '#core/pages/linked-account';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { ElevatedLogin } from '#core/session/elevated-login';
import { forgetLinkSecrets, getLinkSecrets, hasLostCode } from '#core/session/link-secrets';
import { OAuthPrompt } from '#core/session/oauth-prompt';
import { isSessionOver } from '#core/transport/request-failure';
import { ProfileExistsService } from '#core/user/profile-exists-service';
import { StartService } from '#domain/start/start-service';
import { forgetRegistration, isRegistrationSaved } from '../registration/saved-registration';
import { CustomerLoginRedirectService } from './customer-login-redirect-service';
import { isFirstVisit, rememberVisit } from './first-visit';
import { HomeCountry } from './home-country';
import { SessionHandOver } from './session-hand-over';
import { WayInside } from './way-inside';

/**
 * What the session of a start is worth: it leads inside, there is none, or something stands in between. Then a
 * screen for it has opened already, or the app begins anew.
 */
type Session = 'inside' | 'none' | 'between' | 'turnedAway';

/** Decides where every start of the app leads. The login page opens only for people whom nothing else fits. */
@Injectable({ providedIn: 'root' })
export class LoginGuard {
  private readonly analyticsService = inject(AnalyticsService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly brxRouter = inject(BrxRouter);
  private readonly customerLoginRedirectService = inject(CustomerLoginRedirectService);
  private readonly elevatedLogin = inject(ElevatedLogin);
  private readonly handOver = inject(SessionHandOver);
  private readonly homeCountry = inject(HomeCountry);
  private readonly injector = inject(Injector);
  private readonly linkedAccount = inject(LinkedAccount);
  private readonly platform = inject(BrxPlatformService);
  private readonly profileExistsService = inject(ProfileExistsService);
  private readonly startService = inject(StartService);
  private readonly wayInside = inject(WayInside);

  async canActivate(route: ActivatedRouteSnapshot): Promise<boolean> {
    try {
      const opensLogin = await this.check(route);
      forgetLinkSecrets();
      return opensLogin;
    } catch (error) {
      // The refused request leads to the login page by itself.
      if (isSessionOver(error)) return false;
      throw error;
    }
  }

  async check({ queryParams }: ActivatedRouteSnapshot): Promise<boolean> {
    const session = this.platform.isRavola()
      ? 'inside'
      : await this.doInAppAuth({ ...queryParams, ...getLinkSecrets() });
    if (session === 'between') return false;
    const opensLogin = session === 'turnedAway' || (await this.lead(session === 'inside'));
    // Links wait for this. They must not pass over a check that has failed or is still open.
    this.brxApp.loginGuardChecked$$.next();
    return opensLogin;
  }

  private async lead(isInside: boolean): Promise<boolean> {
    if (!isInside && !this.platform.isRestricted() && isFirstVisit()) {
      rememberVisit();
      await this.brxRouter.setRoot([GeneralRoutes.onboardingcountrylanguage]);
      return false;
    }
    const home = this.getHome();
    if (!home) return !(await this.resumeRegistration());
    forgetRegistration();
    await this.wayInside.open(home);
    return true;
  }

  /** A registration that was under way when the app was closed goes on. */
  private async resumeRegistration(): Promise<boolean> {
    if (this.brxRouter.getNavigationStack().length || !isRegistrationSaved()) return false;
    const { RegisterController } = await import('../registration/register-controller');
    return this.injector.get(RegisterController).resume();
  }

  /** Finishes a login at the identity provider, takes over a session of the back office, or goes on with the stored one. */
  private async doInAppAuth(params: Params): Promise<Session> {
    const { code, state } = params as Record<string, string | undefined>;
    const domain = this.authenticationService.getDomain();
    if (code && domain && this.authenticationService.getOAuthConfig(domain)) {
      if (state) {
        // This page is the popup of another window, which waits for the code.
        this.elevatedLogin.handOverCode(code, state);
        return 'inside';
      }
      // Anybody can send such a link: a code that this app hasn't asked for changes nothing.
      if (await this.authenticationService.setCode(code, domain)) return this.enterAfterLogin(domain, code);
    }

    const taken = this.handOver.take(params);
    if (taken !== 'none') return this.enterWithHandOver(taken === 'ready');

    const header = await this.authenticationService.getAuthenticationHeader();
    if (!header && domain && hasLostCode()) {
      // A code serves once, but the provider still knows who has just signed in.
      await this.authenticationService.login(undefined, OAuthPrompt.Default);
      return 'between';
    }
    if (!header?.startsWith('Bearer') || !domain) return 'none';
    // Without an id the server is asked again: the last request failed, or the account was not finished.
    if (domain === UserDomain.customer)
      return this.authenticationService.getUserId() > 0 ? 'none' : this.enterAfterLogin(domain);
    return this.enterAsCandidate();
  }

  private async enterAfterLogin(domain: UserDomain, code = ''): Promise<Session> {
    if (domain === UserDomain.candidate) return this.enterAsCandidate();
    const session = await this.enterAsCustomer();
    if (session === 'none') {
      await this.handleRegistrationForNewAuth0User(this.authenticationService.getTokenSync() ?? '');
      return 'between';
    }
    if (session !== 'inside') return session;
    const { success } = await this.customerLoginRedirectService.handleCustomer0AuthLogin(code);
    return success ? 'inside' : 'none';
  }

  /** With the session that a link has brought. One that leads nowhere ends, in this tab alone. */
  private async enterWithHandOver(isKnown: boolean): Promise<Session> {
    const session = isKnown ? 'inside' : await this.findOwner();
    if (session === 'inside') return (await this.linkedAccount.confirm()) ? session : 'between';
    trustOwnSession();
    return session === 'none' ? this.beginAnew() : session;
  }

  /** The link doesn't say whose session it is, so the server is asked. */
  private findOwner(): Promise<Session> {
    const isCandidate = this.authenticationService.getDomain() === UserDomain.candidate;
    return isCandidate ? this.enterAsCandidate() : this.enterAsCustomer();
  }

  private async enterAsCustomer(): Promise<Session> {
    const answer = await this.startService.loginViaHttpHeaders();
    if (answer.status !== 'OK') return 'none';
    const { country, language, domain } = answer.user;
    if (!this.brxApp.serves(country)) {
      this.homeCountry.turnAway();
      return 'turnedAway';
    }
    this.analyticsService.setAnalyticsUserProperties();
    this.brxApp.setCurrentLanguage(language);
    this.profileExistsService.resetExistsGuardsValues(domain);
    return 'inside';
  }

  private async enterAsCandidate(): Promise<Session> {
    const [identity, { CandidateOAuthLoginService }] = await Promise.all([
      firstValueFrom(this.startService.verifyAuthIdentityCandidate()),
      import('./candidate-oauth-login-service'),
    ]);
    const { type } = await this.injector.get(CandidateOAuthLoginService).afterCandidateOAuthLogin(identity);
    if (type === 'loggedIn') return 'inside';
    return type === 'navigationHandled' ? 'between' : this.beginAnew();
  }

  private beginAnew(): Session {
    this.brxApp.logOff();
    // In a corner that a host page has opened, the same page goes on.
    return this.platform.isRestricted() ? 'none' : 'between';
  }

  private async handleRegistrationForNewAuth0User(token: string): Promise<void> {
    const { RegisterController } = await import('../registration/register-controller');
    const domain = this.authenticationService.getDomain();
    await this.injector.get(RegisterController).startRegistrationForExistingAuth0Account(domain, token);
  }

  private getHome(): string | undefined {
    const role = this.authenticationService.userState;
    if (role === UserDomain.candidate) return CandidateRoutes.home;
    if (role !== UserDomain.customer && !this.authenticationService.getRavolaOneTimeToken()) return undefined;
    if (this.platform.isOnlySettings()) return CustomerRoutes.accountmain;
    if (this.platform.isOnlySubFunctionSettings()) return CustomerRoutes.createsfx;
    return this.platform.isOnlyMissingInformation() ? CustomerRoutes.missingInformation : CustomerRoutes.home;
  }
}
