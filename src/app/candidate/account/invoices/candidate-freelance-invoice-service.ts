/*
 * Fetches the active user's invoices, all or one by id, and adds the customer and the kind of work
 * to them. Both ways in go through the same enrichment, so a single invoice has the same shape as
 * one from the list. Invoices without a kind of work skip that lookup and join the others again
 * afterwards.
 */
import { inject, Injectable } from '@angular/core';
import { forkJoin, map, type Observable, of, switchMap } from 'rxjs';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { enrichTogether } from '#domain/enrichment/enrich-with';
import { enrichAllWithCustomer, type WithCustomer } from '#domain/enrichment/enrich-with-customer';
import { enrichAllWithSubfunction, hasSubfunctionId } from '#domain/enrichment/enrich-with-subfunction';
import {
  type FreelanceInvoice,
  SharedCandidateFreelanceInvoiceService,
} from '#domain/finance/shared-candidate-freelance-invoice-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';

/** An invoice with what was done, and for whom. */
export type CandidateFreelanceInvoice = WithCustomer<FreelanceInvoice> & {
  readonly enrichedSubFunction?: { readonly name: string };
};

/** What a freelancer has earned, invoice by invoice. */
@Injectable({ providedIn: 'root' })
export class CandidateFreelanceInvoiceService {
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly customers = inject(SharedCustomerService);
  private readonly freelance = inject(SharedSubFunctionsFreelanceService);
  private readonly interim = inject(SharedSubFunctionsInterimService);
  private readonly invoices = inject(SharedCandidateFreelanceInvoiceService);

  getCandidateFreelanceInvoices(): Observable<CandidateFreelanceInvoice[]> {
    return this.invoices.getAllForCandidate(this.activeUser.id).pipe(switchMap((invoices) => this.enrich(invoices)));
  }

  getCandidateFreelanceInvoiceById(invoiceId: number): Observable<CandidateFreelanceInvoice | null> {
    // The enrichment works on lists, so the invoice goes in as a list of one and is taken out
    // again. One that isn't found stays null and is not enriched.
    return this.invoices
      .getById(this.activeUser.id, invoiceId)
      .pipe(switchMap((invoice) => (invoice ? this.enrich([invoice]).pipe(map(([one]) => one)) : of(null))));
  }

  private enrich(invoices: readonly FreelanceInvoice[]): Observable<CandidateFreelanceInvoice[]> {
    const addWork = switchMap((all: readonly FreelanceInvoice[]) => this.addWork(all));
    return of(invoices).pipe(enrichTogether(enrichAllWithCustomer(this.customers), addWork));
  }

  /** Some are for no kind of work. */
  private addWork(invoices: readonly FreelanceInvoice[]) {
    // The contract type is put on copies, so the fetched invoices stay as they were.
    const forWork = invoices
      .filter(hasSubfunctionId)
      .map((invoice) => ({ ...invoice, contractType: CustomerContractType.Freelance }));
    // Emits one list once both parts have completed. The order changes on the way: invoice A
    // without work and B with work come out as B, A. Whoever shows the list has to sort it, as
    // groupInvoicesByYearAndMonth does.
    return forkJoin([
      of(forWork).pipe(enrichAllWithSubfunction(this.interim, this.freelance)),
      of(invoices.filter((invoice) => !hasSubfunctionId(invoice))),
    ]).pipe(map((parts) => parts.flat()));
  }
}
