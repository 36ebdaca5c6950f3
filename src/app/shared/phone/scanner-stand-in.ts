import { inject, Injectable, InjectionToken } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';

/** Reads codes where there is no camera. The shipped app has none. */
export const SCANNER_STAND_IN = new InjectionToken<ScannerStandIn>('SCANNER_STAND_IN');

/** Asks for the text of the code, for development and journeys. */
@Injectable({ providedIn: 'root' })
export class ScannerStandIn {
  private readonly alerts = inject(BrxAlertService);

  async scan(): Promise<string | undefined> {
    const { value, data } = await this.alerts.alertP<{ code?: string }>({
      header: 'Scanner',
      message: 'What does the QR code say?',
      inputs: [{ name: 'code', attributes: { 'aria-label': 'QR code' } }],
      buttons: ['Cancel', 'Scan'],
    });
    return value === 'Scan' ? data?.code : undefined;
  }
}
