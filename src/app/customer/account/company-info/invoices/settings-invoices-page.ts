import { Component, inject, signal } from '@angular/core';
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
  protected readonly InvoiceType = InvoiceType;
  readonly invoices = signal<readonly (CustomerInvoice & ReturnType<typeof judgeDueDate>)[]>([]);
  /** Some countries have fewer questions. */
  readonly invoicesFAQs = [1, 2, 3, 4, 5, 6]
    .map((number) => ({ question: `Invoice.faq.question${number}`, answer: `Invoice.faq.answer${number}` }))
    .filter(({ question, answer }) => [question, answer].every((key) => this._(key) !== key));

  protected override async brxGetData(): Promise<void> {
    const { invoices } = succeed(await this.customerService.getInvoices());
    const today = new Date();
    this.invoices.set(invoices.map((invoice) => ({ ...invoice, ...judgeDueDate(invoice.duedate, today) })));
  }

  downloadInvoice(hash: string): Promise<void> {
    const { brxApp } = this.ctrl;
    const place = `${brxApp.getHost()}/${brxApp.getTranslationLanguage()}`;
    return this.openUrlService.openUrl(`${place}/startcust/downloadinvoice/${hash}`);
  }
}
