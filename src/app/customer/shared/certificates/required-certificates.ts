import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { AppController } from '#core/pages/app-controller';
import type { Customer } from '#core/models/customer';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { CandidateCertificatesService } from '#domain/documents/candidate-certificates-service';
import { CandidateCertificateStatus } from '#domain/documents/certificate-status';

/** The certificates that a customer's job sheets ask for. */
@Injectable({ providedIn: 'root' })
export class RequiredCertificates {
  private readonly candidateCertificates = inject(CandidateCertificatesService);
  private readonly customers = inject(SharedCustomerService);
  private readonly ctrl = inject(AppController);

  /** Undefined where there is no job sheet. */
  forTemps({ id, subfunctions }: Customer, subfunctionId: number): Observable<readonly number[]> | undefined {
    const jobSheet = subfunctions.find((one) => one.id === subfunctionId)?.customerSubfunctionId;
    if (!jobSheet) return undefined;
    return this.customers.getSubfunctionById(id, jobSheet).pipe(map((subfunction) => subfunction?.certificates ?? []));
  }

  /** Whether the candidate has them all, and somebody has looked at them. */
  async areApproved(candidateId: number, subfunctionId: number): Promise<boolean> {
    const required$ = this.forTemps(this.ctrl.customer, subfunctionId);
    if (!this.ctrl.features['certificates'] || !required$) return true;
    const [held, required] = await Promise.all([
      firstValueFrom(this.candidateCertificates.getCandidateCertificates(candidateId)),
      firstValueFrom(required$),
    ]);
    const approved = held.filter(({ status }) => status === CandidateCertificateStatus.validated);
    return required.every((id) => approved.some(({ certificateId }) => certificateId === id));
  }
}
