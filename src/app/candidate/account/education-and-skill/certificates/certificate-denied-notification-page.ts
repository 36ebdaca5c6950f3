import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { quietly } from '#core/errors/quietly';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import {
  CandidateCertificatesService,
  type CheckedCertificate,
} from '#domain/documents/candidate-certificates-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** A company has turned down a certificate: why, and what to do now. */
@Component({
  selector: 'brx-certificate-denied-notification',
  imports: [Button, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.certificate.invalid.title' | translate">
      @if (certificate(); as one) {
        @if (customer(); as name) {
          <p>{{ 'tk.certificate.invalid.subtitle' | translate: { customer: name } }}</p>
        }
        @if (one.denyReason) {
          <h2>{{ 'tk.certificate.invalid.reason.title' | translate }}</h2>
          <p class="card">
            <q>{{ one.denyReason }}</q>
          </p>
        }
        <h2>{{ 'tk.certificate.invalid.reupload.title' | translate }}</h2>
        @if (certificateName(); as name) {
          <p>{{ 'tk.certificate.invalid.reupload.info' | translate: { certificateName: name } }}</p>
        }
      }
      <bxs-button footer class="outline secondary" expand="block" (click)="goBack()">
        {{ 'tk.certificate.decline.goBack' | translate }}
      </bxs-button>
      <bxs-button footer expand="block" (click)="redirectToCertificate()">
        {{ 'tk.certificate.invalid.reupload.action' | translate }}
      </bxs-button>
    </brx-screen>
  `,
})
export class CertificateDeniedNotificationPage extends BasePage {
  readonly screenName = 'Certificate-Denied-Notification';
  override readonly route = CandidateRoutes.educationAndSkillCertificateDeniedNotification;
  override readonly ctrl = inject(AccountCandidateController);
  private readonly certificates = inject(CandidateCertificatesService);
  private readonly customers = inject(SharedCustomerService);
  private readonly references = inject(ReferenceService);
  private readonly id = inputOf(CandidateRoutes.educationAndSkillCertificateDeniedNotification)?.certificateId;

  protected readonly certificate = signal<CheckedCertificate | undefined>(undefined);
  protected readonly certificateName = signal('');
  protected readonly customer = signal('');

  protected override async brxGetData(): Promise<void> {
    if (!this.id) return this.backToOpener(); // A reload has lost it.
    const certificate$ = this.certificates.getCandidateCertificateById(this.ctrl.candidate.id, this.id);
    const certificate = await firstValueFrom(certificate$);
    const [kinds, customer] = await Promise.all([
      quietly(this.references.getCertificates()),
      certificate.deniedBy ? quietly(this.customers.get(certificate.deniedBy)) : undefined,
    ]);
    this.certificateName.set(kinds?.find(({ id }) => id === certificate.certificateId)?.shortname ?? '');
    this.customer.set(customer?.cieName ?? '');
    this.certificate.set(certificate);
  }

  protected redirectToCertificate(): void {
    void this.ctrl.navigationManager.candidate.goTo(CandidateRoutes.educationAndSkillProfessionalCertifications);
  }
}
