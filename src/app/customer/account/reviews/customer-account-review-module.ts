import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { AccountPendingReviewDetailPage } from './account-pending-review-detail-page';
import { AccountPendingReviewPage } from './account-pending-review-page';
import { AccountReviewMainPage } from './account-review-main-page';
import { AccountReviewsPage } from './account-reviews-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: AccountReviewMainPage },
      { path: 'reviews', component: AccountReviewsPage },
      { path: 'pending-reviews', component: AccountPendingReviewPage },
      { path: 'pending-review-detail', component: AccountPendingReviewDetailPage },
    ]),
  ],
})
export class CustomerAccountReviewModule {}
