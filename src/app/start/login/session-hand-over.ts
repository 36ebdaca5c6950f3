import { inject, Injectable } from '@angular/core';
import type { Params } from '@angular/router';
import { BrxApp } from '#core/app-context/brx-app';
import { beginOwnSession, doubtOwnSession } from '#core/common/app/app-storage';
import type { UserDomain } from '#core/common/identity/user-domain';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { BxAuthService } from '#core/session/bx-auth-service';
import { backOfficeIdentityProvider } from '#core/settings/build-settings';

/** The session stands; it does, and the server has to tell whose it is; or the link brings none that we take. */
type TakenSession = 'ready' | 'unknown' | 'none';

/** Takes over the session with which a back office opens the app for one of its people. */
@Injectable({ providedIn: 'root' })
export class SessionHandOver {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly bxAuthService = inject(BxAuthService);
  private readonly platform = inject(BrxPlatformService);

  take(params: Params): TakenSession {
    const taken = this.takeOver(params);
    if (taken !== 'none') doubtOwnSession();
    return taken;
  }

  private takeOver({ ticket, domain, language, actAs, ci, do: provider, at, rt, ve }: Params): TakenSession {
    if (!language || !(actAs || this.platform.isRestricted())) return 'none';
    if (ci && provider && at && ve) {
      const session = { accessToken: at, refreshToken: rt, domain: provider, clientId: ci, version: ve };
      if (!this.import(session, domain)) return 'none';
      this.setUser(language, actAs, domain);
      if (!provider.startsWith(backOfficeIdentityProvider)) return 'unknown';
      if (actAs) this.authenticationService.setUserId(parseInt(actAs, 10));
      this.authenticationService.disableRefreshToken();
      return 'ready';
    }
    if (!ticket || !domain) return 'none';
    beginOwnSession();
    this.authenticationService.setUserAccessToken(ticket);
    this.setUser(language, actAs, domain);
    return 'ready';
  }

  /** For whom the back office acts counts only together with the session that may do so. */
  private setUser(language: string, actAs?: string, domain?: UserDomain): void {
    this.brxApp.setCurrentLanguage(language);
    if (actAs) this.authenticationService.setHijackedId(actAs);
    if (domain) this.brxApp.setDomain(domain);
  }

  private import(session: Parameters<BxAuthService['import']>[0], role?: UserDomain): boolean {
    if (!this.bxAuthService.import(session)) return false;
    const config = this.bxAuthService.getConfig();
    const own = this.authenticationService.getOAuthConfig(role);
    if (config.redirectUri || !own) return true;
    const { redirectUri, audience, clientId, scope } = own;
    this.bxAuthService.setConfig({ ...config, redirectUri, audience, clientId, scope });
    return true;
  }
}
