import { booleanAttribute, Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Facts } from '#shared/formats/facts';
import { joinFacts } from '#shared/formats/join-facts';
import { Pay } from '#shared/money/pay';
import type { CandidateFreelanceInvoice } from './candidate-freelance-invoice-service';

/** One invoice: for whom, for what, and whether the money is there. */
@Component({
  selector: 'brx-candidate-freelance-invoice-item',
  imports: [DateFormatPipe, Facts, Label, Pay, Row, TranslatePipe],
  template: `
    @let one = invoice();
    <bxs-row [name]="name()" [still]="still()" (open)="open.emit()">
      <brx-facts [text]="facts()" />
      <bxs-label icon="calendar">{{ one.startDate | df: 'short' }}</bxs-label>
      @if (one.payoutAt) {
        <bxs-label icon="circle-check" status="success">
          {{ 'tk.candidateinvoices.invoice.status.paid' | translate: { date: one.payoutAt | df: 'd MM' } }}
        </bxs-label>
      } @else if (state() === 'paid') {
        <bxs-label icon="circle-check" status="success">
          {{ 'tk.candidateinvoices.invoice.paid' | translate }}
        </bxs-label>
      } @else {
        <bxs-label icon="hourglass-half">{{ status() }}</bxs-label>
      }
      <brx-pay end [amount]="one.amount" />
    </bxs-row>
  `,
})
export class CandidateFreelanceInvoiceItem {
  private readonly texts = inject(AppTranslateService);

  readonly invoice = input.required<CandidateFreelanceInvoice>();
  /** Nothing stands behind it. */
  readonly still = input(false, { transform: booleanAttribute });
  readonly open = output();

  protected readonly state = computed(() => this.invoice().payOutStatus?.toLowerCase());
  /** The backend may know more states than there are words for. All of them mean that the money is not there yet. */
  protected readonly status = computed(() => {
    const key = `tk.candidateinvoices.invoice.status.${this.state()}`;
    const text = this.texts.translate(key);
    return text === key ? this.texts.translate('tk.candidateinvoices.invoice.status.open') : text;
  });

  /** What is known of the customer, the work and the number, in this order. */
  private readonly known = computed(() => {
    const { enrichedCustomerBasicInfo, enrichedSubFunction, invoiceNumber } = this.invoice();
    return [enrichedCustomerBasicInfo?.name, enrichedSubFunction?.name, invoiceNumber].filter((fact) => !!fact);
  });
  protected readonly name = computed(() => this.known()[0] ?? '–');
  protected readonly facts = computed(() => joinFacts(...this.known().slice(1)));
}
