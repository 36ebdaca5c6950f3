import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';

@Component({
  selector: 'brx-candidate-freelance-invoice-empty-list',
  imports: [Picture, TranslatePipe],
  template: `
    <section class="card message">
      <bxs-picture path="assets/images/img-contract.svg" />
      <h2>{{ 'tk.candidateinvoices.empty.title' | translate }}</h2>
      <p>{{ 'tk.candidateinvoices.empty.text' | translate }}</p>
    </section>
  `,
})
export class CandidateFreelanceInvoiceEmptyList {}
