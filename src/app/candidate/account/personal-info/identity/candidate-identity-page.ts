import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { iso2ToIso3 } from '#core/common/places/country-codes';
import { currentYearPlus, isPastDay, parseApiDate } from '#core/common/dates/dates';
import { formatBelgianNationalNumber } from '#core/common/identity/identity-documents';
import { tidyNationalNumber, toPlainNumber } from '#core/common/identity/national-numbers';
import { padToNineDigits } from '#core/common/values/text-rules';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Door, inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { answerOf } from '#core/transport/answer-of';
import { succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Row } from '#design-system/row/row';
import { TextInput } from '#design-system/text-input/text-input';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import { type CountryEntry, SharedCountriesService } from '#domain/country/shared-countries-service';
import { CandidateIdCardService } from '#domain/documents/candidate-id-card-service';
import { cardIssuerFor, type IdentityField } from '#domain/documents/card-issuer';
import type { IdCardType } from '#domain/master-data/master-data-lists';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { urlToFile } from '#shared/documents/upload/files';
import { UploadAction, uploadButtons } from '#shared/documents/upload/upload-actions';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CameraService } from '#shared/phone/camera-service';
import { CityFinderModal, type FoundCity } from '#shared/places/location/city-finder-modal';
import { PaperPicture } from '#candidate/account/papers/paper-picture';
import type { IdentityUploadData, OcrIdentityData } from '../identity-flow/identity-flow-result';
import { IdentityInstructionsNavManager } from '../identity-flow/identity-instructions-nav-manager';
import { belgianBirthData } from './belgian-birth-data';
import { genders, maritalChoices } from './identity-choices';
import {
  type IdentityFields,
  identityOf,
  getInfoForIdCardRequest,
  toParts,
  withCard,
  withoutDocument,
  withScan,
} from './identity-fields';
import { type InvalidNature, invalidNature } from './invalid-nature';

interface NewPicture {
  readonly url: string;
  readonly file: File;
}

/** Somebody may have to scan their card before they can go on. */
const place = new Door<{ readonly requireOcr?: boolean }>(`${CandidateRoutes.identity}?requireOcr`);

/** Who a candidate is before the law, and the document that proves it. */
@Component({
  selector: 'brx-identity-candidate',
  imports: [
    Alert,
    Button,
    DatePicker,
    FormErrors,
    FormsModule,
    PaperPicture,
    Row,
    ScreenFrame,
    TextInput,
    TranslatePipe,
  ],
  templateUrl: './candidate-identity-page.html',
  styleUrl: './candidate-identity-page.scss',
})
export class CandidateIdentityPage extends BasePage {
  readonly screenName = 'Settings-identity';
  override readonly route = CandidateRoutes.identity;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly actionSheets = inject(ActionSheetService);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly alerts = inject(BrxAlertService);
  private readonly camera = inject(CameraService);
  private readonly countriesService = inject(SharedCountriesService);
  private readonly idCardService = inject(CandidateIdCardService);
  private readonly identityNavManager = inject(IdentityInstructionsNavManager);
  private readonly modalService = inject(BrxModalService);
  private readonly platform = inject(BrxPlatformService);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly selectorService = inject(BrxSelectorService);
  private readonly requireOcr = !!inputOf(place)?.requireOcr;

  protected readonly candidate = signal(this.ctrl.candidate);
  protected readonly isIn = (country: Country) => this.candidate().country === country;
  protected readonly country = Country;
  protected readonly needsCardNumber = !!this.features['needidcardnumber'];
  protected readonly yesterday = new Date(Date.now() - 24 * 60 * 60 * 1000);
  protected readonly today = new Date();
  protected readonly latest = new Date(currentYearPlus(30), 11, 31);

