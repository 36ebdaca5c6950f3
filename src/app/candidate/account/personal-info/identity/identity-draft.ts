import { computed, inject, signal } from '@angular/core';
import { getAge, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { minimumAge } from '#core/common/identity/minimum-age';
import { tidyNationalNumber, toPlainNumber } from '#core/common/identity/national-numbers';
import { Country } from '#core/common/places/country';
import { iso2ToIso3 } from '#core/common/places/country-codes';
import type { IdCardInfo } from '#domain/documents/candidate-id-card-service';
import { cardIssuerFor, type IdentityField } from '#domain/documents/card-issuer';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import type { IdentityUploadData, OcrIdentityData } from '../identity-flow/identity-flow-result';
import { type IdentityFields, identityOf, toParts, withCard, withoutDocument, withScan } from './identity-fields';

interface NewPicture {
  readonly url: string;
  readonly file: File;
}

/** What somebody types on the identity page or a new document brings, and whether it can be saved. A field of the page. */
export class IdentityDraft {
  private readonly ctrl = inject(AccountCandidateController);
  private readonly candidate = this.ctrl.candidate;
  readonly needsCardNumber = !!this.ctrl.features['needidcardnumber'];
  /** The country where somebody works, whatever document they show. */
  private readonly work = cardIssuerFor(iso2ToIso3(this.candidate.country));
  readonly asksForNumber = this.work.asksForNumber;
  /** Germany asks for neither pictures nor the day on which the document ends. */
  readonly asksForDocument = this.candidate.country !== Country.Germany;
  readonly asksForIssueDate = this.candidate.country === Country.France;

  readonly fields = signal<IdentityFields>(identityOf(this.candidate));
  private readonly stored = signal(this.fields());
  /** What the document on record says, or the one that was scanned since. */
  private readonly settled = signal(this.fields());
  private readonly isValidated = signal(false);
  readonly front = signal<NewPicture | undefined>(undefined);
  readonly back = signal<NewPicture | undefined>(undefined);
  private readonly scan = signal<OcrIdentityData | undefined>(undefined);
  private readonly hasUploaded = signal(false);

  /** People who work across the border have the number of either country. */
  private readonly issuers = computed(() => [this.work, this.cardIssuer()]);
  private readonly cardIssuer = computed(() => {
    const { idcardissuer, nationality } = this.fields();
    return cardIssuerFor(idcardissuer || iso2ToIso3(nationality));
  });
  readonly keyboard = computed(() => (this.issuers().some(({ hasLetters }) => hasLetters) ? 'text' : 'numeric'));

  /** Uploaded pictures belong to another document: what the old one settled is open again. */
  readonly isReadOnly = computed(() => !this.hasUploaded() && (!!this.candidate.hasocr || this.isValidated()));
  readonly isNumberValid = computed(() => {
    const { nationalnr, dateofbirth } = this.fields();
    if (this.asksForNumber === 'elsewhere' || this.isLocked('nationalnr')) return true;
    if (!nationalnr.trim()) return this.asksForNumber === 'if known';
    const holder = { dayOfBirth: dateofbirth ? parseApiDate(dateofbirth) : undefined };
    return this.issuers().some((issuer) => issuer.isValidNationalNumber(nationalnr, holder));
  });
  readonly isTooYoung = computed(() => {
    const { dateofbirth } = this.fields();
    return !!dateofbirth && getAge(dateofbirth) < minimumAge;
  });
  readonly hasExpired = computed(() => {
    const { idexpirydate } = this.fields();
    return this.asksForDocument && !!idexpirydate && isPastDay(idexpirydate);
  });
  readonly hasChanged = computed(
    () =>
      !!this.scan() ||
      !!this.front() ||
      !!this.back() ||
      JSON.stringify(this.fields()) !== JSON.stringify(this.stored()),
  );
  readonly canSave = computed(() => {
    const { nationality, landofbirth, placeofbirth, dateofbirth, idcardnumber, idexpirydate, issueDate } =
      this.fields();
    const now = new Date();
    return (
      this.hasChanged() &&
      !!nationality &&
      !!landofbirth &&
      !!placeofbirth.trim() &&
      !!dateofbirth &&
      !this.isTooYoung() &&
      this.isNumberValid() &&
      (!this.needsCardNumber || !!idcardnumber.trim()) &&
      (!this.asksForDocument || !!idexpirydate) &&
      // A document that has run out is refused only when it is new: other mistakes can be put right before the next one.
      !(this.hasExpired() && (this.scan() || this.hasUploaded())) &&
      (!this.asksForIssueDate || (!!issueDate && parseApiDate(issueDate) <= now))
    );
  });

  load(card: IdCardInfo): void {
    this.isValidated.set(card.isValidated);
    this.fields.update((fields) => withCard(fields, card));
    this.stored.set(this.fields());
    this.settled.set(this.fields());
  }

  /** What the document settled stays as it is, unless it settled nothing. */
  isLocked(field: IdentityField & keyof IdentityFields): boolean {
    return this.isReadOnly() && this.cardIssuer().isLocked(field) && !!this.settled()[field];
  }

  change(fields: Partial<IdentityFields>): void {
    this.fields.update((before) => ({ ...before, ...fields }));
  }

  /** A place lies in the country that was chosen with it, or first after it, unless a document names it. */
  changeLandOfBirth(landofbirth: string): void {
    const known = this.fields().landofbirth;
    const keepsPlace = !known || landofbirth === known || this.candidate.hasocr || this.scan();
    this.change({ landofbirth, ...(!keepsPlace && { placeofbirth: '' }) });
  }

  typeNumber(text: string | null): void {
    const number = (text ?? '').toUpperCase();
    // New dots would take the cursor to the end, away from a digit that is being corrected.
    const isTypedOn = toPlainNumber(number).startsWith(toPlainNumber(this.fields().nationalnr));
    this.change({ nationalnr: isTypedOn ? this.work.formatNationalNumber(number) : number });
  }

  /** A valid number may tell the birthday and the gender, if they are not known yet. */
  finishNumber(): void {
    const { nationalnr, dateofbirth, gender } = this.fields();
    if (nationalnr !== this.stored().nationalnr) this.change({ nationalnr: tidyNationalNumber(nationalnr) });
    const told = this.isNumberValid() && this.work.birthDataOf(this.fields().nationalnr);
    if (told) this.change({ dateofbirth: dateofbirth || told.dateofbirth, gender: gender || told.gender });
  }

  takePictures(data: IdentityUploadData): void {
    this.takePicture('front', { url: data.front, file: data.frontBlob });
    this.takePicture('back', { url: data.back, file: data.backBlob });
    this.change({
      ...(data.idCardType && { idcardtype: data.idCardType }),
      ...(data.selectedNationality && { nationality: data.selectedNationality }),
    });
  }

  /** A new picture shows another document. */
  takePicture(side: 'front' | 'back', picture: NewPicture): void {
    this[side].set(picture);
    if (!this.hasUploaded()) this.change(withoutDocument(this.fields(), this.stored()));
    this.scan.set(undefined);
    this.hasUploaded.set(true);
  }

  /** False if the document has the number of somebody else: then nothing of it is taken. */
  takeScan(scan: OcrIdentityData): boolean {
    const issuer = cardIssuerFor(scan.cardIssuer);
    const fields = withScan(this.fields(), scan, this.candidate.country);
    const known = this.stored().nationalnr;
    const isOther = issuer.toStoredNumber(known) !== issuer.toStoredNumber(fields.nationalnr);
    const isScanned = fields.nationalnr === scan.nationalnr;
    if (issuer.needsToCheckForDoubleNationalNumber() && known && isScanned && isOther) return false;
    // Pictures that were chosen before show another document.
    this.front.set(newPicture(scan.fullDocumentFrontImage, scan.fullDocumentFrontImageBlob));
    this.back.set(newPicture(scan.fullDocumentBackImage, scan.fullDocumentBackImageBlob));
    this.hasUploaded.set(false);
    this.scan.set(scan);
    this.fields.set(fields);
    this.settled.set(fields);
    return true;
  }

  /** As the older road wants it. An earlier scan counts until pictures take its place. */
  parts(): Record<string, string> {
    const { country, hasocr, ocr } = this.candidate;
    return toParts(this.fields(), country, this.scan(), hasocr && !this.hasUploaded() ? ocr : undefined);
  }
}

function newPicture(url?: string, file?: File): NewPicture | undefined {
  return url && file ? { url, file } : undefined;
}
