import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { InvoiceType } from '#core/common/money/invoices';
import type { CustomerInvoice } from '#core/models/customer-invoice';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { InvoiceExpiryType, judgeDueDate } from './due-date';

/** What the company still has to pay, and what people ask about invoices. */
@Component({
  selector: 'brx-settings-invoices',
  imports: [AmountPipe, Button, ColonPipe, CountPipe, DateFormatPipe, Icon, Label, Picture, ScreenFrame, TranslatePipe],
  templateUrl: './settings-invoices-page.html',
  styleUrl: './settings-invoices-page.scss',
})
export class SettingsInvoicesPage extends BasePage {
  readonly screenName = 'sub-setting-customer';
  override readonly route = CustomerRoutes.companyinfoinvoices;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerService = inject(CustomerService);
  private readonly openUrlService = inject(OpenUrlService);

  protected readonly InvoiceExpiryType = InvoiceExpiryType;
  private readonly invoices = signal<readonly CustomerInvoice[]>([]);
  private readonly today = signal(new Date());
  protected readonly toPay = computed(() =>
    this.invoices()
      .filter((invoice) => !isCredit(invoice))
      .map((invoice) => ({ ...invoice, due: judgeDueDate(invoice.duedate, this.today()) })),
  );
  /** They come off other invoices: nobody pays them, and none is late. */
  private readonly creditNotes = computed(() =>
    this.invoices()
      .filter(isCredit)
      .map((note) => ({ ...note, due: undefined })),
  );
  protected readonly groups = computed(() =>
    [
      { title: 'Invoice.unpiadinvoices.title', label: 'Invoice.invoiceNo', invoices: this.toPay() },
      { title: 'Invoice.creditNotes.title', label: 'Invoice.CreditMemo', invoices: this.creditNotes() },
    ].filter(({ invoices }) => invoices.length),
  );
  /** Some countries have fewer questions. */
  readonly invoicesFAQs = [1, 2, 3, 4, 5, 6]
    .map((number) => ({ question: `Invoice.faq.question${number}`, answer: `Invoice.faq.answer${number}` }))
    .filter(({ question, answer }) => [question, answer].every((key) => this._(key) !== key));

  protected override async brxGetData(): Promise<void> {
    const { invoices } = succeed(await this.customerService.getInvoices());
    this.today.set(new Date());
    this.invoices.set(invoices);
  }

  downloadInvoice(hash: string): Promise<void> {
    const { brxApp } = this.ctrl;
    const place = `${brxApp.getHost()}/${brxApp.getTranslationLanguage()}`;
    return this.openUrlService.openUrl(`${place}/startcust/downloadinvoice/${hash}`);
  }
}

const isCredit = ({ invoicetype }: CustomerInvoice) => invoicetype === InvoiceType.CreditMemo;
