/*
 * Checks scans and turns them into preview data, by rules that differ for each issuing country. A
 * base class holds the common checks and the common fields, and its subclasses fill in or replace
 * the steps in which a country differs. Callers look up a validator by issuer and check the scan
 * before they ask for a preview, because the preview relies on a birth date being there.
 */
import { iso3ToIso2 } from '#core/common/places/country-codes';
import { formatBelgianNationalNumber, formatOcrName, MrzDocumentType } from '#core/common/identity/identity-documents';
import { cardIssuerFor } from '#domain/documents/card-issuer';
import type { MrzRecord, ScannedDate, ScannedDocument } from '#shared/phone/document-scanner';

/** What a scan read, for the person to check. Fields that a country's documents don't tell are missing. */
export interface OcrPreviewData {
  readonly firstname: string;
  readonly lastname: string;
  readonly dateofbirth: string;
  readonly idexpirydate: string;
  readonly placeofbirth: string;
  readonly idcardnumber: string;
  readonly nationality?: string;
  readonly gender?: string;
  readonly nationalnr?: string;
}

/**
 * A scan whose machine-readable part is known to be there, so that the steps below needn't test
 * for it.
 */
type ReadDocument = ScannedDocument & { readonly mrzResult: MrzRecord };

/** Decides whether a scan of a country's documents is complete, and what of it counts. */
export abstract class OcrValidator {
  /**
   * Only names the country in the warning.
   */
  protected abstract readonly country: string;

  /**
   * The order matters: the later checks read the machine-readable part that the first one ensures.
   * A check that throws counts as a failed one, as when a Dutch scan lacks opt1 and cutting it
   * fails.
   */
  isValid(scan: ScannedDocument): boolean {
    const { mrzResult: mrz } = scan;
    try {
      return (
        !!mrz &&
        (mrz.mrzParsed || mrz.mrzVerified) &&
        this.isValidNationalNumber(mrz) &&
        !!mrz.dateOfBirth &&
        this.isComplete({ ...scan, mrzResult: mrz })
      );
    } catch {
      // Without the failure: it may tell what was read.
      console.warn(`${this.country} OCR scan is not valid`);
      return false;
    }
  }

  formatNationalNumber(_mrz: MrzRecord): string | undefined {
    return undefined;
  }

  /**
   * Passes by default, so that countries without a rule for the number, here France and Germany,
   * aren't held up by it.
   */
  isValidNationalNumber(_mrz: MrzRecord): boolean {
    return true;
  }

  /**
   * The country's own fields are spread last and replace the common ones, such as the card number
   * for Belgium. The place loses what follows its first bracket: "GENT (BE)" becomes "GENT " with
   * the space.
   */
  makePreviewObject({ mrzResult: mrz, placeOfBirth, ...scan }: ReadDocument): OcrPreviewData {
    // Present only because isValid refuses scans without it; on an unchecked scan, reading the
    // month would not give a usable date.
    const birth = mrz.dateOfBirth!;
    return {
      firstname: formatOcrName(mrz.secondaryId),
      lastname: formatOcrName(mrz.primaryId),
      // Some people only know the year.
      dateofbirth: writeDate({ ...birth, month: birth.month || 1, day: birth.day || 1 }),
      idexpirydate: writeDate(this.expiryOf({ mrzResult: mrz, ...scan })),
      placeofbirth: placeOfBirth?.description.split('(')[0] ?? '',
      idcardnumber: mrz.documentNumber,
      ...this.ownFields({ mrzResult: mrz, ...scan }),
    };
  }

  protected abstract ownFields(scan: ReadDocument): Partial<OcrPreviewData>;

  /** Passports tell all in their machine-readable lines, cards only on their front. */
  protected isComplete({ mrzResult, documentNumber, dateOfExpiry }: ReadDocument): boolean {
    if (mrzResult.documentType === MrzDocumentType.passport) return !!mrzResult.dateOfExpiry;
    // Documents that are neither passport nor card pass here without further demands.
    return mrzResult.documentType !== MrzDocumentType.idCard || (!!documentNumber && !!dateOfExpiry);
  }

  /**
   * Goes with isComplete: each kind takes its date from the place where that method demanded it.
   * For other kinds it may be missing and is then written as an empty text.
   */
  protected expiryOf({ mrzResult, dateOfExpiry }: ReadDocument): ScannedDate | undefined {
    return mrzResult.documentType === MrzDocumentType.idCard ? dateOfExpiry : mrzResult.dateOfExpiry;
  }
}

