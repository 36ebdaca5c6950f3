import { inject, Injectable } from '@angular/core';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { BrxPlatformService } from '#core/platform/brx-platform-service';

/** Tells the service behind our links what people do with the app on their phone. */
@Injectable({ providedIn: 'root' })
export class DeepLinkSdk {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly platform = inject(BrxPlatformService);

  async sendEvent(eventName: string, customData: Readonly<Record<string, string>>): Promise<void> {
    if (!this.platform.isNative()) return;
    const { BranchDeepLinks } = await import('capacitor-branch-deep-links');
    await BranchDeepLinks.setIdentity({ newIdentity: String(this.activeUser.id) });
    await BranchDeepLinks.sendBranchEvent({ eventName, metaData: { customData } });
  }
}
