import type { Country } from '#core/common/places/country';
import { type DateValue, dateTimeToDateString } from '#core/common/dates/dates';
import { iso2ToIso3 } from '#core/common/places/country-codes';
import type { Candidate } from '#core/models/candidate';
import type { IdCardUpdateRequest, IdCardInfo } from '#domain/documents/candidate-id-card-service';
import { cardIssuerFor } from '#domain/documents/card-issuer';
import type { OcrIdentityData } from '../identity-flow/identity-flow-result';

/** What an identity document says of somebody. Days are texts such as "2031-03-05"; what is unknown is empty. */
export interface IdentityFields {
  readonly nationality: string;
  readonly landofbirth: string;
  readonly placeofbirth: string;
  readonly dateofbirth: string;
  readonly gender: string;
  readonly maried: string;
  readonly nationalnr: string;
  readonly idcardnumber: string;
  readonly idexpirydate: string;
  readonly issueDate: string;
  readonly idcardtype: number | null;
  /** The country that issued it, in three letters. */
  readonly idcardissuer: string;
}

const day = (date?: DateValue | null) => (date ? dateTimeToDateString(date) : '');

export function identityOf(candidate: Candidate): IdentityFields {
  return {
    nationality: candidate.nationality ?? '',
    landofbirth: candidate.landofbirth ?? '',
    placeofbirth: candidate.placeofbirth ?? '',
    dateofbirth: day(candidate.dateofbirth),
    gender: candidate.gender ?? '',
    maried: candidate.maried ?? '',
    nationalnr: candidate.nationalnr ?? '',
    idcardnumber: candidate.idcardnumber ?? '',
    idexpirydate: day(candidate.idexpirydate),
    issueDate: '',
    idcardtype: candidate.idcardtype ?? null,
    idcardissuer: candidate.idcardissuer ?? '',
  };
}

/** The stored card knows better, where it knows anything. */
export function withCard(fields: IdentityFields, card: IdCardInfo): IdentityFields {
  return {
    ...fields,
    nationality: card.nationality || fields.nationality,
    landofbirth: fields.landofbirth || card.countryOfBirth || '',
    placeofbirth: card.cityOfBirth || fields.placeofbirth,
    dateofbirth: day(card.dateOfBirth) || fields.dateofbirth,
    gender: card.gender || fields.gender,
    nationalnr: card.nationalNr || fields.nationalnr,
    idcardnumber: fields.idcardnumber || card.number || '',
    idexpirydate: day(card.expiryDate) || fields.idexpirydate,
    issueDate: day(card.issueDate),
    idcardtype: card.type ?? fields.idcardtype,
  };
}

/** Pictures of another document: what the former one said goes, what somebody has typed since stays. */
export function withoutDocument(fields: IdentityFields, before: IdentityFields): Partial<IdentityFields> {
  const typed = (field: 'idcardnumber' | 'idexpirydate' | 'issueDate') =>
    fields[field] === before[field] ? '' : fields[field];
  return {
    idcardissuer: '',
    idcardnumber: typed('idcardnumber'),
    idexpirydate: typed('idexpirydate'),
    issueDate: typed('issueDate'),
  };
}

/**
 * A document that doesn't carry something leaves what was known of it. In France the number is that of the social
 * security, which no document of another country tells. Neighbours keep the number of the country where they work.
 */
export function withScan(fields: IdentityFields, scan: OcrIdentityData, country: Country): IdentityFields {
  const work = cardIssuerFor(iso2ToIso3(country));
  const isOfNeighbour = scan.cardIssuer !== iso2ToIso3(country);
  const hasNumber = isOfNeighbour && work.isValidNationalNumber(fields.nationalnr);
  const tellsNumber = work.asksForNumber !== 'elsewhere' && !hasNumber;
  return {
    ...fields,
    nationality: scan.nationality || fields.nationality,
    placeofbirth: scan.placeofbirth.trim() || fields.placeofbirth,
    dateofbirth: scan.dateofbirth,
    gender: scan.gender || fields.gender,
    nationalnr: (tellsNumber && scan.nationalnr) || fields.nationalnr,
    idcardnumber: scan.idcardnumber,
    idexpirydate: scan.idexpirydate,
    issueDate: '',
    idcardtype: scan.idcardtype,
    idcardissuer: scan.cardIssuer,
  };
}

/**
 * As the older road wants it: just what is known. Who need not have a number may also lose it. The text of an earlier
 * scan goes along, or what it settled would be open again.
 */
export function toParts(
  fields: IdentityFields,
  country: Country,
  scan?: OcrIdentityData,
  earlierText?: string,
): Record<string, string> {
  const { nationalnr, idcardnumber, idcardtype, idcardissuer, issueDate: _, ...others } = fields;
  const ocr = scan?.mrzText ?? earlierText;
  const work = cardIssuerFor(iso2ToIso3(country));
  const parts: Record<string, string> = {
    ...others,
    idcardnumber: idcardnumber.trim(),
    nationalnr: work.toStoredNumber(nationalnr),
    idcardtype: String(idcardtype ?? ''),
    ...(ocr && { ocr, idcardissuer }),
    ...(scan && { firstName: scan.firstname, lastName: scan.lastname }),
  };
  const mayBeEmpty = (name: string) => name === 'nationalnr' && work.asksForNumber !== 'always';
  return Object.fromEntries(Object.entries(parts).filter(([name, value]) => value || mayBeEmpty(name)));
}

/** The same for the newer road, which has names of its own. */
export function getInfoForIdCardRequest(
  parts: Readonly<Record<string, string | undefined>>,
  issueDate?: string,
): IdCardUpdateRequest {
  return {
    nationality: parts['nationality'],
    countryOfBirth: parts['landofbirth'],
    cityOfBirth: parts['placeofbirth'],
    expiryDate: parts['idexpirydate'],
    gender: parts['gender'],
    nationalNr: parts['nationalnr'],
    ocr: parts['ocr'],
    dateOfBirth: parts['dateofbirth'],
    number: parts['idcardnumber'],
    type: parts['idcardtype'] ? Number(parts['idcardtype']) : undefined,
    firstName: parts['firstName'],
    lastName: parts['lastName'],
    issueDate: issueDate || null,
  };
}
