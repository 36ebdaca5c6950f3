import { Component, inject } from '@angular/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { answerOf } from '#core/transport/answer-of';
import { CustomerService } from '#core/user/customer-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { PasswordReset } from '#shared/account/settings/password-reset';
import { PasswordResetPage } from '#shared/account/settings/password-reset-page';

@Component({
  selector: 'brx-customer-password',
  imports: [PasswordReset],
  template: `<brx-password-reset [page]="this" note="tk.settings.customer.resetPasswordInfoAlert.text" />`,
})
export class CustomerPasswordPage extends PasswordResetPage {
  readonly screenName = 'customer-password';
  override readonly route = CustomerRoutes.password;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerService = inject(CustomerService);

  protected getEmail(): string {
    return this.ctrl.customer.email ?? '';
  }

  protected async requestMail(): Promise<boolean> {
    await answerOf(this.customerService.sendUnitrailResetPassword());
    return true;
  }
}
