import { inject, Injectable, Injector } from '@angular/core';
import type { ActivatedRouteSnapshot, Params } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import { AnalyticsService } from '../../core/analytics/analytics-service';
import { BrxApp } from '../../core/app-context/brx-app';
import { CandidateRoutes } from '../../core/common/candidate-routes';
import { Country } from '../../core/common/country';
import { CustomerRoutes } from '../../core/common/customer-routes';
import { GeneralRoutes } from '../../core/common/general-routes';
import { UserDomain } from '../../core/common/user-domain';
import { BrxRouter } from '../../core/navigation/brx-router';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { AuthenticationService } from '../../core/session/authentication-service';
import { ElevatedLogin } from '../../core/session/elevated-login';
import { isSessionOver } from '../../core/transport/request-failure';
import { ProfileExistsService } from '../../core/user/profile-exists-service';
import { StartService } from '../../domain/start/start-service';
import { forgetRegistration, isRegistrationSaved } from '../registration/saved-registration';
import type { CompletedLogin } from './candidate-oauth-login-service';
import { CustomerLoginRedirectService } from './customer-login-redirect-service';
import { isFirstVisit, rememberVisit } from './first-visit';
import { SessionHandOver } from './session-hand-over';

interface AuthOutcome {
  readonly type: 'auth0' | 'boHijack' | 'logout' | 'navigationHandled';
  readonly isSuccess: boolean;
  /** Of somebody who has signed in and has no account here yet. */
  readonly auth0Token?: string | null;
}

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
  private readonly injector = inject(Injector);
  private readonly platform = inject(BrxPlatformService);
  private readonly profileExistsService = inject(ProfileExistsService);
  private readonly startService = inject(StartService);

  async canActivate(route: ActivatedRouteSnapshot): Promise<boolean> {
    try {
      return await this.check(route);
    } catch (error) {
      // Without a session there is only the login page, and whoever was refused is on the way there.
      if (isSessionOver(error)) return false;
      throw error;
    } finally {
      this.brxApp.loginGuardChecked$$.next();
    }
  }

  async check({ queryParams }: ActivatedRouteSnapshot): Promise<boolean> {
    if (!this.platform.isRavola()) {
      const { type, isSuccess, auth0Token } = await this.doInAppAuth(queryParams);
      if (type === 'navigationHandled') return false;
      if (type === 'logout') {
        this.brxApp.logOff();
        await this.brxRouter.navigateTo([GeneralRoutes.login]);
        return false;
      }
      if (type === 'auth0' && !isSuccess && auth0Token) {
        await this.handleRegistrationForNewAuth0User(auth0Token);
        return false;
      }
      if (!isSuccess && !this.platform.isRestricted() && isFirstVisit()) {
        rememberVisit();
        await this.brxRouter.setRoot([GeneralRoutes.onboardingcountrylanguage]);
        return false;
      }
    }
    const home = this.getHome();
    if (!home) return !(await this.resumeRegistration());
    forgetRegistration();
    await this.brxRouter.setRoot([home]);
    return true;
  }

  /** Whoever closed the app while making an account goes on there. */
  private async resumeRegistration(): Promise<boolean> {
    if (this.brxRouter.getNavigationStack().length || !isRegistrationSaved()) return false;
    const { RegisterController } = await import('../registration/register-controller');
    return this.injector.get(RegisterController).resume();
  }

  /** Finishes a login at the identity provider, takes over a session of the back office, or goes on with the stored one. */
  private async doInAppAuth(params: Params): Promise<AuthOutcome> {
    const { code, state, actAs } = params as Record<string, string | undefined>;
    const domain = this.authenticationService.getDomain();
    if (code && domain && this.authenticationService.getOAuthConfig(domain))
      return state ? this.finishElevatedLogin(code, state) : this.finishLogin(code, domain);

    const taken = this.handOver.take(params);
    if (taken === 'ready' || (taken === 'unknown' && (await this.checkToken())))
      return { type: 'boHijack', isSuccess: true };

    const header = await this.authenticationService.getAuthenticationHeader();
    if (header?.startsWith('Bearer') && !actAs && domain === UserDomain.candidate) {
      const { success } = await this.authenticateOAuthCandidate();
      return success ? { type: 'auth0', isSuccess: true } : { type: 'logout', isSuccess: false };
    }
    if (header && actAs && taken !== 'refused') {
      this.authenticationService.setUserId(Number(actAs));
      return { type: 'boHijack', isSuccess: true };
    }
    return { type: 'boHijack', isSuccess: false };
  }

  /** This page is the popup of another window, which waits for the code. */
  private finishElevatedLogin(code: string, state: string): AuthOutcome {
    this.elevatedLogin.handOverCode(code, state);
    return { type: 'auth0', isSuccess: true };
  }

  private async finishLogin(code: string, domain: UserDomain): Promise<AuthOutcome> {
    if (!(await this.authenticationService.setCode(code, domain))) return { type: 'auth0', isSuccess: false };
    if (domain === UserDomain.candidate) {
      const { type } = await this.authenticateOAuthCandidate();
      return type === 'loggedIn' ? { type: 'auth0', isSuccess: true } : { type, isSuccess: false };
    }
    if (!(await this.checkToken()))
      return { type: 'auth0', isSuccess: false, auth0Token: this.authenticationService.getTokenSync() };
    const { success } = await this.customerLoginRedirectService.handleCustomer0AuthLogin(code);
    return { type: 'auth0', isSuccess: success };
  }

  /** Whether the session belongs to somebody who may use this app. */
  private async checkToken(): Promise<boolean> {
    if (this.authenticationService.getDomain() === UserDomain.candidate)
      return (await this.authenticateOAuthCandidate()).success;

    const answer = await this.startService.loginViaHttpHeaders();
    if (answer.status !== 'OK') return false;
    const { country, language, domain } = answer.user;
    if (this.brxApp.isFerrowaBrand() && country !== Country.France) return false;
    this.analyticsService.setAnalyticsUserProperties();
    this.brxApp.setCurrentLanguage(language);
    this.profileExistsService.resetExistsGuardsValues(domain);
    return true;
  }

  private async authenticateOAuthCandidate(): Promise<CompletedLogin> {
    const [identity, { CandidateOAuthLoginService }] = await Promise.all([
      firstValueFrom(this.startService.verifyAuthIdentityCandidate()),
      import('./candidate-oauth-login-service'),
    ]);
    return this.injector.get(CandidateOAuthLoginService).afterCandidateOAuthLogin(identity);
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
