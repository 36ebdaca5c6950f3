import { inject, Injectable, InjectionToken, Injector } from '@angular/core';
import { registerPlugin } from '@capacitor/core';
import { AppPlatform } from '#core/common/app/app-platform';
import { NativePluginService } from '#core/native/native-plugin-service';
import { outsideServices } from '#core/settings/build-settings';
import { Refusal } from '#core/transport/refusal';

interface ScannedText {
  readonly description: string;
}

export interface ScannedDate {
  readonly day: number;
  readonly month: number;
  readonly year: number;
}

/** The lines at the bottom or the back of a document that machines read. */
export interface MrzRecord {
  /** 1 is an identity card, 2 a passport. */
  readonly documentType: number;
  readonly primaryId: string;
  readonly secondaryId: string;
  readonly issuer: string;
  readonly sanitizedIssuer: string;
  readonly nationality: string;
  readonly sanitizedNationality: string;
  readonly documentNumber: string;
  readonly sanitizedDocumentNumber: string;
  readonly dateOfBirth?: ScannedDate;
  readonly dateOfExpiry?: ScannedDate;
  readonly gender: string;
  readonly opt1: string;
  readonly opt2: string;
  readonly mrzText: string;
  readonly mrzParsed: boolean;
  readonly mrzVerified: boolean;
}

/** Pictures are base64 text of a JPEG. */
export interface ScannedDocument {
  readonly mrzResult?: MrzRecord;
  readonly documentNumber?: ScannedText;
  readonly placeOfBirth?: ScannedText;
  readonly dateOfExpiry?: ScannedDate;
  readonly residentialStatus?: ScannedText;
  readonly fullDocumentFrontImage?: string;
  readonly fullDocumentBackImage?: string;
  readonly fullDocumentImage?: string;
  readonly faceImage?: string;
}

export interface ScannedBankCard {
  readonly owner?: string;
  readonly iban?: string;
  readonly firstSideFullDocumentImage?: string;
  readonly secondSideFullDocumentImage?: string;
}

export interface ScannerPlugin {
  scanId(options: object): Promise<{ readonly results: readonly ScannedDocument[] }>;
  scanBankCard(options: object): Promise<{ readonly results: readonly ScannedBankCard[] }>;
}

const idOptions = {
  returnFullDocumentImage: true,
  returnFaceImage: true,
  fullDocumentImageDpi: 350,
  allowUnverifiedMrzResults: false,
  allowUnparsedMrzResults: false,
  anonymizationMode: 0,
};
const bankCardOptions = {
  returnFullDocumentImage: true,
  extractIban: true,
  extractOwner: true,
  extractCvv: false,
  extractExpiryDate: false,
};

/** Scans documents where there is no camera. The shipped app has none. */
export const DOCUMENT_SCANNER_STAND_IN = new InjectionToken<ScannerPlugin>('DOCUMENT_SCANNER_STAND_IN');

/** Reads identity documents and bank cards with the camera. What it reads is never logged. */
@Injectable({ providedIn: 'root' })
export class DocumentScanner extends NativePluginService {
  private readonly standIn = inject(DOCUMENT_SCANNER_STAND_IN, { optional: true });
  private readonly plugin = registerPlugin<ScannerPlugin>('DocumentScanner');

  constructor() {
    super(inject(Injector), 'DocumentScanner', [AppPlatform.ios, AppPlatform.android]);
  }

  /** An empty list when the person left the scanner. */
  scanId(): Promise<readonly ScannedDocument[]> {
    return this.scan((scanner, licence) => scanner.scanId({ ...idOptions, ...licence }));
  }

  scanBankCard(): Promise<readonly ScannedBankCard[]> {
    return this.scan((scanner, licence) => scanner.scanBankCard({ ...bankCardOptions, ...licence }));
  }

  private async scan<Result>(
    read: (scanner: ScannerPlugin, licence: object) => Promise<{ readonly results: readonly Result[] }>,
  ): Promise<readonly Result[]> {
    const standIn = this.brxPlatformService.isNative() ? null : this.standIn;
    if (!standIn && !this.supportedPlatforms.has(this.brxPlatformService.platform)) throw noScanner();
    try {
      return (await read(standIn ?? this.plugin, { licenceKey: outsideServices.scannerKey })).results;
    } catch {
      throw noScanner();
    }
  }
}

const noScanner = () => new Refusal([{ message: 'ocr.noScanner' }]);
