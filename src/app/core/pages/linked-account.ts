import { computed, inject, Injectable, signal } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { endOwnSession, hasOwnSession, trustOwnSession } from '../common/app/app-storage';
import { UserDomain } from '../common/identity/user-domain';
import { escapeMarkup } from '../errors/escape-markup';
import { BrxAlertService } from '../navigation/brx-alert-service';
import { AuthenticationService } from '../session/authentication-service';
import { readClaims } from '../session/json-web-token';
import { ProfileLoader } from './profile-loader';

/** Host pages, such as the partner bank's, open the accounts of their own people in a frame. */
const isInFrame = () => window.parent !== window;

/**
 * The account that a link has opened, such as one of the back office. Links can come from strangers, so people are told
 * whose account it is before they enter it, and find the way back to their own.
 */
@Injectable({ providedIn: 'root' })
export class LinkedAccount {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly profileLoader = inject(ProfileLoader);

  private readonly isAsking = signal(false);
  private readonly owner = computed(() => {
    const { candidate, customer } = this.brxApp;
    return customer?.commercialname || (customer ?? candidate)?.fullName;
  });

  /** Whose it is, while this tab shows the account that a link has brought. */
  readonly name = computed(() => {
    const owner = this.owner();
    return !this.isAsking() && hasOwnSession() && !isInFrame() ? owner : undefined;
  });

  /** False if people don't want to be there. They are on their way back to their own account. */
  async confirm(): Promise<boolean> {
    if (!isInFrame() && !this.isOfBackOffice() && !(await this.ask())) {
      this.leave();
      return false;
    }
    trustOwnSession();
    return true;
  }

  leave(): void {
    endOwnSession();
    window.location.replace('/');
  }

  /** Colleagues open accounts all day, and the token of a customer or candidate never passes for one of theirs. */
  private isOfBackOffice(): boolean {
    if (this.authenticationService.getUserAccessToken()) return false;
    const scope = readClaims(this.authenticationService.getTokenSync() ?? '')?.scope ?? '';
    return !/\b(candidate|customer):/.test(scope);
  }

  private async ask(): Promise<boolean> {
    const { userState = UserDomain.customer } = this.authenticationService;
    this.isAsking.set(true);
    await this.profileLoader.check(userState);
    const question = {
      message: 'linkedAccount.question',
      params: { name: escapeMarkup(this.owner() ?? '') },
      no: 'tk.cancel',
      yes: 'linkedAccount.open',
    };
    const { value } = await this.alertService.ask(question, { backdropDismiss: false });
    this.isAsking.set(false);
    return value === 'OK';
  }
}
