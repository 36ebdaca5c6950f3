/*
 * Turns the kind of a scanned document into a named analytics event and sends it without
 * parameters. A kind that has no name is passed over in silence.
 */
import { inject, Injectable } from '@angular/core';
import { AnalyticsService } from '#core/analytics/analytics-service';
import type { ValueOf } from '#core/common/values/value-of';

export const ScanAnalyticsEvent = {
  idCard: 'microblink_idcard',
  passport: 'microblink_passport',
  bank: 'microblink_bank',
} as const;
/**
 * Shares its name with the constant, so one import brings both the values and their type.
 */
export type ScanAnalyticsEvent = ValueOf<typeof ScanAnalyticsEvent>;

/** Counts scans, and nothing of what they read. */
@Injectable({ providedIn: 'root' })
export class ScanLoggingController {
  private readonly analytics = inject(AnalyticsService);

  logMicroBlinkEvent(name?: ScanAnalyticsEvent): void {
    if (name) this.analytics.logEvent({ name, params: {} });
  }

  /**
   * 1 is a card and 2 up to and including 6 are passports; 0 or 7 gives undefined, and nothing is
   * logged.
   */
  getBlinkIdTypeEvent(documentType: number): ScanAnalyticsEvent | undefined {
    if (documentType === 1) return ScanAnalyticsEvent.idCard;
    return documentType >= 2 && documentType <= 6 ? ScanAnalyticsEvent.passport : undefined;
  }

  logBlinkIdScannedEvent(documentType: number): void {
    this.logMicroBlinkEvent(this.getBlinkIdTypeEvent(documentType));
  }

  logBlinkCardScannedEvent(): void {
    this.logMicroBlinkEvent(ScanAnalyticsEvent.bank);
  }
}
