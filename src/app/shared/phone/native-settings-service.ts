import { inject, Injectable, Injector } from '@angular/core';
import { AndroidSettings, IOSSettings, NativeSettings } from 'capacitor-native-settings';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

/** Opens the app's own page in the settings of the phone. */
@Injectable({ providedIn: 'root' })
export class NativeSettingsService extends NativePluginService {
  constructor() {
    super(inject(Injector), 'NativeSettings', [AppPlatform.ios, AppPlatform.android]);
  }

  async openSettings(): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    await this.attempt(() =>
      NativeSettings.open({ optionAndroid: AndroidSettings.ApplicationDetails, optionIOS: IOSSettings.App }),
    );
  }
}
