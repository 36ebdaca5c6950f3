import { inject, Injectable, Injector } from '@angular/core';
import {
  CapacitorBarcodeScanner,
  CapacitorBarcodeScannerAndroidScanningLibrary,
  CapacitorBarcodeScannerTypeHint,
} from '@capacitor/barcode-scanner';
import { Platform } from '@ionic/angular/platform';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService, PluginErrorLevel } from '#core/native/native-plugin-service';
import { SCANNER_STAND_IN } from './scanner-stand-in';

/** Above every screen, dialog and menu. */
const topmost = 99_999;

/** Reads a QR code with the camera. Nothing comes back when none was read, for whatever reason. */
@Injectable({ providedIn: 'root' })
export class BarcodeService extends NativePluginService {
  private readonly device = inject(Platform);
  private readonly standIn = inject(SCANNER_STAND_IN, { optional: true });

  constructor() {
    super(inject(Injector), 'Barcode', [AppPlatform.ios, AppPlatform.android]);
  }

  /** Browsers have no scanner. */
  get canScan(): boolean {
    return !!this.standIn || this.brxPlatformService.isNative();
  }

  async scan(): Promise<string | undefined> {
    if (this.standIn && !this.brxPlatformService.isNative()) return (await this.standIn.scan()) || undefined;
    if (!this.isSupported(PluginErrorLevel.log)) return undefined;
    // The back button closes the scanner, and not the screen below it.
    const backButton = this.device.backButton.subscribeWithPriority(topmost, () => {});
    try {
      const { ScanResult } = await CapacitorBarcodeScanner.scanBarcode({
        hint: CapacitorBarcodeScannerTypeHint.QR_CODE,
        android: { scanningLibrary: CapacitorBarcodeScannerAndroidScanningLibrary.ZXING },
      });
      return ScanResult || undefined;
    } catch (error) {
      console.error(error);
      return undefined;
    } finally {
      backButton.unsubscribe();
    }
  }
}
