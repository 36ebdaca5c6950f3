import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/frame/later/later';
import { FollowCustomerNotificationPage } from './follow-customer/follow-customer-notification-page';

/** What the platform tells people, and the screens that only notifications open. */
@NgModule({
  imports: [RouterModule.forChild([{ path: 'followcustomer', component: FollowCustomerNotificationPage }, ...later])],
})
export class NotificationsModule {}
