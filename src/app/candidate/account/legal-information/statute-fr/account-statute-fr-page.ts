import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormsModule, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidatesFRApi } from '#api/fr/candidates-fr-api';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { answerOf } from '#core/transport/answer-of';
import { optionalReadResult } from '#core/transport/rest-results';
import { Button } from '#design-system/button/button';
import { FormErrors } from '#design-system/form-control/form-errors';
import { Pill } from '#design-system/pill/pill';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { TextInput } from '#design-system/text-input/text-input';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import {
  CandidateFreelanceSiretService,
  type FreelanceSiretInfo,
} from '#domain/documents/candidate-freelance-siret-service';
import { ungrouped, siretValidator } from '#domain/forms/form-validators';
import {
  type FreelanceIntent,
  type FrenchIntentions,
  type InterimIntent,
  type IntentionStep,
  planIntentions,
} from '#domain/profile/french-intentions';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { RequestSiretNumberModal } from '#shared/account/request-siret-number-modal';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { InformationModalComponent } from '#shared/dialogs/notice/information-modal-component';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { buildUploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { FileMimeType } from '#shared/phone/file-service';

/** As what somebody works in France: temp worker, freelancer or both. */
@Component({
  selector: 'brx-account-statute-fr',
  imports: [
    Button,
    FormErrors,
    FormRadioGroupComponent,
    DateFormatPipe,
    FormsModule,
    Pill,
    ReactiveFormsModule,
    ScreenFrame,
    TextInput,
    TranslatePipe,
    UploadPhotoOrFileComponent,
  ],
  templateUrl: './account-statute-fr-page.html',
  styleUrl: './account-statute-fr-page.scss',
})
export class AccountStatuteFrPage extends BasePage {
  readonly screenName = 'statute-fr';
  override readonly route = CandidateRoutes.statuteFr;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly alertService = inject(BrxAlertService);
  private readonly api = inject(CandidatesFRApi);
  private readonly missingInformationService = inject(CandidateMissingInformationService);
  private readonly modalService = inject(BrxModalService);
  private readonly profileService = inject(SharedCandidateProfileService);
  private readonly siretService = inject(CandidateFreelanceSiretService);

  readonly originalData = signal<FrenchIntentions>({ interimIntent: 'disable', freelanceIntent: 'disable' });
  readonly interimIntent = signal<InterimIntent | undefined>(undefined);
  readonly freelanceIntent = signal<FreelanceIntent>('disable');
  private isTemp = false;
  readonly siret = signal<FreelanceSiretInfo | null>(null);
  protected readonly siretAddress = computed(() => formatAddressOneLine(this.siret()?.address ?? {}, true));
  readonly siretNr = new FormControl('', { nonNullable: true, validators: siretValidator() });
  readonly freelanceDocument = new FormControl<ChosenFile | null>(null);
  private readonly typedSiret = toSignal(this.siretNr.valueChanges, { initialValue: '' });
  private readonly chosenDocument = toSignal(this.freelanceDocument.valueChanges);

  /** Only those whose profile knows of freelance work are asked about it. */
  readonly mayFreelance = signal(false);
  readonly isFreelancer = computed(() => this.mayFreelance() && this.freelanceIntent() === 'enable');
  readonly needsDocument = computed(() => {
    const status = this.siret()?.status;
    return status === 'pendingDocument' || status === 'disapproved';
  });
  private readonly documentUrl = computed(() => this.siret()?.url);
  /** The same after another reading, or the document that was just chosen would go from the screen. */
  protected readonly storedDocument = computed(() => buildUploadedFileInfo(null, this.documentUrl()));
  protected readonly siretErrors = computed(() => {
    if (!this.hasNewSiret() || this.siretNr.valid) return [];
    return [
      this._(this.siretNr.hasError('tooLong') ? 'tk.acount.statute.siret.toolong' : 'tk.account.statute.siret.invalid'),
    ];
  });
  readonly hasDataChanged = computed(() => {
    const { interimIntent, freelanceIntent } = this.originalData();
    return (
      (!!this.interimIntent() && this.interimIntent() !== interimIntent) ||
      this.freelanceIntent() !== freelanceIntent ||
      this.hasNewSiret() ||
      (this.needsDocument() && !!this.chosenDocument())
    );
  });
  protected readonly fileTypes = [FileMimeType.jpeg, FileMimeType.jpg, FileMimeType.png, FileMimeType.pdf];
  readonly saving = action();
  readonly removing = action();

  protected readonly interimConfig = computed(() => ({
    name: 'interimIntent',
    label: this._('tk.statute.interim.title.text'),
    options: [
      { value: 'normal', label: this._('tk.statute.regular.radio.text') },
      { value: 'student', label: this._('tk.student') },
      // No temp work is a choice only beside freelance work.
      ...(this.mayFreelance() ? [{ value: 'disable', label: this._('tk.statute.interim.disable.radio.text') }] : []),
    ],
  }));
  protected readonly freelanceConfig = {
    name: 'freelanceIntent',
    label: this._('tk.freelance'),
    options: [
      { value: 'enable', label: this._('tk.freelance') },
      { value: 'disable', label: this._('tk.statute.freelance.disable.radio.text') },
    ],
  };

  protected override async brxGetData(): Promise<void> {
    const { id } = this.activeUser;
    const [siret, legal, status] = await Promise.all([
      firstValueFrom(this.siretService.getSiret().pipe(optionalReadResult()), { defaultValue: null }),
      firstValueFrom(this.api.candidatesLegalFRGet({ id }).pipe(optionalReadResult())),
      firstValueFrom(this.profileService.getProfileStatus(id)),
    ]);
    const kind = legal?.isIfmEligible ? 'normal' : 'student';
    const interimIntent = status?.interim.hasIntention ? kind : 'disable';
    const freelanceIntent = status?.freelance?.hasIntention ? 'enable' : 'disable';
    this.siret.set(siret);
    this.isTemp = !!status?.interim.hasIntention;
    this.originalData.set({ interimIntent: legal ? interimIntent : 'disable', freelanceIntent });
    // What has been chosen stays.
    if (this.loaded()) return;
    this.interimIntent.set(legal ? interimIntent : undefined);
    this.freelanceIntent.set(freelanceIntent);
    this.mayFreelance.set(!!this.features['freelance'] && !!status?.freelance);
  }

  openInformationModal(kind: 'regular' | 'student' | 'freelance'): void {
    const title = kind === 'regular' ? 'tk.information.modal.regular.title' : `tk.${kind}`;
    this.inform(title, `tk.information.modal.${kind}.text`, 'tk.iUnderstand');
  }

  openSiretInfo(): void {
    void this.modalService.modal(RequestSiretNumberModal, {}, { cssClass: 'bottom-modal' });
  }

  async updateInfo(): Promise<void> {
    // Who has chosen nothing there stays what they are.
    const isTemp = this.interimIntent() ? this.interimIntent() !== 'disable' : this.isTemp;
    if (!isTemp && this.freelanceIntent() === 'disable')
      return this.inform('tk.invalidintention.modal.title', 'tk.invalidintention.modal.text', 'tk.cancel', true);
    const isNewNumber = this.hasNewSiret();
    await this.saving.run(
      () => this.saveAll(),
      async () => {
        if (isNewNumber) {
          this.loaded.set(false);
          await this.load();
          // It needs a proof, which this page asks for now.
          if (this.needsDocument()) return this.ctrl.showSaveToast();
        }
        this.missingInformationService.setMissingItemDone(CandidateRoutes.statute);
        return this.ctrl.saved(this);
      },
    );
  }

  async removeFreelanceData(): Promise<void> {
    const isSure = await this.alertService.isSureToDelete({
      header: 'tk.account.statute.siret.remove.title',
      message: 'tk.account.statute.siret.remove.message',
      yes: 'tk.remove',
    });
    if (!isSure) return;
    await this.removing.run(
      () => this.siretService.deleteSiret(),
      () => {
        this.siret.set(null);
        this.siretNr.reset();
      },
    );
  }

  private hasNewSiret(): boolean {
    return this.isFreelancer() && !this.siret() && !!this.typedSiret();
  }

  /** One after the other: what went through before a failure stays, and may be sent again. */
  private async saveAll(): Promise<void> {
    // After a failure nobody knows what went through, unless it has been read since.
    if (this.loading() || this.failed()) await this.brxGetData();
    const wanted = { interimIntent: this.interimIntent(), freelanceIntent: this.freelanceIntent() };
    for (const step of planIntentions(this.originalData(), wanted)) await answerOf(this.request(step));
    if (this.hasNewSiret()) {
      await firstValueFrom(this.siretService.addSiret(ungrouped(this.siretNr.value)), {
        defaultValue: null,
      });
    }
    const document = this.freelanceDocument.value?.blob;
    if (document && this.needsDocument()) await answerOf(this.siretService.uploadDocument(document));
  }

  private request(step: IntentionStep) {
    const { api } = this;
    const { id } = this.activeUser;
    const work = (isIfmEligible: boolean) =>
      api.candidatesLegalFRUpdate({ id, candidateLegalFRIsEligibleRequest: { isIfmEligible } });
    return {
      regular: () => work(true),
      student: () => work(false),
      interimOn: () => api.candidatesProfileEnableInterimIntention({ id }),
      interimOff: () => api.candidatesProfileDisableInterimIntention({ id }),
      freelanceOn: () => api.candidatesProfileFREnableFreelanceIntention({ id }),
      freelanceOff: () => api.candidatesProfileFRDisableFreelanceIntention({ id }),
    }[step]();
  }

  private inform(modalTitle: string, modalText: string, buttonText: string, showTopBorder = false): void {
    const config = { modalTitle, modalText, buttonText, showTopBorder, showIcon: true };
    void this.modalService.openBottomModal(InformationModalComponent, config);
  }
}
