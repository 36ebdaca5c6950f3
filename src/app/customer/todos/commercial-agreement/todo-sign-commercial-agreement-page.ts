import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { toServerValue } from '#core/common/wire/wire-flags';
import { quietly } from '#core/errors/quietly';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { CustomerService } from '#core/user/customer-service';
import { Button } from '#design-system/button/button';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerTodoController } from '#customer/shared/customer-todo-controller';

/** The terms on which a company works with the platform, to read and to sign. */
@Component({
  selector: 'brx-todo-signcommercialagreement',
  imports: [Button, Checkbox, ScreenFrame, TranslatePipe],
  templateUrl: './todo-sign-commercial-agreement-page.html',
  styles: `
    article ::ng-deep {
      > :first-child {
        margin-top: 0;
      }

      > :last-child {
        margin-bottom: 0;
      }
    }
  `,
})
export class TodoSignCommercialAgreementPage extends BasePage {
  readonly screenName = 'TodoSignCommercialAgreement';
  override readonly ctrl = inject(CustomerTodoController);
  private readonly customerService = inject(CustomerService);

  readonly commercialAgreement = signal('');
  readonly agreecommercialagreement = signal(false);
  readonly saving = action();

  /** Nobody signs what they can't read: without a text the page offers to load it again. */
  protected override async brxGetData(): Promise<void> {
    // The signature goes on the customer's record, which a reload leaves behind.
    if (!this.ctrl.brxApp.customer) await this.ctrl.getCustomer();
    const answer = succeed(await this.ctrl.getCommercialAgreement());
    const { commercialAgreement } = (answer['data'] ?? {}) as { readonly commercialAgreement?: string };
    if (!commercialAgreement) throw new Error('There is no agreement');
    this.commercialAgreement.set(commercialAgreement);
  }

  updateData(): Promise<void> {
    const fields = {
      id: this.ctrl.customer.id,
      signedcommercialagreement: toServerValue(this.agreecommercialagreement()),
      signedcommercialagreementat: new Date(),
    };
    return this.saving.run(
      () => this.customerService.saveCustomerFields(fields),
      async () => {
        // The signature opens the other tabs.
        await quietly(this.ctrl.getCustomer());
        return this.ctrl.saved(this);
      },
    );
  }
}
