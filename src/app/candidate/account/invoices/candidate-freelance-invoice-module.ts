/*
 * Ties the invoice screens to their paths, with the empty path leading to the list.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateFreelanceInvoiceDetailPage } from './candidate-freelance-invoice-detail-page';
import { CandidateFreelanceInvoiceExportPage } from './candidate-freelance-invoice-export-page';
import { CandidateFreelanceInvoiceListPage } from './candidate-freelance-invoice-list-page';

/**
 * The router takes the first path that fits, so ":id" has to stay last: above "export" it would
 * take that word for an id.
 */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'list' },
      { path: 'list', component: CandidateFreelanceInvoiceListPage },
      { path: 'export', component: CandidateFreelanceInvoiceExportPage },
      { path: ':id', component: CandidateFreelanceInvoiceDetailPage },
    ]),
  ],
})
export class CandidateFreelanceInvoiceModule {}
