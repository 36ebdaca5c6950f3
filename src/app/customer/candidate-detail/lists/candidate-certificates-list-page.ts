import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { UploadPhotoOrFileComponent } from '#shared/documents/upload/upload-photo-or-file';
import { buildUploadedFileInfo } from '#shared/documents/upload/uploaded-file-info';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** All certificates of somebody, with their pictures. */
@Component({
  selector: 'brx-candidate-certificates-list',
  imports: [DateFormatPipe, ScreenFrame, TranslatePipe, UploadPhotoOrFileComponent],
  template: `
    <brx-screen [page]="this" [heading]="'tk.account.educationandskills.certifications.title' | translate">
      <h2>
        {{ 'JobManage.certificates.all' | translate }} <em>{{ certificates.length }}</em>
      </h2>
      @for (certificate of certificates; track certificate.candidateCertificateId) {
        <section class="card">
          <h2>{{ certificate.name }}</h2>
          <dl>
            @if (certificate.acquiredAt; as date) {
              <dt>{{ 'tk.account.educationandskills.certifications.acquision.date' | translate }}</dt>
              <dd>{{ date | df }}</dd>
            }
            @if (certificate.expiresAt; as date) {
              <dt>{{ 'tk.account.educationandskills.certifications.expiration.date' | translate }}</dt>
              <dd>{{ date | df }}</dd>
            }
          </dl>
          @if (certificate.file; as file) {
            <brx-upload-photo-or-file readonly [uploadedFile]="file" />
          } @else {
            <p class="soft">{{ 'candidatedetail.noPicture' | translate }}</p>
          }
        </section>
      }
    </brx-screen>
  `,
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
    }

    dl {
      display: grid;
      grid-template-columns: auto 1fr;
      gap: var(--space-1) var(--space-4);
      margin: 0;
    }

    dt {
      color: var(--ink-soft);
    }

    dd {
      margin: 0;
    }
  `,
})
export class CandidateCertificatesListPage extends BasePage {
  readonly screenName = 'candidate-detail-certificates';
  override readonly route = CustomerRoutes.candidatedetailCertificatesList;
  private readonly given = inputOf(CustomerRoutes.candidatedetailCertificatesList);
  protected readonly certificates = (this.given?.certificates ?? []).map((certificate) => ({
    ...certificate,
    file: certificate.fileUrl ? buildUploadedFileInfo(null, certificate.fileUrl) : undefined,
  }));

  protected override async brxGetData(): Promise<void> {
    if (!this.given) await this.backToOpener(); // A reload has lost them.
  }
}
