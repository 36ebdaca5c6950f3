import { inject, Injectable } from '@angular/core';
import { BrxPlatformService } from '#core/platform/brx-platform-service';

const loadPlugin = () => import('capacitor-plugin-app-tracking-transparency');

/** The phone's own question whether apps may follow somebody. Only iOS asks it, and only once. */
@Injectable({ providedIn: 'root' })
export class AppTrackingTransparencyService {
  private readonly platform = inject(BrxPlatformService);

  async shouldAskPermission(): Promise<boolean> {
    if (!this.platform.isIos()) return false;
    const { AppTrackingTransparency } = await loadPlugin();
    return (await AppTrackingTransparency.getStatus()).status === 'notDetermined';
  }

  async requestPermission(): Promise<void> {
    if (!this.platform.isIos()) return;
    const { AppTrackingTransparency } = await loadPlugin();
    await AppTrackingTransparency.requestPermission();
  }
}
