import { Component, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { IonFooter } from '@ionic/angular/ion-footer';
import { TranslatePipe } from '@ngx-translate/core';
import { dateTimeToDateString } from '../../../core/common/dates';
import { HttpStatus } from '../../../core/common/http-status';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { BasePage } from '../../../core/pages/base-page';
import { CustomerService } from '../../../core/user/customer-service';
import { Button } from '../../../design-system/button/button';
import { Checkbox } from '../../../design-system/checkbox/checkbox';
import { SkeletonText } from '../../../design-system/skeleton/skeleton-text';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { CustomerTodoController } from '../customer-todo-controller';

/** The terms on which a company works with the platform, to read and to sign. */
@Component({
  selector: 'brx-todo-signcommercialagreement',
  imports: [Button, Checkbox, IonContent, IonFooter, PageHeader, SkeletonText, TranslatePipe],
  templateUrl: './todo-sign-commercial-agreement-page.html',
  styleUrl: '../../../shared/screen/_screen.scss',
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
  private readonly alertService = inject(BrxAlertService);
  private readonly customerService = inject(CustomerService);

  readonly commercialAgreement = signal('');
  readonly agreecommercialagreement = signal(false);
  readonly saving = signal(false);

  /** Nobody signs what they can't read: without a text the page offers to load it again. */
  protected override async brxGetData(): Promise<void> {
    // The signature goes on the customer's record, which a reload leaves behind.
    if (!this.ctrl.brxApp.customer) await this.ctrl.getCustomer();
    const answer = await this.ctrl.getCommercialAgreement();
    const { commercialAgreement } = (answer['data'] ?? {}) as { readonly commercialAgreement?: string };
    if (answer.status !== HttpStatus.OK || !commercialAgreement) throw new Error('There is no agreement');
    this.commercialAgreement.set(commercialAgreement);
  }

  async updateData(): Promise<void> {
    this.saving.set(true);
    try {
      const answer = await this.customerService.saveCustomerFields({
        id: this.ctrl.customer.id,
        signedcommercialagreement: this.agreecommercialagreement() ? 'Y' : 'N',
        signedcommercialagreementat: dateTimeToDateString(new Date()),
      });
      if (answer.status !== HttpStatus.OK) return await this.alertService.alertOk(this.ctrl.getErrorMessage(answer));
      // The signature opens the other tabs.
      await this.ctrl.getCustomer();
      await this.ctrl.showToast('settings.datasaved', true, 'success', { duration: 1500 });
      await this.ctrl.goBack();
    } finally {
      this.saving.set(false);
    }
  }
}
