import { Directive } from '@angular/core';
import type { Customer } from '#core/models/customer';
import type { BaseController } from '#core/pages/base-controller';
import { BasePage } from '#core/pages/base-page';

/** A page of the customer's account. It reads the customer anew each time it is shown. */
@Directive()
export abstract class CustomerSettingsBasePage extends BasePage {
  abstract override readonly ctrl: BaseController;

  get customer(): Customer {
    return this.ctrl.customer;
  }

  protected override brxGetData(): Promise<void> {
    return this.ctrl.getCustomer();
  }
}
