/*
 * Runs the scan service together with the real country validators, while the scanner and the
 * logging are replaced by fakes. One helper builds a complete document that each case alters in a
 * detail, and another lets the fake scanner return it. The cases cover the preview for each
 * country, refusals, the kind of document and the pictures on German ones.
 */
import { TestBed } from '@angular/core/testing';
import { DocumentScanner, type MrzRecord, type ScannedDocument } from '#shared/phone/document-scanner';
import { getOcrValidator } from './ocr-validators';
import { OcrScanService } from './ocr-scan-service';
import { ScanLoggingController } from './scan-logging-controller';

/**
 * The machine-readable lines expire in 2031 and the front in 2032, so the expected date shows
 * which of the two was used.
 */
const day = { day: 5, month: 3, year: 2031 };
/**
 * The Dutch number is the first nine characters of opt1. The Belgian one is opt2, whose last two
 * digits check the rest: 850730033 leaves 69 when divided by 97, and 97 - 69 = 28.
 */
const numbers: Partial<MrzRecord> = { opt1: '123456782XX', opt2: '85073003328' };

/**
 * What is spread later wins, so a case can overwrite a default or, with undefined, take it away.
 */
function scanOf(issuer: string, mrz: Partial<MrzRecord> = {}, fields: Partial<ScannedDocument> = {}): ScannedDocument {
  return {
    documentNumber: { description: '592-1' },
    dateOfExpiry: { ...day, year: 2032 },
    placeOfBirth: { description: 'GENT (BE)' },
    fullDocumentFrontImage: 'front',
    mrzResult: {
      documentType: 1,
      primaryId: 'VAN<DEN<BERG',
      secondaryId: 'AN',
      sanitizedIssuer: issuer,
      nationality: issuer,
      sanitizedNationality: issuer,
      documentNumber: 'MRZ1',
      sanitizedDocumentNumber: 'MRZ1',
      dateOfBirth: { day: 0, month: 0, year: 1990 },
      dateOfExpiry: day,
      gender: 'F',
      mrzParsed: true,
      ...numbers,
      ...mrz,
    } as MrzRecord,
    ...fields,
  };
}

/**
 * The reset lets a single test scan more than once, each time with a new service and its own
 * results.
 */
async function scan(results: readonly ScannedDocument[], documentType = 1) {
  TestBed.resetTestingModule().configureTestingModule({
    providers: [
      { provide: DocumentScanner, useValue: { scanId: () => Promise.resolve(results) } },
      { provide: ScanLoggingController, useValue: { logBlinkIdScannedEvent: () => {} } },
    ],
  });
  return TestBed.inject(OcrScanService).scan(documentType);
}

describe('a scanned identity document', () => {
  // A birth date with month 0 and day 0 becomes the first of January. The place is cut at the
  // bracket, which leaves the space before it.
  it.each([
    [
      'BEL',
      {
        nationality: 'BE',
        gender: 'F',
        nationalnr: '85.07.30-033.28',
        idcardnumber: '592-1',
        idexpirydate: '2031-03-05',
      },
    ],
    [
      'NLD',
      { nationality: 'NL', gender: 'F', nationalnr: '123456782', idcardnumber: '592-1', idexpirydate: '2032-03-05' },
    ],
    ['FRA', { gender: 'F', idcardnumber: 'MRZ1', idexpirydate: '2032-03-05' }],
    ['D', { nationality: 'DE', idcardnumber: 'MRZ1', idexpirydate: '2032-03-05' }],
  ])('of %s gives what its country prints', async (issuer, own) => {
    // The issuer is taken from the returned scan, where "D" has become "DEU": there is no
    // validator under "D".
    const { mrzResult, ...rest } = (await scan([scanOf(issuer)]))!;
    expect(getOcrValidator(mrzResult!.sanitizedIssuer)!.makePreviewObject({ mrzResult: mrzResult!, ...rest })).toEqual({
      firstname: 'An',
      lastname: 'Van Den Berg',
      dateofbirth: '1990-01-01',
      placeofbirth: 'GENT ',
      ...own,
    });
  });

  // Each document fails at a different point. The Belgian number ends in 29 instead of 28, the
  // missing opt1 makes the Dutch check throw, and Poland has no validator.
  it.each([
    ['a Belgian card with a wrong number', scanOf('BEL', { opt2: '85073003329' })],
    ['a Dutch card without its number', scanOf('NLD', { opt1: undefined })],
    ['a French card without its expiry date', scanOf('FRA', {}, { dateOfExpiry: undefined })],
    ['a card that was not read for sure', scanOf('DEU', { mrzParsed: false })],
    ['a card of another country', scanOf('POL')],
  ])('is refused: %s', async (_, document) => {
    // A check that throws writes a warning, which would clutter the test output.
    vi.spyOn(console, 'warn').mockReturnValue();
    await expect(scan([document])).rejects.toThrow('ocr.unsuccessfulscan');
    vi.restoreAllMocks();
  });

  it('has to be of the kind that was asked for, and may be none at all', async () => {
    await expect(scan([scanOf('NLD', { documentType: 2 })])).rejects.toThrow('ocr.mrzscan.unsupportedDocument');
    expect(await scan([])).toBeUndefined();
  });

  it.each(['D', 'DE', 'DEU'])('loses its pictures when Germany ("%s") issued it', async (issuer) => {
    expect(await scan([scanOf(issuer)])).toMatchObject({ fullDocumentFrontImage: '', faceImage: '' });
  });
});
