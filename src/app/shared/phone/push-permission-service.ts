import { inject, Injectable, Injector } from '@angular/core';
import { Capacitor, registerPlugin } from '@capacitor/core';
import { AppPlatform } from '../../core/common/app-platform';
import { NativePluginService } from '../../core/native/native-plugin-service';

interface PushPlugin {
  checkPermissions(): Promise<{ readonly receive: string }>;
}

const pluginName = 'PushNotifications';
const plugin = registerPlugin<PushPlugin>(pluginName);

/** Whether the phone shows notifications of the app. Browsers aren't asked: there the app has none. */
@Injectable({ providedIn: 'root' })
export class PushPermissionService extends NativePluginService {
  constructor() {
    super(inject(Injector), pluginName, [AppPlatform.ios, AppPlatform.android]);
  }

  async isGranted(): Promise<boolean> {
    if (!this.brxPlatformService.isNative() || !Capacitor.isPluginAvailable(pluginName)) return true;
    return (await plugin.checkPermissions()).receive === 'granted';
  }
}
