import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { subYears } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { Country } from '#core/common/places/country';
import { currentYearPlus } from '#core/common/dates/dates';
import { minimumAge } from '#core/common/identity/minimum-age';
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
import { IdentityInstructionsNavManager } from '../identity-flow/identity-instructions-nav-manager';
import { genders, maritalChoices } from './identity-choices';
import { IdentityDraft } from './identity-draft';
import { getInfoForIdCardRequest } from './identity-fields';
import { type InvalidNature, invalidNature } from './invalid-nature';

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

  protected readonly candidate = this.ctrl.candidate;
  protected readonly draft = new IdentityDraft();
  protected readonly country = Country;
  protected readonly latestBirthday = subYears(new Date(), minimumAge);
  protected readonly today = new Date();
  protected readonly latest = new Date(currentYearPlus(30), 11, 31);

  private readonly countries = signal<readonly CountryEntry[]>([]);
  private readonly idCardTypes = signal<readonly IdCardType[]>([]);
  protected readonly nature = signal<InvalidNature | undefined>(undefined);
  protected readonly showBackPicture = computed(() => {
    const { idcardtype } = this.draft.fields();
    const type = this.idCardTypes().find(({ id }) => id === idcardtype);
    return !type || type.sides >= 2;
  });
  readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    // The alert leads to the work status, from where people come back with another one.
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
    this.draft.load(card);
    const { hasocr, idfront, idback } = this.candidate;
    const isFirstVisit = !hasocr && !idfront && !idback && !card.isValidated && this.draft.asksForDocument;
    if (isFirstVisit) void this.startIdentityOnboarding(true);
  }

  private async readNature(): Promise<void> {
    if (this.activeUser.country !== Country.France) return;
    this.nature.set(invalidNature(await quietly(this.profileService.getProfileStatus(this.activeUser.id))));
  }

  async startIdentityOnboarding(leaveOnCancel = false): Promise<void> {
    const result = await this.identityNavManager.startIdentityFlow({
      requireOcr: this.requireOcr,
      usedOcr: !!this.candidate.hasocr,
      injector: this.injector,
    });
    switch (result.type) {
      case 'cancel':
        if (leaveOnCancel) this.goBack();
        return;
      case 'id':
      case 'passport':
        if (!this.draft.takeScan(result.data))
          await this.alerts.alertOk(this._('identityvalidation.differentnationalnumber'));
        return;
      default:
        this.draft.takePictures(result.data);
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
    this.draft.takePicture(side, { url, file: await urlToFile(url, `${side}.jpg`) });
  }

  protected getNameForCountry(code: string): string {
    return this.countries().find((country) => country.code === code)?.name ?? '';
  }

  protected async chooseCountry(field: 'nationality' | 'landofbirth', title: string): Promise<void> {
    const options = { countries: true, showSearch: true };
    const current = this.draft.fields()[field];
    const { choice } = await this.selectorService.open(this._(title), this.countries(), current, options);
    if (!choice) return;
    if (field === 'landofbirth') this.draft.changeLandOfBirth(choice.code);
    else this.draft.change({ nationality: choice.code });
  }

  protected async choose(field: 'gender' | 'maried', title: string): Promise<void> {
    const list = field === 'gender' ? genders : maritalChoices;
    const current = this.draft.fields()[field];
    const { choice } = await this.selectorService.open(this._(title), list, current, { translateName: true });
    if (choice) this.draft.change({ [field]: choice.value });
  }

  protected async openCityFinder(): Promise<void> {
    const params = { country: 'BE', searchQuery: this.draft.fields().placeofbirth };
    const city = await this.modalService.modal<FoundCity>(CityFinderModal, params);
    if (city?.name) this.draft.change({ placeofbirth: city.name });
  }

  protected goToStatute(): void {
    void this.ctrl.navigationManager.candidate.goTo(CandidateRoutes.statuteFr);
  }

  async updateData(): Promise<void> {
    // The press has also left a field, which may have changed others.
    if (!this.draft.canSave()) return;
    await this.saving.run(
      () => this.save(),
      () => this.ctrl.saved(this),
    );
  }

  /** Both roads have to take it before it counts as saved. */
  private async save(): Promise<void> {
    const { id, isbrxvalidated } = this.candidate;
    const parts = this.draft.parts();
    const form = new FormData();
    const all = { request: 'saveidcard', id: String(id), isbrxvalidated: String(isbrxvalidated), ...parts };
    for (const [name, value] of Object.entries(all)) form.set(name, value);
    const [front, back] = [this.draft.front(), this.draft.back()];
    if (front) form.set('idfront', front.file);
    if (back) form.set('idback', back.file);
    succeed(await this.ctrl.candidateService.saveIdCardInfo(form));
    const issueDate = this.draft.asksForIssueDate ? this.draft.fields().issueDate : undefined;
    const update = this.idCardService.updateIdCardDeprecated(id, getInfoForIdCardRequest(parts, issueDate));
    await answerOf(update);
    await quietly(this.ctrl.getCandidate());
  }
}
