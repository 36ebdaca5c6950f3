import { inject, Injectable, Injector } from '@angular/core';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { RavolaSenderService } from '#core/partner-bank/ravola-sender-service';

@Injectable({ providedIn: 'root' })
export class CallNumberService extends NativePluginService {
  private readonly alerts = inject(BrxAlertService);
  private readonly _ravolaSender = inject(RavolaSenderService);

  constructor() {
    const { ios, android, ravolaMobile, web, ravolaTouch, onlySettings } = AppPlatform;
    super(inject(Injector), 'CallNumber', [ios, android, ravolaMobile, web, ravolaTouch, onlySettings]);
  }

  async callNumber(phoneNumber: string | number): Promise<void> {
    if (!this.isSupported(PluginErrorLevel.log)) return;
    if (!phoneNumber) return this.handleError(`Invalid phone number: ${phoneNumber}`, PluginErrorLevel.log);
    const digits = String(phoneNumber).replace(/\s/g, '');
    await this.attempt(() =>
      this.brxPlatformService.isRavolaMobile()
        ? this._ravolaSender.makePhoneCall(digits)
        : window.open(`tel:${digits}`, '_self'),
    );
  }

  /** The numbers of the offices stand among the texts. */
  callNumberViaTranslationKey(key: string): Promise<void> {
    return this.callNumber(this.translate.translate(key));
  }

  /** For what the app can't settle: the message says so, and the office is a press away. */
  async suggestCall(message: string): Promise<undefined> {
    const question = { message, no: 'tk.close', yes: 'settings.supportTextPhone' };
    if (await this.alerts.isSure(question)) await this.callNumberViaTranslationKey('supportPhone');
  }
}
