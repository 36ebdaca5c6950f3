import { Component, inject } from '@angular/core';
import { Customer } from '#core/models/customer';
import { sendOrFind } from '#core/transport/once';
import { done, succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { AppLanguage } from '#shared/account/settings/app-language';
import { AppLanguagePage } from '#shared/account/settings/app-language-page';

@Component({
  selector: 'brx-settings-customer-applanguage',
  imports: [AppLanguage],
  template: `
    <brx-app-language [page]="this" heading="applanguages.mainsectiontitle" question="applanguages.Choose" />
  `,
})
export class SettingsCustomerAppLanguagePage extends AppLanguagePage {
  readonly screenName = 'sub-setting-customer';
  override readonly ctrl = inject(CustomerAccountController);
  private readonly customerService = inject(CustomerService);

  protected async readSpeaker() {
    const { language, country } = this.ctrl.customer;
    return { language, country: country || undefined };
  }

  protected async saveLanguage(language: string): Promise<void> {
    const findStored = async () => {
      await this.ctrl.getCustomer();
      return this.ctrl.customer.language === language && done;
    };
    succeed(await sendOrFind(() => this.customerService.updatePreferredLanguage(language), findStored));
    this.ctrl.customer = new Customer({ ...this.ctrl.customer, language });
  }
}
