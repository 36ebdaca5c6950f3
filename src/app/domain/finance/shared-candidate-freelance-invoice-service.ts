import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { FinanceFRApi } from '#api/fr/finance-fr-api';
import type { ApiInvoice, ApiInvoiceArchive } from '#api/fr/models/invoices';
import { optionalReadResult } from '#core/transport/rest-results';
import { onlyInFrance } from '../country/only-in';
import { withDates, type WithDates } from '../with-dates';

export type FreelanceInvoice = WithDates<ApiInvoice, 'startDate' | 'payoutAt' | 'expirationDate'>;

/** What freelancers are paid on. Only France has them. */
@Injectable({ providedIn: 'root' })
export class SharedCandidateFreelanceInvoiceService {
  private readonly api = inject(FinanceFRApi);
  private readonly inFrance = onlyInFrance();

  getAllForCandidate(candidateid: number): Observable<FreelanceInvoice[]> {
    return this.inFrance(
      this.api
        .candidatesFreelanceInvoiceGetAllForCandidate({ candidateid })
        .pipe(map((invoices) => invoices.map(toInvoice))),
    );
  }

  getById(candidateid: number, invoiceid: number): Observable<FreelanceInvoice | null> {
    return this.inFrance(
      this.api.candidatesFreelanceInvoiceGetInvoiceById({ candidateid, invoiceid }).pipe(
        optionalReadResult(),
        map((invoice) => invoice && toInvoice(invoice)),
      ),
    );
  }

  downloadInvoiceDocument(candidateid: number, invoiceid: number): Observable<Blob> {
    return this.inFrance(this.api.candidatesFreelanceInvoiceDownloadInvoiceById({ candidateid, invoiceid }));
  }

  downloadBulkInvoices(candidateid: number, invoiceIds: readonly number[]): Observable<ApiInvoiceArchive> {
    return this.inFrance(
      this.api.candidatesFreelanceInvoiceDownloadBulkInvoices({
        candidateid,
        candidateInvoicesBulkDownloadRequest: { invoiceIds },
      }),
    );
  }
}

function toInvoice(invoice: ApiInvoice): FreelanceInvoice {
  return withDates(invoice, 'startDate', 'payoutAt', 'expirationDate');
}
