import { inject, Injectable } from '@angular/core';
import { AnalyticsService } from '#core/analytics/analytics-service';
import { AppController } from '#core/pages/app-controller';
import { parseUtmParameters } from './utm-parameters';

/** Counts how people come into a customer's pool: the invitations that go out, and those who accept one. */
@Injectable({ providedIn: 'root' })
export class InvitePoolLogger {
  private readonly analyticsService = inject(AnalyticsService);
  private readonly controller = inject(AppController);
  private readonly campaigns = { addToPool: 'add_to_pool_confirmed' };

  /** The link that brought the invitation on screen. */
  addToPoolDynamicLinkUrl?: string;

  logInvitePoolEventViaDynamicLink(link: string): void {
    this.logJoining({ ...parseUtmParameters(link), candidateId: `${this.controller.candidate.id}` });
  }

  logInvitePoolEventViaDeeplink(referralCode: string): void {
    this.logJoining({ referralCode, medium: 'deeplink', candidateId: `${this.controller.candidate.id}` });
  }

  /** Somebody who is still registering has no id yet. */
  logInvitePoolEventViaManualInput(referralCode: string): void {
    this.logJoining({ referralCode, medium: 'referral' });
  }

  logInvitePoolPrintPageEvent(): void {
    this.logInvitation('QR');
  }

  logInvitePoolLinkEvent(): void {
    this.logInvitation('link');
  }

  private logJoining(items: Record<string, string>): void {
    this.analyticsService.logEvent({ name: this.campaigns.addToPool, params: { items } });
  }

  private logInvitation(medium: string): void {
    const { id, country } = this.controller.customer;
    const params = { medium, source: 'app', customerId: `${id}`, country };
    this.analyticsService.logEvent({ name: 'invite_to_pool', params });
  }
}
