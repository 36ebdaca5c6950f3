import { inject, Injectable, Injector } from '@angular/core';
import { Browser, type OpenOptions } from '@capacitor/browser';
import type { PluginListenerHandle } from '@capacitor/core';
import { AppPlatform } from '../common/app/app-platform';
import { NativePluginService, PluginErrorKind, PluginErrorLevel } from '../native/native-plugin-service';

/** Shows web pages without leaving the app, such as the login page. */
@Injectable({ providedIn: 'root' })
export class InAppBrowser extends NativePluginService {
  constructor() {
    super(inject(Injector), 'InAppBrowser', [AppPlatform.ios, AppPlatform.android, AppPlatform.web]);
  }

  async open(options: OpenOptions): Promise<void> {
    if (this.isSupportedPlatform()) await Browser.open(options);
  }

  async addListener(event: 'browserFinished' | 'browserPageLoaded', heard: () => void): Promise<PluginListenerHandle> {
    if (!this.isSupportedPlatform()) throw new Error(PluginErrorKind.notSupported);
    // The plugin declares each event on its own.
    return Browser.addListener(event as 'browserFinished', heard);
  }

  /** On Android people close the browser themselves. */
  async close(): Promise<void> {
    if (this.isSupportedPlatform() && !this.brxPlatformService.isAndroid()) await Browser.close();
  }

  isSupportedPlatform(): boolean {
    return this.isSupported(PluginErrorLevel.alert);
  }
}
