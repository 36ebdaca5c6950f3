import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ApiPaymentType } from '#api/fr/models/bank';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { BrxToastService } from '#core/feedback/brx-toast-service';
import { BasePage } from '#core/pages/base-page';
import { FFAPaymentTypeStatus } from '#domain/finance/customers-ffa-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { CustomerMissingInformationService } from '#shared/account/missing-information/customer-missing-information-service';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { BankwireDetails } from './bankwire-details';
import { Mandates } from './mandates';
import { SepaForm } from './sepa-form';
import { SepaHeader } from './sepa-header';
import { SepaMandate } from './sepa-mandate';
import { SepaUnsigned } from './sepa-unsigned';

const quitQuestion: ConfirmModalConfig = {
  title: 'tk.customer.paymentMethod.confirmQuitModal.title',
  text: 'tk.customer.paymentMethod.confirmQuitModal.text',
  confirmButtonText: 'tk.flow.leave.go',
  cancelButtonText: 'tk.flow.leave.stay',
  type: 'danger',
};

/** How a French customer pays freelancers. */
@Component({
  selector: 'brx-payment-method',
  imports: [BankwireDetails, ScreenFrame, SepaForm, SepaHeader, SepaMandate, SepaUnsigned, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'tk.customer.paymentMethod.title' | translate">
      @if (mandateWaitingForSign()) {
        <brx-payment-method-sepa-unsigned
          [mandate]="paymentType()!.mandate!"
          [refreshing]="loading()"
          (refresh)="onRefresh()"
        />
      } @else if (paymentType()?.mandate) {
        <brx-payment-method-sepa-mandate
          [customerId]="ctrl.customer.id"
          [paymentType]="paymentType()!"
          (changed)="load()"
        />
      } @else {
        <brx-payment-method-sepa-header />
        <brx-payment-method-sepa-form
          [customerId]="ctrl.customer.id"
          (created)="onMandateCreated()"
          (sepaFormEmptyEvent)="sepaFormEmpty.set($event)"
        />
      }
      @if (!mandateWaitingForSign() && paymentType(); as type) {
        <brx-payment-method-bankwire-details [customerId]="ctrl.customer.id" [paymentType]="type" />
      }
    </brx-screen>
  `,
})
export class PaymentMethodPage extends BasePage {
  readonly screenName = 'Customer-Payment-Method';
  override readonly route = CustomerRoutes.companyInfoPaymentMethod;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly confirmation = inject(Confirmation);
  private readonly brxToastService = inject(BrxToastService);
  private readonly customerMissingInformationService = inject(CustomerMissingInformationService);
  private readonly mandates = inject(Mandates);

  readonly paymentType = signal<ApiPaymentType | undefined>(undefined);
  readonly mandateWaitingForSign = computed(() => this.paymentType()?.mandate?.status === FFAPaymentTypeStatus.Created);
  readonly sepaFormEmpty = signal(true);

  /** What somebody types stays when the screen comes back. */
  protected override async brxGetData(): Promise<void> {
    if (!this.sepaFormEmpty()) return;
    const wasWaiting = this.mandateWaitingForSign();
    this.paymentType.set(await this.mandates.read(this.ctrl.customer.id));
    if (this.paymentType()?.mandate?.status !== FFAPaymentTypeStatus.Active) return;
    this.markDone();
    if (wasWaiting) void this.brxToastService.showToast(this._('tk.customer.paymentMethod.sepaCreated'), 'success');
  }

  onMandateCreated(): Promise<void> {
    this.sepaFormEmpty.set(true);
    this.markDone();
    return this.load();
  }

  /** The provider may need a moment to tell that the customer has signed. */
  async onRefresh(): Promise<void> {
    await this.load();
    if (!this.paymentType()?.mandate?.signUrl || !this.mandateWaitingForSign() || this.failed()) return;
    void this.brxToastService.showToast(this._('tk.customer.paymentMethod.stillUnsigned'), 'warning');
  }

  private markDone(): void {
    this.customerMissingInformationService.setMissingItemDone(this.route);
  }

  override async goBack(): Promise<void> {
    if (this.sepaFormEmpty() || (await this.confirmation.isSure(quitQuestion))) await super.goBack();
  }
}
