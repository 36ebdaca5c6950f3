import { Component, inject } from '@angular/core';
import { map } from 'rxjs';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { AccountEmailService } from '#domain/account/account-email-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { EmailChange } from '#shared/account/settings/email-change';
import { EmailChangePage } from '#shared/account/settings/email-change-page';

/** An address that isn't confirmed waits for its code from the start. */
@Component({
  selector: 'brx-settings-email',
  imports: [EmailChange],
  template: `<brx-email-change [page]="this" note="tk.registration.customer.verifyEmailAddressInfoAlert.text" />`,
})
export class CustomerEmailPage extends EmailChangePage {
  readonly screenName = 'customer-account-personal-info-email';
  override readonly route = CustomerRoutes.personalinfoemail;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly emailService = inject(AccountEmailService);

  private readonly emailOk = this.ctrl.customer.emailOK();
  readonly canStart = () => this.isEmailValid() && (!this.emailOk || this.email() !== this.originalEmail());

  constructor() {
    super();
    const { email = '' } = this.ctrl.customer;
    this.originalEmail.set(email);
    this.email.set(email);
    this.isVerifying.set(!this.emailOk);
  }

  override async goBack(): Promise<void> {
    if (await this.mayLeave()) await this.stack.pop();
  }

  /** A new address is lost without its code. */
  private async mayLeave(): Promise<boolean> {
    if (!this.isVerifying() || (!this.emailOk && this.email() === this.originalEmail())) return true;
    return this.brxAlertService.alertYesNo(this._('tk.registration.customer.cancelVerifyEmail.alert.message'));
  }

  protected startChange(email: string) {
    return this.emailService.startChangeEmailFlow(this.ctrl.customer.id, email).pipe(map(() => true));
  }

  protected sendAgain() {
    return this.emailService.resendVerificationCode(this.ctrl.customer.id);
  }

  protected verify(code: string, email: string) {
    return this.emailService.validateVerificationCode(this.ctrl.customer.id, code, email);
  }

  /** The address can be put right before the next code is sent. */
  protected override refuseCode(): void {
    super.refuseCode();
    this.changeEmail();
  }

  protected async reload() {
    await this.ctrl.getCustomer();
    const { customer } = this.ctrl;
    return customer.emailOK() && customer.email;
  }
}
