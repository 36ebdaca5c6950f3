import { inject, Injectable, Injector } from '@angular/core';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { InAppBrowser } from '#core/navigation/in-app-browser';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';
import { toLinkAddress } from './link-address';

/** Opens what lies outside the app: web pages, mails and phone numbers. */
@Injectable({ providedIn: 'root' })
export class OpenUrlService extends NativePluginService {
  private readonly inAppBrowser = inject(InAppBrowser);
  private readonly _ravolaSender = inject(RavolaSenderService);

  constructor() {
    super(inject(Injector), 'OpenUrl', Object.values(AppPlatform));
  }

  /** `external`: the partner bank's app hands the page to the phone's own browser. */
  async openUrl(url: string, external = false): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    const address = url && toLinkAddress(url);
    if (!address) return this.handleError(`Invalid url: ${url}`, PluginErrorLevel.log);
    await this.attempt(() => this.open(address, external));
  }

  private open(url: string, external: boolean): unknown {
    if (this.brxPlatformService.isRavolaMobile())
      return external ? this._ravolaSender.openUrlExternal(url) : this._ravolaSender.openUrlEmbedded(url);
    if (!url.startsWith('http')) return window.open(url, '_self');
    if (this.brxPlatformService.isNative()) return this.inAppBrowser.open({ url });
    return window.open(url, '_blank', 'noopener');
  }
}
