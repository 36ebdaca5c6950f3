import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { FollowCustomerNotificationPage } from './follow-customer/follow-customer-notification-page';
import { GroupedBlanketVacanciesOverviewPage } from './grouped-vacancies/grouped-blanket-vacancies-overview-page';
import { GroupedFixedVacanciesOverviewPage } from './grouped-vacancies/grouped-fixed-vacancies-overview-page';
import { NotificationPage } from './list/notification-page';

/** What the platform tells people, and the screens that only notifications open. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: NotificationPage },
      { path: 'groupedvacanciesoverview', component: GroupedFixedVacanciesOverviewPage },
      { path: 'groupedblanketvacancies', component: GroupedBlanketVacanciesOverviewPage },
      { path: 'followcustomer', component: FollowCustomerNotificationPage },
    ]),
  ],
})
export class NotificationsModule {}
