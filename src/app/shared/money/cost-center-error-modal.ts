import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { NavigationManager } from '#core/navigation/navigation-manager';
import { Button } from '#design-system/button/button';
import { BaseModal } from '../dialogs/base-modal';
import { PageHeader } from '../frame/page-header/page-header';
import { Picture } from '#design-system/picture/picture';

/** Sends customers with cost centres to a computer, the only place where they can confirm hours. */
@Component({
  selector: 'brx-cost-center-error',
  imports: [Button, IonContent, PageHeader, Picture, TranslatePipe],
  template: `
    <brx-page-header [heading]="'tk.cost.center.title' | translate" (goBack)="close()" />
    <ion-content data-testid="cost-center-issue">
      <div class="body">
        <bxs-picture path="assets/images/img-desktop.svg" />
        <h2>{{ 'tk.cost.center.message.header' | translate }}</h2>
        <p>{{ 'tk.cost.center.message' | translate }}</p>
        <bxs-button class="secondary outline" expand="block" data-testid="home-button" (click)="goHome()">
          {{ 'nav.home' | translate }}
        </bxs-button>
      </div>
    </ion-content>
  `,
  styles: `
    .body {
      box-sizing: border-box;
      display: flex;
      flex-direction: column;
      min-height: 100%;
      padding: var(--space-5) var(--space-4);
      text-align: center;
    }

    h2 {
      margin: var(--space-5) 0 var(--space-2);
    }

    p {
      margin: 0;
      color: var(--ink-soft);
    }

    bxs-button {
      margin-top: auto;
    }
  `,
})
export class CostCenterErrorModal extends BaseModal {
  private readonly navigationManager = inject(NavigationManager);

  close(): void {
    void this.dismiss();
  }

  async goHome(): Promise<void> {
    await this.navigationManager.customer.goTo(CustomerRoutes.home);
    await this.dismiss();
  }
}
