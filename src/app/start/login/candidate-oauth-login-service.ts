import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../../core/app-context/brx-app';
import { UserDomain } from '../../core/common/user-domain';
import { AuthenticationService } from '../../core/session/authentication-service';
import { FeatureService } from '../../core/transport/feature-service';
import type { LoggedInCandidateIdentity } from '../../domain/start/start-service';

/** How far a candidate has come: into the app, out of it, or to a screen that has opened already. */
export interface CompletedLogin {
  readonly type: 'loggedIn' | 'logout' | 'navigationHandled';
  readonly success: boolean;
}

/** What stands between a candidate whom the identity provider knows and the app. */
@Injectable({ providedIn: 'root' })
export class CandidateOAuthLoginService {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly featureService = inject(FeatureService);

  async afterCandidateOAuthLogin({ userInfo }: LoggedInCandidateIdentity): Promise<CompletedLogin> {
    if (userInfo) this.setCandidateInfo(userInfo);
    this.authenticationService.setUserAccessToken('');
    void this.featureService.checkLatestVersion('0', true);
    return { type: 'loggedIn', success: true };
  }

  setCandidateInfo({ id, language }: NonNullable<LoggedInCandidateIdentity['userInfo']>): void {
    this.brxApp.setDomain(UserDomain.candidate);
    this.authenticationService.setUserId(id);
    this.brxApp.setCurrentLanguage(language);
  }
}
