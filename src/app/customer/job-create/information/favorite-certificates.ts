import { inject, Injectable } from '@angular/core';
import { firstValueFrom, forkJoin, map } from 'rxjs';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { Candidate } from '#core/models/candidate';
import { AppController } from '#core/pages/app-controller';
import { answerOf } from '#core/transport/answer-of';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { JobDraft } from '#domain/jobs/job-draft';
import { ReferenceService } from '#domain/master-data/reference-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { InformationModalComponent } from '#shared/dialogs/notice/information-modal-component';
import {
  type CertificateToValidate,
  CustomerValidateCertificatesModalComponent,
} from '#customer/shared/certificates/customer-validate-certificates-modal-component';
import { type CandidateToRemove, CertificateRemovalModal } from './certificate-removal-modal';
import {
  areAllCertificatesValidated,
  doAllCandidatesMissCertificate,
  type HeldCertificates,
  isUnfit,
  lacksCertificate,
  mapRequiredCertificates,
  waitingCertificates,
} from './required-certificates';
import type { JobSubfunction } from './selected-subfunction-service';

/** Whether the people whom a job is for have the certificates that the work asks for. Each check reads them anew. */
@Injectable({ providedIn: 'root' })
export class FavoriteCertificates {
  private readonly app = inject(AppController);
  private readonly certificates = inject(CandidateCertificatesService);
  private readonly customers = inject(SharedCustomerService);
  private readonly draft = inject(JobDraft);
  private readonly modals = inject(BrxModalService);
  private readonly references = inject(ReferenceService);

  /** True when the job can go on, perhaps to fewer people. Nobody is asked who has left meanwhile. */
  async checkCertificates(work: JobSubfunction | undefined, isHere: () => boolean): Promise<boolean> {
    const required = await this.getRequired(work);
    if (!required.length) return true;
    const held = mapRequiredCertificates(required, await this.readCertificates());
    if (!isHere()) return false;
    if (areAllCertificatesValidated(held)) return true;
    if (doAllCandidatesMissCertificate(held)) return this.explain();
    if (held.some((one) => waitingCertificates(one).length) && !(await this.validateWaiting(held))) return false;
    if (!held.some(lacksCertificate)) return true;
    return held.every(isUnfit) ? this.explain() : this.goOnWithout(held.filter(isUnfit));
  }

  private async getRequired(work: JobSubfunction | undefined): Promise<readonly number[]> {
    // Without the feature nobody can hand one in.
    if (!this.app.features['certificates']) return [];
    if (work && 'certificates' in work && work.certificates.length) return work.certificates.map(({ id }) => id);
    if (work?.contractType !== CustomerContractType.Interim) return [];
    const own = this.app.customer.subfunctions.find(({ id }) => id === work.id);
    if (!own?.customerSubfunctionId) return [];
    const sheet = this.customers.getSubfunctionById(this.app.customer.id, own.customerSubfunctionId);
    return (await answerOf(sheet))?.certificates ?? [];
  }

  private readCertificates() {
    const people = this.draft.selectedFavoriteIds();
    return firstValueFrom(
      forkJoin(
        people.map((candidateId) =>
          this.certificates
            .getCandidateCertificates(candidateId)
            .pipe(map((certificates) => ({ candidateId, certificates }))),
        ),
      ),
    );
  }

  private explain(): boolean {
    void this.modals.openBottomModal(InformationModalComponent, {
      modalTitle: 'tk.certificate.error.missing',
      modalText: 'tk.certificates.error.missing.description',
      buttonText: 'tk.ok',
      showIcon: false,
      showTopBorder: true,
    });
    return false;
  }

  /** True once all of them are approved. */
  private async validateWaiting(held: readonly HeldCertificates[]): Promise<boolean> {
    const names = await firstValueFrom(this.references.certificates$);
    const certificates = held.flatMap((one) =>
      waitingCertificates(one).map(
        ({ certificateId, expiresAt: expiryDate, fileId, fileUrl, candidateCertificateId }): CertificateToValidate => ({
          certificateTitle: names.find(({ id }) => id === certificateId)?.shortname ?? '',
          expiryDate,
          fileId,
          fileUrl,
          candidateCertificateId,
          candidateId: one.candidateId,
        }),
      ),
    );
    const given = { certificates };
    return (await this.modals.openModal<boolean>(CustomerValidateCertificatesModalComponent, given)) === true;
  }

  private async goOnWithout(unfit: readonly HeldCertificates[]): Promise<boolean> {
    const people = this.draft.selectedFavorites();
    const isUnfitFor = (id: number) => unfit.some(({ candidateId }) => candidateId === id);
    const candidates = people.map((person): CandidateToRemove => ({
      id: person.id,
      displayName: person.fullName,
      pictureUrl: Candidate.getPicture(person.aboutpicttinyurl),
      statuteName: person.statute ? this.app.getStatuteName(person.statute) : '',
      shouldBeRemoved: isUnfitFor(person.id),
    }));
    if (!(await this.modals.openBottomModal<boolean>(CertificateRemovalModal, { candidates }))) return false;
    this.draft.choosePeople(people.filter(({ id }) => !isUnfitFor(id)));
    return true;
  }
}