class OcrValidatorBE extends OcrValidator {
  protected readonly country = 'BE';

  override formatNationalNumber({ opt2 }: MrzRecord): string {
    return formatBelgianNationalNumber(opt2);
  }

  /**
   * Judges the formatted number, the same text that the preview shows.
   */
  override isValidNationalNumber(mrz: MrzRecord): boolean {
    return cardIssuerFor('BEL').isValidNationalNumber(this.formatNationalNumber(mrz));
  }

  protected override ownFields({ mrzResult: mrz, documentNumber }: ReadDocument): Partial<OcrPreviewData> {
    return {
      nationality: iso3ToIso2(mrz.nationality),
      gender: mrz.gender,
      idcardnumber: documentNumber?.description ?? '',
      nationalnr: this.formatNationalNumber(mrz),
    };
  }

  /**
   * Replaces the common rule for every kind of document: a Belgian passport, too, needs the number
   * outside the machine-readable lines.
   */
  protected override isComplete({ mrzResult, documentNumber }: ReadDocument): boolean {
    return !!mrzResult.dateOfExpiry && !!documentNumber && !!mrzResult.nationality;
  }

  /**
   * The date that isComplete demands here, also for cards. If only one of the two methods changed,
   * a scan could pass without an expiry date in its preview.
   */
  protected override expiryOf({ mrzResult }: ReadDocument): ScannedDate | undefined {
    return mrzResult.dateOfExpiry;
  }
}

class OcrValidatorNL extends OcrValidator {
  protected readonly country = 'NL';

  override formatNationalNumber({ opt1 }: MrzRecord): string {
    // "123456782XX" gives "123456782".
    return opt1.slice(0, 9);
  }

  override isValidNationalNumber(mrz: MrzRecord): boolean {
    return cardIssuerFor('NLD').isValidNationalNumber(this.formatNationalNumber(mrz));
  }

  /**
   * A passport may pass without a separate document number, so the one from the machine-readable
   * lines stands in.
   */
  protected override ownFields({ mrzResult: mrz, documentNumber }: ReadDocument): Partial<OcrPreviewData> {
    return {
      nationality: iso3ToIso2(mrz.nationality),
      gender: mrz.gender,
      idcardnumber: documentNumber?.description ?? mrz.documentNumber,
      nationalnr: this.formatNationalNumber(mrz),
    };
  }

  protected override isComplete(scan: ReadDocument): boolean {
    return super.isComplete(scan) && !!scan.mrzResult.nationality;
  }
}

class OcrValidatorFR extends OcrValidator {
  protected readonly country = 'FR';

  /**
   * Adds no nationality, and leaves the card number to the machine-readable lines.
   */
  protected override ownFields({ mrzResult }: ReadDocument): Partial<OcrPreviewData> {
    return { gender: mrzResult.gender };
  }
}

class OcrValidatorDE extends OcrValidator {
  protected readonly country = 'DE';

  protected override ownFields({ mrzResult: mrz }: ReadDocument): Partial<OcrPreviewData> {
    // Uses the sanitized nationality, in which the scan service has already turned "D" into the
    // three-letter code that the conversion starts from.
    return { nationality: iso3ToIso2(mrz.sanitizedNationality), idcardnumber: mrz.sanitizedDocumentNumber };
  }
}

/**
 * One shared instance for each country will do, as validators keep nothing between calls.
 */
const validators: Readonly<Record<string, OcrValidator | undefined>> = {
  BEL: new OcrValidatorBE(),
  DEU: new OcrValidatorDE(),
  FRA: new OcrValidatorFR(),
  NLD: new OcrValidatorNL(),
};

/** By the country that issued the document. Those of other countries are uploaded instead. */
export function getOcrValidator(issuer: string): OcrValidator | undefined {
  // An unknown issuer gives undefined, which the scan service treats as not valid.
  return validators[issuer];
}

/**
 * Day 5 of month 3 in 2031 becomes "2031-03-05". The parts are joined as they are, without passing
 * through a time zone.
 */
function writeDate(date?: ScannedDate): string {
  const twoDigits = (field: number) => String(field).padStart(2, '0');
  return date ? `${date.year}-${twoDigits(date.month)}-${twoDigits(date.day)}` : '';
}
