import { inject, Injectable } from '@angular/core';
import { DocumentScanner, type ScannedBankCard } from '#shared/phone/document-scanner';
import { ScanLoggingController } from '#candidate/account/scan/scan-logging-controller';

/** Reads a bank card. Nothing comes back when the person left the scanner. */
@Injectable({ providedIn: 'root' })
export class BankCardScanService {
  private readonly scanner = inject(DocumentScanner);
  private readonly scanLogging = inject(ScanLoggingController);

  async scan(): Promise<ScannedBankCard | undefined> {
    const [card] = await this.scanner.scanBankCard();
    if (card) this.scanLogging.logBlinkCardScannedEvent();
    return card;
  }
}

/** All that was read but the pictures. It may hold the number of the card: it is sent, and never logged. */
export function scanResultToJsonString(card: ScannedBankCard): string {
  return JSON.stringify({ ...card, firstSideFullDocumentImage: '', secondSideFullDocumentImage: '' });
}
