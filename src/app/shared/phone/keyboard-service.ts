import { inject, Injectable, Injector } from '@angular/core';
import { Keyboard } from '@capacitor/keyboard';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';

/** The keyboard on the screen. */
@Injectable({ providedIn: 'root' })
export class KeyboardService extends NativePluginService {
  constructor() {
    super(inject(Injector), 'Keyboard', [AppPlatform.ios, AppPlatform.android]);
  }

  async hide(): Promise<void> {
    if (this.isSupported(PluginErrorLevel.log)) await this.attempt(() => Keyboard.hide());
  }

  async show(): Promise<void> {
    if (this.isSupported(PluginErrorLevel.log)) await this.attempt(() => Keyboard.show());
  }
}
