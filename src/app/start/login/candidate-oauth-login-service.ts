import { inject, Injectable, Injector, type Type } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { BrxApp } from '#core/app-context/brx-app';
import { UserDomain } from '#core/common/identity/user-domain';
import type { ScreenStack } from '#core/navigation/screen-stack';
import { AuthenticationService } from '#core/session/authentication-service';
import { LaterTexts } from '#core/texts/later-texts';
import { FeatureService } from '#core/transport/feature-service';
import { StartService, type LoggedInCandidateIdentity } from '#domain/start/start-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';

/** How far a candidate has come: into the app, out of it, or to a screen that has opened already. */
export interface CompletedLogin {
  readonly type: 'loggedIn' | 'logout' | 'navigationHandled';
  readonly success: boolean;
}

const loggedIn: CompletedLogin = { type: 'loggedIn', success: true };
const logout: CompletedLogin = { type: 'logout', success: false };
const navigationHandled: CompletedLogin = { type: 'navigationHandled', success: false };

/** Walks through what stands between a candidate whom the identity provider knows and the app. */
@Injectable({ providedIn: 'root' })
export class CandidateOAuthLoginService {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly featureService = inject(FeatureService);
  private readonly injector = inject(Injector);
  private readonly laterTexts = inject(LaterTexts);
  private readonly modalService = inject(BrxModalService);
  private readonly startService = inject(StartService);

  async afterCandidateOAuthLogin(identity: LoggedInCandidateIdentity): Promise<CompletedLogin> {
    const { userInfo, userConsent, sharedInfo } = identity;
    if (userInfo) this.setCandidateInfo(userInfo);
    if (userConsent?.needsToConsent && userInfo && !(await this.acceptTerms())) return logout;

    if (sharedInfo?.needsToSetup && sharedInfo.brands.length) {
      if (!(await this.decideOnSharing(sharedInfo.brands))) return logout;
      if (!(await this.authenticationService.getTokenAsync())) return logout;
      identity = await this.askAgain(identity);
    }

    if (identity.hasToRegister && identity.knownInfo) {
      const { RegisterController } = await import('../registration/register-controller');
      await this.injector.get(RegisterController).startRegistrationForExistingCandidateUnitrail(identity.knownInfo);
      return navigationHandled;
    }

    const { newIdentity } = identity;
    if (newIdentity?.needsToLink && newIdentity.email) {
      const language = identity.userInfo?.language ?? this.brxApp.getTranslationLanguage();
      if (!(await this.linkIdentity(newIdentity.email.email, language))) {
        this.brxApp.logOff();
        return logout;
      }
      if (this.authenticationService.getTokenSync()) identity = await this.askAgain(identity);
    }
    return this.enter(identity);
  }

  setCandidateInfo({ id, language }: NonNullable<LoggedInCandidateIdentity['userInfo']>): void {
    this.brxApp.setDomain(UserDomain.candidate);
    this.authenticationService.setUserId(id);
    this.brxApp.setCurrentLanguage(language);
  }

  private enter({ userInfo }: LoggedInCandidateIdentity): CompletedLogin {
    if (userInfo) this.setCandidateInfo(userInfo);
    else console.error('CandidateOAuthLoginService: the identity names no candidate');
    // From now on the session's header is the token of the identity provider.
    this.authenticationService.setUserAccessToken('');
    void this.featureService.checkLatestVersion('0', true);
    return loggedIn;
  }

  private async askAgain(identity: LoggedInCandidateIdentity): Promise<LoggedInCandidateIdentity> {
    return firstValueFrom(this.startService.verifyAuthIdentityCandidate(), { defaultValue: identity });
  }

  private async acceptTerms(): Promise<boolean> {
    const { AcceptTermsAndConditionsModal } = await import('../dialogues/accept-terms-and-conditions-modal');
    return this.succeedsIn(AcceptTermsAndConditionsModal);
  }

  private async decideOnSharing(brands: readonly string[]): Promise<boolean> {
    const { ShareDataWithOtherBrandsModal } = await import('../dialogues/share-data-with-other-brands-modal');
    return this.succeedsIn(ShareDataWithOtherBrandsModal, { brands });
  }

  private async linkIdentity(email: string, language: string): Promise<boolean> {
    const { LinkIdentityModal } = await import('../dialogues/link-identity-modal');
    return this.succeedsIn(LinkIdentityModal, { email, language });
  }

  private async succeedsIn(dialogue: Type<unknown>, params?: Record<string, unknown>): Promise<boolean> {
    await this.laterTexts.ready();
    // Only its own buttons close it: Back would log people off.
    const stack: ScreenStack = {
      canPop: () => false,
      pop: () => Promise.resolve(),
      getCurrentState: () => undefined,
    };
    const result = await this.modalService.openModal<{ isSuccess: boolean }>(dialogue, params, { stack });
    return !!result?.isSuccess;
  }
}
