import { inject, Injectable, InjectionToken } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { formatDate } from '../common/dates/date-texts';
import { UserDomain } from '../common/identity/user-domain';
import { formatNumber } from '../common/values/number-texts';
import { quietly } from '../errors/quietly';
import { AuthenticationService } from '../session/authentication-service';
import { getLinkSecrets } from '../session/link-secrets';
import { FeatureService } from '../transport/feature-service';
import { ProfileExistsService } from '../user/profile-exists-service';
import { AppController } from './app-controller';

/** What the home of a role asks for besides the person. It can travel while the files of that screen do. */
export const HOME_ASKS_AHEAD = new InjectionToken<Partial<Record<UserDomain, (id: number) => void>>>(
  'HOME_ASKS_AHEAD',
  {
    factory: () => ({}),
  },
);

/** Loads the logged-in person. Callers that wait at the same time share one request. */
@Injectable({ providedIn: 'root' })
export class ProfileLoader {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly controller = inject(AppController);
  private readonly featureService = inject(FeatureService);
  private readonly homeAsks = inject(HOME_ASKS_AHEAD);
  private readonly profileExistsService = inject(ProfileExistsService);
  private loading?: Promise<void>;

  /** Asks for the person while the files of their first screen are still on their way. */
  start(): void {
    const role = this.authenticationService.userState;
    // The partner bank's token may stand for somebody else.
    if (!role || !this.leadsHome(role) || this.authenticationService.getRavolaOneTimeToken()) return;
    void quietly(this.load(role));
    this.featureService.askAhead();
    // What another screen changes first would be missing in the answer.
    if (['/', '/login', `/${role}`, `/${role}/home`].includes(location.pathname))
      this.homeAsks[role]?.(this.authenticationService.getUserId());
    // A browser takes long over its first date and number. It has time for them while the answers travel.
    window.requestIdleCallback?.(() => this.writeFirstTexts());
  }

  private writeFirstTexts(): void {
    const language = this.brxApp.getTranslationLanguage();
    formatDate(new Date(), 'short', language);
    formatNumber(1, 0, language);
  }

  /** Phones start at the root. What a link brings there may open somebody else's session. */
  private leadsHome(role: UserDomain): boolean {
    const { pathname, search } = location;
    if (pathname.startsWith(`/${role}`)) return true;
    const isPlainStart = ['/', '/login'].includes(pathname) && !search && !Object.keys(getLinkSecrets()).length;
    return isPlainStart && this.authenticationService.getUserId() > 0;
  }

  /** For the guards of the shells. Rejects when there is nobody to show; somebody known from before is good enough. */
  async check(role: UserDomain): Promise<boolean> {
    this.profileExistsService.profileExistsGuardTriggered(role);
    if (!this.brxApp[role]) await this.load(role);
    else if (this.profileExistsService.isProfileOutdated(role)) await quietly(this.load(role));
    return true;
  }

  private load(role: UserDomain): Promise<void> {
    const { controller } = this;
    this.loading ??= (role === UserDomain.candidate ? controller.getCandidate() : controller.getCustomer()).finally(
      () => (this.loading = undefined),
    );
    return this.loading;
  }
}
