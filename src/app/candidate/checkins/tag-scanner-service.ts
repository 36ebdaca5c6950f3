import { inject, Injectable } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import type { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { BarcodeService } from '#shared/phone/barcode-service';

/** A tag says the same as the link that opens when a phone's own camera reads it. */
const tagLink = /^(?:[a-z][\w+.-]*:\/\/)?(tag-.+)/i;

/** Reads the tag at the door of a company. */
@Injectable({ providedIn: 'root' })
export class TagScannerService {
  private readonly alerts = inject(BrxAlertService);
  private readonly barcodes = inject(BarcodeService);
  private readonly texts = inject(AppTranslateService);
  private deeplinkHandler?: Pick<DeeplinkService, 'handleDeepLink'>;

  openScanner(deeplinkHandler: Pick<DeeplinkService, 'handleDeepLink'>): Promise<void> {
    this.deeplinkHandler = deeplinkHandler;
    return this.checkNfcAvailablility();
  }

  /** There is no other reader than the camera. */
  checkNfcAvailablility(): Promise<void> {
    return this.startCameraScanner();
  }

  async startCameraScanner(): Promise<void> {
    if (!this.barcodes.canScan) return this.alerts.alertOk(this.texts.translate('checkin.scanInApp'));
    const text = await this.barcodes.scan();
    if (text) await this.handleTagUrl(text);
  }

  async handleTagUrl(text: string): Promise<void> {
    // A tag can name the app of the other brand.
    const link = tagLink.exec(text)?.[1];
    if (link) await this.deeplinkHandler?.handleDeepLink(link);
    else await this.alerts.alertOk(this.texts.translate('settings.invalid'));
  }
}
