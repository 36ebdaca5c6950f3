import { inject, Injectable } from '@angular/core';
import { combineLatest, firstValueFrom, map, type Observable, of, switchMap, take } from 'rxjs';
import type { ApiCertificate } from '#api/core/models/references';
import { AppController } from '#core/pages/app-controller';
import type { Customer } from '#core/models/customer';
import {
  CandidateCertificatesService,
  type CheckedCertificate,
} from '#domain/documents/candidate-certificates-service';
import { ReferenceService } from '#domain/master-data/reference-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { CandidateCertificateStatus } from '#domain/documents/certificate-status';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import {
  type CertificateToValidate,
  CustomerValidateCertificatesModalComponent,
} from '#customer/shared/certificates/customer-validate-certificates-modal-component';
import { RequiredCertificates } from '#customer/shared/certificates/required-certificates';
import { CustomerCertificatesErrorModal } from './customer-certificates-error-modal';

/** Before an offer: has the candidate the certificates that the work asks for? Each check reads them anew. */
@Injectable({ providedIn: 'root' })
export class CertificateCheckService {
  private readonly candidateCertificatesService = inject(CandidateCertificatesService);
  private readonly ctrl = inject(AppController);
  private readonly modalService = inject(BrxModalService);
  private readonly referenceService = inject(ReferenceService);
  private readonly required = inject(RequiredCertificates);
  private readonly subFunctionsFreelanceService = inject(SharedSubFunctionsFreelanceService);

  checkCertificate(isFreelance: boolean, candidateId: number, subfunctionId: number): Promise<boolean> {
    return isFreelance
      ? this.checkCertificateFreelance(candidateId, subfunctionId)
      : this.checkCertificateInterim(candidateId, this.ctrl.customer, subfunctionId);
  }

  checkCertificateFreelance(candidateId: number, subfunctionId: number): Promise<boolean> {
    const required = this.subFunctionsFreelanceService
      .getFreelanceSubfunctionsById([subfunctionId])
      .pipe(map(([subfunction]) => subfunction?.certificates.map(({ id }) => id) ?? []));
    return this.check(candidateId, required);
  }

  checkCertificateInterim(candidateId: number, customer: Customer, subfunctionId: number): Promise<boolean> {
    return this.check(candidateId, this.required.forTemps(customer, subfunctionId));
  }

  checkFromCandidateCertificate(
    certificates: readonly CheckedCertificate[],
    required: readonly number[],
    references: readonly ApiCertificate[],
    candidateId: number,
  ): Observable<boolean> {
    if (!required.every((id) => certificates.some(({ certificateId }) => certificateId === id))) {
      const texts = {
        title: 'tk.certificate.error.missing',
        description: 'tk.certificates.error.missing.description',
      };
      void this.modalService.openBottomModal(CustomerCertificatesErrorModal, texts);
      return of(false);
    }
    const waiting = certificates
      .filter(({ status }) => status === CandidateCertificateStatus.waiting)
      .map(({ certificateId, expiresAt, fileId, fileUrl, candidateCertificateId }): CertificateToValidate => ({
        certificateTitle: references.find(({ id }) => id === certificateId)?.shortname ?? '',
        expiryDate: expiresAt,
        fileId,
        fileUrl,
        candidateCertificateId,
        candidateId,
      }));
    if (!waiting.length) return of(true);
    const given = { certificates: waiting };
    return this.modalService
      .openModalObservable<boolean>(CustomerValidateCertificatesModalComponent, given)
      .pipe(map((areApproved) => areApproved === true));
  }

  private async check(candidateId: number, required$?: Observable<readonly number[]>): Promise<boolean> {
    if (!this.ctrl.features['certificates'] || !required$) return true;
    const answers = combineLatest([
      this.candidateCertificatesService.getCandidateCertificates(candidateId),
      required$,
      this.referenceService.certificates$,
    ]);
    return firstValueFrom(
      answers.pipe(
        take(1),
        switchMap(([held, required, references]) => {
          const ofRequiredKinds = held.filter(({ certificateId }) => required.includes(certificateId));
          return this.checkFromCandidateCertificate(ofRequiredKinds, required, references, candidateId);
        }),
      ),
    );
  }
}
