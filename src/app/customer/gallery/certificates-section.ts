import { JsonPipe } from '@angular/common';
import { Component, inject, Injector, signal } from '@angular/core';
import { firstValueFrom, of, timer } from 'rxjs';
import { RequestFailure } from '#core/transport/request-failure';
import { Button } from '#design-system/button/button';
import { Specimen } from '#design-system/gallery/specimen';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BanCandidateModal } from '../shared/ban-candidate/ban-candidate-modal';
import { CustomerCertificatesErrorModal } from '../candidate-detail/certificate-check/customer-certificates-error-modal';
import { CustomerValidateCertificatesModalComponent } from '../shared/certificates/customer-validate-certificates-modal-component';

const certificate = (candidateCertificateId: number, certificateTitle: string, fileUrl: string) => ({
  candidateId: 1,
  candidateCertificateId,
  certificateTitle,
  fileId: '',
  fileUrl,
  expiryDate: '2027-06-30',
});

/** The third certificate can't be approved. */
const certificatesService = {
  getCandidateCertificates: () => of([]),
  approveCertificate: async (_: number, id: number) => {
    if (id === 3) throw new RequestFailure('unreachable', 'offline');
    await firstValueFrom(timer(200));
  },
  denyCertificate: () => firstValueFrom(timer(200)),
};

@Component({
  selector: 'brx-certificates-section',
  imports: [Button, JsonPipe, Specimen],
  providers: [{ provide: CandidateCertificatesService, useValue: certificatesService }],
  template: `
    <bxs-specimen name="Certificates of a candidate" stacked>
      <bxs-button (click)="validate(two)">Two to check</bxs-button>
      <bxs-button (click)="validate(failing)">A document, offline</bxs-button>
      <bxs-button (click)="showMissing()">One is missing</bxs-button>
    </bxs-specimen>
    <bxs-specimen name="Turning somebody down" stacked>
      <bxs-button (click)="ban(true)">With a ban</bxs-button>
      <bxs-button (click)="ban(false)">Without</bxs-button>
      <output>{{ result() | json }}</output>
    </bxs-specimen>
  `,
})
export class CertificatesSection {
  private readonly injector = inject(Injector);
  private readonly modalService = inject(BrxModalService);
  readonly two = [
    certificate(1, 'Lebensmittel-Hygiene (HACCP)', 'assets/images/img-auto-backup.svg'),
    certificate(2, 'Erste Hilfe', 'assets/images/img-ambulance.svg'),
  ];
  readonly failing = [certificate(3, '', 'data:application/pdf,paper')];
  readonly result = signal<unknown>('…');

  async validate(certificates: readonly object[]): Promise<void> {
    const options = { injector: this.injector };
    this.show(await this.modalService.openModal(CustomerValidateCertificatesModalComponent, { certificates }, options));
  }

  async showMissing(): Promise<void> {
    const title = 'tk.certificate.error.missing';
    const description = 'tk.certificates.error.missing.description';
    this.show(await this.modalService.openBottomModal(CustomerCertificatesErrorModal, { title, description }));
  }

  async ban(canBanCandidate: boolean): Promise<void> {
    const given = { candidatename: 'Emma', canBanCandidate };
    this.show(await this.modalService.modal(BanCandidateModal, given, { cssClass: 'popup-modal' }));
  }

  private show(result: unknown): void {
    this.result.set(result ?? 'Nothing');
  }
}
