import { inject, Injectable, Injector } from '@angular/core';
import { StatusBar, Style } from '@capacitor/status-bar';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

@Injectable({ providedIn: 'root' })
export class StatusBarService extends NativePluginService {
  constructor() {
    super(inject(Injector), 'StatusBar', [AppPlatform.ios, AppPlatform.android]);
  }

  async show(): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (this.brxPlatformService.isIos()) await this.setStyle(Style.Light);
    await this.attempt(() => StatusBar.show());
  }

  async hide(): Promise<void> {
    if (this.isSupported(PluginErrorLevel.log)) await this.attempt(() => StatusBar.hide());
  }

  setStyle(style: Style): Promise<void> {
    return this.attempt(() => StatusBar.setStyle({ style }));
  }
}
