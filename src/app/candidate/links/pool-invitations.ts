import { inject, Injectable } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { CustomerLinkOrigin } from '#core/common/work/customer-kinds';
import { SessionCacheKey } from '#core/common/app/storage-keys';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppController } from '#core/pages/app-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { SessionCacheStore } from '#domain/master-data/session-cache-store';
import { InvitePoolLogger } from '#shared/frame/links/invite-pool-logger';
import type { Link } from '#shared/frame/links/link-handler';
import { parseUtmParameters } from '#shared/frame/links/utm-parameters';

const origins: Readonly<Record<string, CustomerLinkOrigin | undefined>> = {
  print: CustomerLinkOrigin.Print,
  qr: CustomerLinkOrigin.QR,
  link: CustomerLinkOrigin.Link,
};

/** The letter for the medium of an invitation. */
export const originOf = (medium: string | undefined, fallback: CustomerLinkOrigin): CustomerLinkOrigin =>
  origins[medium ?? ''] ?? fallback;

/** Leads from an invitation into a customer's pool, by a printed page, a code or a link, to its screen. */
@Injectable({ providedIn: 'root' })
export class PoolInvitations {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxApp = inject(BrxApp);
  private readonly controller = inject(AppController);
  private readonly logger = inject(InvitePoolLogger);
  /** The first invitation of a session stays the reason why somebody came. */
  private readonly inviteOriginSessionStore = new SessionCacheStore<CustomerLinkOrigin>(SessionCacheKey.inviteOrigin);

  async handleInvitePool({ text, words: [, inviteCode, customerName], isDynamic }: Link): Promise<void> {
    const { medium } = parseUtmParameters(text);
    if (isDynamic) this.logger.addToPoolDynamicLinkUrl = text;
    await this.inviteOriginSessionStore.get(async () => originOf(medium, CustomerLinkOrigin.Print));

    const user = this.authenticationService.userState;
    if (user === 'candidate') {
      await this.controller.getCandidate();
      await this.controller.navManager.candidate.goToInvitePool({ customerName, inviteCode, origin: medium });
    } else if (user === 'customer') {
      await this.controller.getCustomer();
      await this.alertService.alertOk({
        header: this.controller._('invitepool.deeplink.errorOnlyCandidatesTitle'),
        message: this.controller._('invitepool.deeplink.errorOnlyCandidatesText'),
      });
    } else this.brxApp.inviteCode = inviteCode;
  }
}
