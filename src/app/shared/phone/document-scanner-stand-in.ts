import { inject, Injectable } from '@angular/core';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import type { MrzRecord, ScannedBankCard, ScannedDocument, ScannerPlugin } from './document-scanner';

/** One white point. */
const picture =
  '/9j/4AAQSkZJRgABAQEASABIAAD/2wBDAP//////////////////////////////////////////////////////////////////////////////////////wAALCAABAAEBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAACf/EABQQAQAAAAAAAAAAAAAAAAAAAAD/2gAIAQEAAD8AN//Z';

const pictures = { fullDocumentFrontImage: picture, fullDocumentBackImage: picture, faceImage: picture };

function mrz(issuer: string, given: Partial<MrzRecord>): MrzRecord {
  const number = given.documentNumber ?? 'DEMO12345';
  return {
    documentType: 1,
    primaryId: 'JANSSENS',
    secondaryId: 'LOTTE',
    issuer,
    sanitizedIssuer: issuer,
    nationality: issuer,
    sanitizedNationality: issuer,
    documentNumber: number,
    sanitizedDocumentNumber: number,
    dateOfBirth: { day: 14, month: 2, year: 2000 },
    dateOfExpiry: { day: 30, month: 6, year: 2034 },
    gender: 'F',
    opt1: '',
    opt2: '',
    mrzText: `ID${issuer}${number}`,
    mrzParsed: true,
    mrzVerified: true,
    ...given,
  };
}

const details = {
  ...pictures,
  documentNumber: { description: 'DEMO12345' },
  dateOfExpiry: { day: 30, month: 6, year: 2034 },
};

const documents: Readonly<Record<string, ScannedDocument>> = {
  'Belgian card': {
    ...details,
    placeOfBirth: { description: 'Leuven (BE)' },
    mrzResult: mrz('BEL', { opt2: '00021400209' }),
  },
  'Dutch card': { ...details, mrzResult: mrz('NLD', { opt1: '123456782' }) },
  'French card': { ...details, mrzResult: mrz('FRA', {}) },
  'German card': { ...details, mrzResult: mrz('D', {}) },
  'Dutch passport': { ...details, mrzResult: mrz('NLD', { documentType: 2, opt1: '123456782' }) },
  'Unreadable card': { ...details, mrzResult: mrz('BEL', { opt2: '1' }) },
};

const bankCards: Readonly<Record<string, ScannedBankCard>> = {
  'Bank card': { owner: 'Lotte Janssens', iban: 'BE68539007547034', firstSideFullDocumentImage: picture },
};

/** Asks what lies before the camera, for development and journeys. */
@Injectable({ providedIn: 'root' })
export class DocumentScannerStandIn implements ScannerPlugin {
  private readonly alerts = inject(BrxAlertService);

  scanId(): Promise<{ results: readonly ScannedDocument[] }> {
    return this.choose(documents);
  }

  scanBankCard(): Promise<{ results: readonly ScannedBankCard[] }> {
    return this.choose(bankCards);
  }

  private async choose<Scan>(scans: Readonly<Record<string, Scan>>): Promise<{ results: readonly Scan[] }> {
    const { value } = await this.alerts.alertP({
      header: 'Scanner',
      message: 'What lies before the camera?',
      buttons: [...Object.keys(scans), 'No scanner', 'Cancel'].map((name) => ({ text: name, value: name })),
    });
    if (value === 'No scanner') throw new Error(value);
    const scan = scans[value ?? ''];
    return { results: scan ? [scan] : [] };
  }
}