  private readonly countries = signal<readonly CountryEntry[]>([]);
  private readonly idCardTypes = signal<readonly IdCardType[]>([]);
  protected readonly nature = signal<InvalidNature | undefined>(undefined);
  readonly isIdValidated = signal(false);
  /** What is written on the screen, and what was there before. */
  readonly identity = signal<IdentityFields>(identityOf(this.candidate()));
  private readonly original = signal<IdentityFields>(identityOf(this.candidate()));
  /** What the document on record says, or the one that was scanned since. */
  private readonly settled = signal<IdentityFields>(this.original());
  readonly front = signal<NewPicture | undefined>(undefined);
  readonly back = signal<NewPicture | undefined>(undefined);
  private readonly scan = signal<OcrIdentityData | undefined>(undefined);
  private readonly hasUploaded = signal(false);

  protected readonly cardIssuer = computed(() => {
    const { idcardissuer, nationality } = this.identity();
    return cardIssuerFor(idcardissuer || iso2ToIso3(nationality));
  });
  private readonly issuers = computed(() => [cardIssuerFor(iso2ToIso3(this.candidate().country)), this.cardIssuer()]);
  protected readonly keyboard = computed(() =>
    this.issuers().some(({ hasLetters }) => hasLetters) ? 'text' : 'numeric',
  );
  protected readonly showBackPicture = computed(() => {
    const { idcardtype } = this.identity();
    const type = this.idCardTypes().find(({ id }) => id === idcardtype);
    return !type || type.sides >= 2;
  });
  /** Uploaded pictures belong to another document: what the old one settled is open again. */
  readonly idInfoIsReadOnly = computed(
    () => !this.hasUploaded() && (!!this.candidate().hasocr || this.isIdValidated()),
  );
  /** People who work across the border have the number of either country. */
  readonly isNationalNumberValid = computed(() => {
    const { nationalnr, dateofbirth } = this.identity();
    if (this.isIn(Country.France) || this.isLocked('nationalnr')) return true;
    if (!nationalnr.trim()) return this.isIn(Country.Germany);
    const holder = { dayOfBirth: dateofbirth ? parseApiDate(dateofbirth) : undefined };
    return this.issuers().some((issuer) => issuer.isValidNationalNumber(nationalnr, holder));
  });
  protected readonly hasExpired = computed(() => {
    const { idexpirydate } = this.identity();
    return !this.isIn(Country.Germany) && !!idexpirydate && isPastDay(idexpirydate);
  });
  protected readonly isBorn = computed(() => {
    const { dateofbirth } = this.identity();
    return !!dateofbirth && parseApiDate(dateofbirth) < this.today;
  });
  readonly hasChanged = computed(
    () =>
      !!this.scan() ||
      !!this.front() ||
      !!this.back() ||
      JSON.stringify(this.identity()) !== JSON.stringify(this.original()),
  );
  readonly canSave = computed(() => {
    const { nationality, landofbirth, placeofbirth, idcardnumber, idexpirydate, issueDate } = this.identity();
    return (
      this.hasChanged() &&
      !!nationality &&
      !!landofbirth &&
      !!placeofbirth.trim() &&
      this.isBorn() &&
      this.isNationalNumberValid() &&
      (!this.needsCardNumber || !!idcardnumber.trim()) &&
      // Germany asks for neither pictures nor the day on which they end.
      (this.isIn(Country.Germany) || !!idexpirydate) &&
      // Whoever only corrects something else needn't have the next document yet.
      !(this.hasExpired() && (this.scan() || this.hasUploaded())) &&
      (!this.isIn(Country.France) || (!!issueDate && parseApiDate(issueDate) <= this.today))
    );
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    // Who was sent to the work status comes back with another one.
    if (this.loaded()) return this.readNature();
    const { id } = this.activeUser;
    const [card, countries, types] = await Promise.all([
      firstValueFrom(this.idCardService.getIdCard(id)),
      firstValueFrom(this.countriesService.getCountries()),
      this.ctrl.getLicenceTypes(),
      this.readNature(),
    ]);
    this.countries.set(countries);
    this.idCardTypes.set(types);
    this.isIdValidated.set(card.isValidated);
    this.identity.update((identity) => withCard(identity, card));
    this.original.set(this.identity());
    this.settled.set(this.identity());
    const { hasocr, idfront, idback } = this.candidate();
    const isFirstVisit = !hasocr && !idfront && !idback && !card.isValidated && !this.isIn(Country.Germany);
    if (isFirstVisit) void this.startIdentityOnboarding(true);
  }

  private async readNature(): Promise<void> {
    if (this.activeUser.country !== Country.France) return;
    this.nature.set(invalidNature(await quietly(this.profileService.getProfileStatus(this.activeUser.id))));
  }

  async startIdentityOnboarding(leaveOnCancel = false): Promise<void> {
    const result = await this.identityNavManager.startIdentityFlow({
      requireOcr: this.requireOcr,
      usedOcr: !!this.candidate().hasocr,
      injector: this.injector,
    });
    switch (result.type) {
      case 'cancel':
        if (leaveOnCancel) this.goBack();
        return;
      case 'id':
      case 'passport':
        return this.handleOcrData(result.data);
      default:
        this.handleUploadPicturesData(result.data);
    }
  }

  /** Without the scan, a phone takes just the side that was tapped. */
  protected async replacePicture(side: 'front' | 'back'): Promise<void> {
    if (this.features['useocr'] || !this.platform.isEmbeddedWebView()) return this.startIdentityOnboarding();
    const { data } = await this.actionSheets.openActionSheet({
      header: this._('me.uploadpicturefrom'),
      buttons: uploadButtons([UploadAction.Camera, UploadAction.Gallery, UploadAction.Cancel], (key) => this._(key)),
    });
    if (data !== UploadAction.Camera && data !== UploadAction.Gallery) return;
    const { camera } = this;
    const url = await (data === UploadAction.Camera ? camera.capturePhoto() : camera.getPhotoFromGallery());
    if (!url) return;
    this[side].set({ url, file: await urlToFile(url, `${side}.jpg`) });
    this.takeAsNew();
  }

  private handleUploadPicturesData(data: IdentityUploadData): void {
    this.front.set({ url: data.front, file: data.frontBlob });
    this.back.set({ url: data.back, file: data.backBlob });
    this.takeAsNew();
    this.change({
      ...(data.idCardType && { idcardtype: data.idCardType }),
      ...(data.selectedNationality && { nationality: data.selectedNationality }),
    });
  }

  /** New pictures show another document. */
  private takeAsNew(): void {
    if (!this.hasUploaded()) this.change(withoutDocument(this.identity(), this.original()));
    this.scan.set(undefined);
    this.hasUploaded.set(true);
  }

  private async handleOcrData(scan: OcrIdentityData): Promise<void> {
    const stored = this.original().nationalnr;
    const scanned = withScan(this.identity(), scan, this.candidate().country);
    const digits = (number: string) => padToNineDigits(number.replace(/\D/g, ''));
    if (
      cardIssuerFor(scan.cardIssuer).needsToCheckForDoubleNationalNumber() &&
      stored &&
      scanned.nationalnr === scan.nationalnr &&
      digits(stored) !== digits(scanned.nationalnr)
    )
      return this.alerts.alertOk(this._('identityvalidation.differentnationalnumber'));
    const { fullDocumentFrontImage, fullDocumentFrontImageBlob, fullDocumentBackImage, fullDocumentBackImageBlob } =
      scan;
    // Pictures that were chosen before show another document.
    this.front.set(newPicture(fullDocumentFrontImage, fullDocumentFrontImageBlob));
    this.back.set(newPicture(fullDocumentBackImage, fullDocumentBackImageBlob));
    this.hasUploaded.set(false);
    this.scan.set(scan);
    this.identity.set(scanned);
    this.settled.set(scanned);
  }

  /** What the document settled stays as it is, unless it settled nothing. */
  isLocked(field: IdentityField & keyof IdentityFields): boolean {
    return this.idInfoIsReadOnly() && this.cardIssuer().isLocked(field) && !!this.settled()[field];
  }

  protected change(fields: Partial<IdentityFields>): void {
    this.identity.update((identity) => ({ ...identity, ...fields }));
  }

  protected writeNationalNumber(text: string | null): void {
    const number = (text ?? '').toUpperCase();
    const digits = toPlainNumber(number);
    // New dots would take the cursor to the end, away from a digit that is being corrected.
    const isTypedOn = digits.startsWith(toPlainNumber(this.identity().nationalnr));
    const isBelgian = this.isIn(Country.Belgium) && /^\d{1,11}$/.test(digits);
    this.change({ nationalnr: isBelgian && isTypedOn ? formatBelgianNationalNumber(digits) : number });
  }

  /** A Belgian number tells the birthday and the gender of whoever hasn't given them yet. */
  protected fetchDataFromId(): void {
    const { nationalnr, dateofbirth, gender } = this.identity();
    if (nationalnr !== this.original().nationalnr) this.change({ nationalnr: tidyNationalNumber(nationalnr) });
    if (!this.isIn(Country.Belgium) || !this.isNationalNumberValid()) return;
    const data = belgianBirthData(this.identity().nationalnr);
    if (data) this.change({ dateofbirth: dateofbirth || data.dateofbirth, gender: gender || data.gender });
  }

  protected getNameForCountry(code: string): string {
    return this.countries().find((country) => country.code === code)?.name ?? '';
  }

  protected async chooseCountry(field: 'nationality' | 'landofbirth', title: string): Promise<void> {
    const options = { countries: true, showSearch: true };
    const { choice } = await this.selectorService.open(
      this._(title),
      this.countries(),
      this.identity()[field],
      options,
    );
    if (!choice) return;
    const isElsewhere = field === 'landofbirth' && choice.code !== this.identity().landofbirth;
    this.change({
      [field]: choice.code,
      ...(isElsewhere && !this.candidate().hasocr && !this.scan() && { placeofbirth: '' }),
    });
  }

  protected async choose(field: 'gender' | 'maried', title: string): Promise<void> {
    const list = field === 'gender' ? genders : maritalChoices;
    const { choice } = await this.selectorService.open(this._(title), list, this.identity()[field], {
      translateName: true,
    });
    if (choice) this.change({ [field]: choice.value });
  }

  protected async openCityFinder(): Promise<void> {
    const params = { country: 'BE', searchQuery: this.identity().placeofbirth };
    const city = await this.modalService.modal<FoundCity>(CityFinderModal, params);
    if (city?.name) this.change({ placeofbirth: city.name });
  }

  protected goToStatute(): void {
    void this.ctrl.navigationManager.candidate.goTo(CandidateRoutes.statuteFr);
  }

  async updateData(): Promise<void> {
    // The press has also left a field, which may have changed others.
    if (!this.canSave()) return;
    await this.saving.run(
      () => this.save(),
      () => this.ctrl.saved(this),
    );
  }

  /** Both roads have to take it before it counts as saved. */
  private async save(): Promise<void> {
    const { id, country, isbrxvalidated } = this.candidate();
    const parts = toParts(this.identity(), country, this.scan());
    const form = new FormData();
    const all = { request: 'saveidcard', id: String(id), isbrxvalidated: String(isbrxvalidated), ...parts };
    for (const [name, value] of Object.entries(all)) form.set(name, value);
    const [front, back] = [this.front(), this.back()];
    if (front) form.set('idfront', front.file);
    if (back) form.set('idback', back.file);
    succeed(await this.ctrl.candidateService.saveIdCardInfo(form));
    const issueDate = this.isIn(Country.France) ? this.identity().issueDate : undefined;
    const update = this.idCardService.updateIdCardDeprecated(id, getInfoForIdCardRequest(parts, issueDate));
    await answerOf(update);
    await quietly(this.ctrl.getCandidate());
  }
}

function newPicture(url?: string, file?: File): NewPicture | undefined {
  return url && file ? { url, file } : undefined;
}
