/*
 * Gets documents from the scanner, takes the first of the kind that was asked for, brings German
 * country codes into one form and has the issuer's validator judge the result. An empty scan ends
 * quietly, while a wrong kind or an incomplete document ends in a refusal.
 */
import { inject, Injectable } from '@angular/core';
import { OcrError } from '#core/common/identity/identity-documents';
import { Refusal } from '#core/transport/refusal';
import { DocumentScanner, type ScannedDocument } from '#shared/phone/document-scanner';
import { getOcrValidator } from './ocr-validators';
import { ScanLoggingController } from './scan-logging-controller';

const german = 'DEU';

/** Scans identity documents, and lets through what is complete. */
@Injectable({ providedIn: 'root' })
export class OcrScanService {
  private readonly scanner = inject(DocumentScanner);
  private readonly scanLogging = inject(ScanLoggingController);

  /** Nothing when the person left the scanner. */
  async scan(documentType: number): Promise<ScannedDocument | undefined> {
    const results = await this.scanIdWithOCR();
    if (!results.length) return undefined;
    const result = results.find(({ mrzResult }) => mrzResult?.documentType === documentType);
    // Counted before the outcome is known, under the kind that was asked for, so refused scans
    // count too.
    this.scanLogging.logBlinkIdScannedEvent(documentType);
    if (!result) throw new Refusal([{ message: OcrError.unsupportedDocument }]);
    // Has to come before the check: validators are found by "DEU", and a scan that still says "D"
    // would be refused.
    const scan = this.sanitizeResult(result);
    if (!this.isValidScan(scan)) throw new Refusal([{ message: 'ocr.unsuccessfulscan' }]);
    return scan;
  }

  scanIdWithOCR(): Promise<readonly ScannedDocument[]> {
    return this.scanner.scanId();
  }

  isValidScan(scan: ScannedDocument): boolean {
    // A scan without machine-readable lines, or from a country without a validator, is not valid.
    return getOcrValidator(scan.mrzResult?.sanitizedIssuer ?? '')?.isValid(scan) ?? false;
  }

  /** Germany forbids copies of its documents: their pictures go no further. */
  sanitizeResult(scan: ScannedDocument): ScannedDocument {
    const { mrzResult: mrz } = scan;
    if (!mrz) return scan;
    const isIssuer = ['D', 'DE', german].includes(mrz.sanitizedIssuer);
    const isNationality = ['D', german].includes(mrz.sanitizedNationality);
    // Builds a copy and leaves the scanner's object as it was. Issuer and nationality are judged
    // apart: a German document of a foreigner loses its pictures, a French document of a German
    // keeps them.
    return {
      ...scan,
      mrzResult: {
        ...mrz,
        ...(isIssuer && { issuer: german, sanitizedIssuer: german }),
        ...(isNationality && { nationality: german, sanitizedNationality: german }),
      },
      ...(isIssuer && {
        faceImage: '',
        fullDocumentBackImage: '',
        fullDocumentFrontImage: '',
        fullDocumentImage: '',
      }),
    };
  }
}
