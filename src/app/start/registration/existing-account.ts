import { inject, Injectable } from '@angular/core';
import type { ApiKnownInfo } from '#api/core/models/accounts';
import { BrxApp } from '#core/app-context/brx-app';
import { AuthenticationService } from '#core/session/authentication-service';
import { readClaims } from '#core/session/json-web-token';
import { forgetRegistration } from './saved-registration';
import type { RegisterItem } from './services/register-item';
import { toKnownAnswers } from './steps/select-steps';

/**
 * The account that a newcomer has already: at the identity provider, or with another brand of the group. The
 * registration links it instead of making one, and asks less.
 */
@Injectable({ providedIn: 'root' })
export class ExistingAccount {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);

  /** What the other brands know of a candidate. */
  knownInfoUnitrailCandidate?: ApiKnownInfo;
  /** The identity provider's token. */
  oauthToken?: string;

  get isThere(): boolean {
    return !!this.oauthToken || !!this.knownInfoUnitrailCandidate;
  }

  /** Whose it is. Nobody else may go on with what this person has answered. */
  get owner(): string | undefined {
    return this.isThere ? readClaims(this.authenticationService.getTokenSync() ?? '')?.sub : undefined;
  }

  /** What nobody has to be asked any more. */
  getKnownAnswers(): RegisterItem {
    const info = this.knownInfoUnitrailCandidate;
    const known = {
      ...toKnownAnswers(info),
      phoneverificationcode: info?.phone?.phoneVerificationCode,
      oauthtoken: this.oauthToken,
      hasInfoAboutUnitrailCandidate: !!info,
    };
    return Object.fromEntries(Object.entries(known).filter(([, value]) => value));
  }

  /** The next newcomer on this device has another one, or none. */
  forget(): void {
    this.knownInfoUnitrailCandidate = undefined;
    this.oauthToken = undefined;
  }

  /** Back to the login page, to sign in with another one. */
  leave(): void {
    forgetRegistration();
    this.brxApp.logOff();
  }
}
