import { Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { startOfDay } from 'date-fns';
import { firstValueFrom } from 'rxjs';
import type { ApiEducationDocument } from '#api/core/models/educations';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Once } from '#core/transport/once';
import { optionalReadResult } from '#core/transport/rest-results';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { FormErrors } from '#design-system/form-control/form-errors';
import { CandidatesEducationService } from '#domain/profile/candidates-education-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { type ChosenFile, UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { FileMimeType } from '#shared/phone/file-service';

/** The school's form that proves that somebody studies, and until when it holds. */
@Component({
  selector: 'brx-candidate-proof-of-registration-education',
  imports: [
    Button,
    DatePicker,
    FormErrors,
    ReactiveFormsModule,
    ScreenFrame,
    TranslatePipe,
    UploadPhotoOrFileComponent,
  ],
  template: `
    <brx-screen [page]="this" [heading]="'account.legalinformation.registrationeducation' | translate">
      <section class="card fields">
        <brx-upload-photo-or-file
          required
          [label]="'candidate.legal.registrationeducation.file.title' | translate"
          [body]="'account.uploadfile.types' | translate: { megabytes: 10 }"
          [uploadedFile]="currentFileValues()"
          [acceptFileTypes]="fileTypes"
          [removable]="!currentFile()"
          [formControl]="registration"
        />
        <bxs-date-picker
          required
          popupDisplay="bottom"
          [label]="'candidate.legal.registrationeducation.datepicker' | translate"
          [disabled]="isDatePickerDisabled()"
          [min]="today"
          [defaultSelection]="today"
          [cancelText]="'tk.cancel' | translate"
          [setText]="'datetime.done' | translate"
          [formControl]="expirationDate"
        />
        @if (hasExpired()) {
          <tbx-form-errors
            [errors]="[
              (chosenFile() ? 'candidate.legal.registrationeducation.expiryDateInvalid' : 'legal.expired') | translate,
            ]"
          />
        }
      </section>
      @if (currentFile()) {
        <bxs-button class="text-only danger" [loading]="deleting()" (click)="handleDelete()">
          {{ 'account.legalinformation.registrationeducation.delete' | translate }}
        </bxs-button>
      }
      <bxs-button
        footer
        expand="block"
        [hidden]="!chosenFile() && (isDatePickerDisabled() || !chosenDate())"
        [disabled]="isSaveButtonDisabled()"
        [loading]="saving()"
        (click)="handleSave()"
      >
        {{ 'tk.save' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class ProofOfRegistrationEducationPage extends BasePage {
  readonly screenName = 'Candidate-proof-of-registration-education';
  override readonly route = CandidateRoutes.proofOfRegistrationEducation;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly alertService = inject(BrxAlertService);
  private readonly candidatesEducationFacade = inject(CandidatesEducationService);
  private readonly once = inject(Once);
  private readonly candidateId = this.ctrl.candidate.id;

  readonly today = startOfDay(new Date());
  readonly fileTypes = [FileMimeType.jpg, FileMimeType.jpeg, FileMimeType.png, FileMimeType.pdf];
  readonly expirationDate = new FormControl<Exclude<DateValue, number> | null>(null);
  readonly registration = new FormControl<ChosenFile | null>(null);
  private readonly chosenDate = toSignal(this.expirationDate.valueChanges);
  protected readonly chosenFile = toSignal(this.registration.valueChanges);

  readonly currentFile = signal<ApiEducationDocument | null>(null);
  readonly currentFileValues = computed(() => {
    const file = this.currentFile();
    return file && { fileName: file.fileName, url: file.fileUrl, createdAt: '' };
  });
  /** The date belongs to the file: both change together. */
  readonly isDatePickerDisabled = computed(() => !!this.currentFile() && !this.chosenFile());
  readonly hasExpired = computed(() => {
    const date = this.chosenDate();
    return !!date && parseApiDate(date) < this.today;
  });
  readonly isSaveButtonDisabled = computed(() => !this.chosenDate() || !this.chosenFile() || this.hasExpired());
  readonly saving = action();
  readonly deleting = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    this.show(await this.read());
  }

  private read(): Promise<ApiEducationDocument | null> {
    const { candidateId } = this;
    const file$ = this.candidatesEducationFacade.getCandidateEducationRegistration({ candidateId });
    return firstValueFrom(file$.pipe(optionalReadResult()));
  }

  async handleSave(): Promise<void> {
    const [file, expiryDate] = [this.registration.value?.blob, this.expirationDate.value];
    if (this.isSaveButtonDisabled() || !file || !expiryDate) return;
    const { candidateId } = this;
    await this.saving.run(
      () => this.candidatesEducationFacade.saveCandidateEducationRegistration({ candidateId, file, expiryDate }),
      () => this.ctrl.saved(this, 'candidate.legal.registrationeducation.saved'),
      () => this.tell('saved.error', 'error'),
    );
  }

  async handleDelete(): Promise<void> {
    const documentid = this.currentFile()?.id;
    if (!documentid || !(await this.isSureToDelete())) return;
    const { candidateId } = this;
    await this.deleting.run(
      () =>
        this.once.change(
          ['proof of enrolment', documentid],
          () => this.candidatesEducationFacade.deleteCandidateEducationRegistration({ candidateId, documentid }),
          async () => !(await this.read()),
        ),
      () => {
        this.show(null);
        return this.tell('deleted', 'success');
      },
      () => this.tell('deleted.error', 'error'),
    );
  }

  private show(file: ApiEducationDocument | null): void {
    this.currentFile.set(file);
    this.registration.reset();
    this.expirationDate.reset(file?.expiryDate ?? null);
  }

  private isSureToDelete(): Promise<boolean> {
    return this.alertService.isSureToDelete({
      header: 'candidate.legal.registrationeducation.deletepopup.title',
      message: 'candidate.legal.registrationeducation.deletepopup.message',
    });
  }

  private tell(event: string, kind: 'success' | 'error'): Promise<void> {
    return this.ctrl.showToast(`candidate.legal.registrationeducation.${event}`, true, kind, { duration: 5000 });
  }
}
