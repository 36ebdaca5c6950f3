import { inject, Injectable, Injector } from '@angular/core';
import { Browser, type OpenOptions } from '@capacitor/browser';
import type { PluginListenerHandle } from '@capacitor/core';
import { AppPlatform, isRavola } from '../common/app/app-platform';
import { NativePluginService, PluginErrorKind, PluginErrorLevel } from '../native/native-plugin-service';

/** Shows web pages without leaving the app, such as the login page. */
@Injectable({ providedIn: 'root' })
export class InAppBrowser extends NativePluginService {
  constructor() {
    // Also in a corner that a host page has opened: people can lose their session there.
    const platforms = Object.values(AppPlatform).filter((platform) => !isRavola(platform));
    super(inject(Injector), 'InAppBrowser', platforms);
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
