import { inject, Injectable } from '@angular/core';
import type { Params } from '@angular/router';
import { BrxApp } from '../../core/app-context/brx-app';
import type { UserDomain } from '../../core/common/user-domain';
import { BrxPlatformService } from '../../core/platform/brx-platform-service';
import { AuthenticationService } from '../../core/session/authentication-service';
import { BxAuthService } from '../../core/session/bx-auth-service';
import { backOfficeIdentityProvider } from '../../core/settings/build-settings';

/**
 * How a hand-over ended: the session stands; it does, and the server has to tell whose it is; the link
 * names a stranger as its provider; or the link brings no session.
 */
type TakenSession = 'ready' | 'unknown' | 'refused' | 'none';

/** Takes over the session with which a back office opens the app for one of its people. */
@Injectable({ providedIn: 'root' })
export class SessionHandOver {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly bxAuthService = inject(BxAuthService);
  private readonly platform = inject(BrxPlatformService);

  take({ ticket, domain, language, actAs, ci, do: provider, at, rt, ve }: Params): TakenSession {
    if (!language || !(actAs || this.platform.isRestricted())) return 'none';
    const session = ci && provider && at && ve;
    if (
      session &&
      !this.import({ accessToken: at, refreshToken: rt, domain: provider, clientId: ci, version: ve }, domain)
    )
      return 'refused';

    this.brxApp.setCurrentLanguage(language);
    if (actAs) this.authenticationService.setHijackedId(actAs);
    if (session) {
      // The stored role may be that of the session before.
      if (domain) this.brxApp.setDomain(domain);
      if (!provider.startsWith(backOfficeIdentityProvider)) return 'unknown';
      if (actAs) this.authenticationService.setUserId(parseInt(actAs, 10));
      this.authenticationService.disableRefreshToken();
      return 'ready';
    }
    if (!ticket || !domain) return 'none';
    this.authenticationService.setUserAccessToken(ticket);
    this.brxApp.setDomain(domain);
    return 'ready';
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
