import { Component, computed, inject, input, type OnInit, output, signal } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { ApiCertificate } from '#api/core/models/references';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { Once } from '#core/transport/once';
import { Button } from '#design-system/button/button';
import { DatePicker } from '#design-system/date-picker/date-picker';
import { Icon } from '#design-system/icon/icon';
import {
  CandidateCertificatesService,
  type CheckedCertificate,
  type EditedCertificate,
} from '#domain/documents/candidate-certificates-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { CandidateMissingInformationService } from '#shared/account/missing-information/candidate-missing-information-service';
import { UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { buildUploadedFileInfo, type UploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { buildCertificateForm, type CertificateForm } from './certificate-form';

/** One certificate with its picture, saved and deleted by itself. */
@Component({
  selector: 'brx-certificate-card',
  imports: [Button, ColonPipe, DatePicker, Icon, ReactiveFormsModule, TranslatePipe, UploadPhotoOrFileComponent],
  templateUrl: './certificate-card.html',
  styleUrl: './certificate-card.scss',
})
export class CertificateCard implements OnInit {
  private readonly alertService = inject(BrxAlertService);
  private readonly certificates = inject(CandidateCertificatesService);
  private readonly ctrl = inject(AccountCandidateController);
  private readonly missingInformation = inject(CandidateMissingInformationService);
  private readonly once = inject(Once);

  readonly certificateId = input.required<number>();
  readonly kind = input<ApiCertificate>();
  /** Absent for a new one. */
  readonly stored = input<CheckedCertificate>();
  readonly deleted = output();

  protected readonly saving = action();
  protected readonly deleting = action();
  protected readonly today = new Date();
  protected readonly form = signal<CertificateForm>(buildCertificateForm(undefined));
  protected readonly picture = signal<UploadedFileInfo | null>(null);
  private readonly id = signal<number | undefined>(undefined);
  private readonly fileId = signal<string | null>(null);
  protected readonly name = computed(() => this.kind()?.shortname ?? '');

  ngOnInit(): void {
    const stored = this.stored();
    this.form.set(buildCertificateForm(this.kind(), stored));
    this.id.set(stored?.candidateCertificateId);
    this.fileId.set(stored?.fileId ?? null);
    if (stored?.fileUrl) this.picture.set(buildUploadedFileInfo(null, stored.fileUrl));
  }

  /** A stored picture stays unless another one takes its place. */
  protected canSave(): boolean {
    const { file } = this.form().controls;
    const hasPicture = file.dirty ? !!file.value : !!this.picture();
    return hasPicture && this.form().valid && this.form().dirty;
  }

  protected save(): Promise<void> {
    const { acquiredAt, expiresAt, file } = this.form().getRawValue();
    const candidateId = this.ctrl.candidate.id;
    const candidateCertificateId = this.id();
    const record = { candidateId, certificateId: this.certificateId(), acquiredAt, expiresAt, fileId: this.fileId() };
    return this.saving.run(
      () =>
        candidateCertificateId
          ? firstValueFrom(
              this.certificates.updateCandidateCertificate({ ...record, candidateCertificateId }, file?.blob ?? null),
            )
          : this.add(record, file!.blob),
      ({ id, fileId }) => {
        this.fileId.set(fileId);
        this.id.update((known) => known ?? id);
        if (file) {
          this.picture.set({ url: file.url, fileName: file.blob.name, fileSize: file.blob.size, createdAt: '' });
          this.form().controls.file.reset();
        }
        this.form().markAsPristine();
        this.missingInformation.setMissingItemDone(CandidateRoutes.educationAndSkillProfessionalCertifications);
        const done = candidateCertificateId
          ? 'tk.account.educationandskills.certifications.updated'
          : 'tk.account.educationandskills.certifications.added';
        void this.ctrl.showToast(done, true);
      },
    );
  }

  private async add(certificate: EditedCertificate, picture: Blob) {
    let isSent = false;
    const stored = await this.once.create({
      content: ['certificate', certificate.certificateId],
      send: () => {
        isSent = true;
        return this.certificates.addCandidateCertificate(certificate, picture);
      },
      // Another kind may have been stored since.
      find: async () => (await this.readAll()).filter((one) => one.certificateId === certificate.certificateId),
    });
    if (isSent) return stored;
    // An earlier press has made it, maybe with another picture.
    const candidateCertificateId = stored.id!;
    this.id.set(candidateCertificateId);
    const latest = { ...certificate, candidateCertificateId, fileId: stored.fileId };
    return firstValueFrom(this.certificates.updateCandidateCertificate(latest, picture));
  }

  private async readAll() {
    const known = await firstValueFrom(this.certificates.getCandidateCertificates(this.ctrl.candidate.id));
    return known.map(({ candidateCertificateId: id, certificateId, fileId }) => ({ id, certificateId, fileId }));
  }

  protected async deleteCertificate(): Promise<void> {
    const isSure = await this.alertService.isSureToDelete({
      header: 'tk.account.educationandskills.certifications.delete.certification',
      message: 'tk.account.educationandskills.certifications.delete.description',
    });
    if (!isSure) return;
    const id = this.id();
    await this.deleting.run(
      async () => {
        if (!id) return;
        await this.once.change(
          ['certificate', id],
          () => this.certificates.deleteCandidateCertificate(this.ctrl.candidate.id, id),
          async () => (await this.readAll()).every((one) => one.id !== id),
        );
      },
      () => {
        this.deleted.emit();
        void this.ctrl.showToast('tk.account.educationandskills.certifications.deleted', true);
      },
    );
  }
}
