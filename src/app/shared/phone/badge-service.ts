import { inject, Injectable, Injector } from '@angular/core';
import { Badge } from '@capawesome/capacitor-badge';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

/** The number on the icon of the app. */
@Injectable({ providedIn: 'root' })
export class BadgeService extends NativePluginService {
  protected readonly badge = Badge;

  constructor() {
    super(inject(Injector), 'Badge', [AppPlatform.ios, AppPlatform.android]);
  }

  async set(count: number): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    await this.attempt(async () => {
      if ((await this.badge.isSupported()).isSupported && (await this.hasPermission())) await this.badge.set({ count });
    });
  }

  clear(): void {
    if (this.isSupported(PluginErrorLevel.log)) void this.attempt(() => this.badge.clear());
  }

  /** It waits until notifications have asked: an iPhone that the number asks allows numbers alone, no banners and no sounds. */
  async hasPermission(): Promise<boolean> {
    return (await this.badge.checkPermissions()).display === 'granted';
  }
}
