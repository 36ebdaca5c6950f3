import { inject, Injectable, Injector } from '@angular/core';
import { Capacitor } from '@capacitor/core';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService } from '#core/native/native-plugin-service';
import { PUSH_PLUGINS, pushPlugin } from './push/push-plugins';

/** Whether the phone shows notifications of the app. Browsers aren't asked: there the app has none. */
@Injectable({ providedIn: 'root' })
export class PushPermissionService extends NativePluginService {
  private readonly plugins = inject(PUSH_PLUGINS);

  constructor() {
    super(inject(Injector), pushPlugin, [AppPlatform.ios, AppPlatform.android]);
  }

  async isGranted(): Promise<boolean> {
    if (!this.brxPlatformService.isNative() || !Capacitor.isPluginAvailable(pushPlugin)) return true;
    return (await this.plugins.notifications.checkPermissions()).receive === 'granted';
  }
}
