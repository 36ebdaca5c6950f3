import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import { MenuRows } from '#shared/account/menu-rows';
import { CustomerSettingsBasePage } from '#shared/frame/pages/customer-settings-base-page';
import { ScreenFrame } from '#shared/frame/screen-frame';

/** What others say of the company, and what it still has to say of them. */
@Component({
  selector: 'brx-account-review-main',
  imports: [MenuRows, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen keeps [page]="this" [heading]="'reviews.title' | translate">
      <brx-menu-rows [entries]="entries()" (choose)="goTo($event)" />
    </brx-screen>
  `,
})
export class AccountReviewMainPage extends CustomerSettingsBasePage {
  readonly screenName = 'Account-reviews-main';
  override readonly route = CustomerRoutes.reviews;
  override readonly ctrl = inject(CustomerAccountController);

  protected readonly entries = computed(() => {
    if (!this.features['showcustomeraccountreviews']) return [];
    const count = this.ctrl.brxApp.customer?.pendingreviewCount;
    return [
      { icon: 'star', label: 'account.reviews', route: 'customer/account/reviews/reviews' },
      {
        icon: 'pen',
        label: 'account.pendingreviews',
        route: 'customer/account/reviews/pending-reviews',
        fact: count ? this.ctrl.translateService.translate('account.reviews.waiting', { count }) : undefined,
      },
    ] as const;
  });

  protected goTo(route: string): void {
    void this.navigate([route]);
  }
}
