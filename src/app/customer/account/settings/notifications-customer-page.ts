import { Component, inject } from '@angular/core';
import type { ApiCommunicationSettings } from '#api/core/models/accounts';
import { BX_ACTIVE_USER } from '#core/app-context/active-user';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { CustomerCommunicationsService } from '#domain/account/customer-communications-service';
import { CustomerAccountController } from '#shared/account/customer-account-controller';
import type { NotificationGroups } from '#shared/account/settings/notification-groups';
import { NotificationPreferences } from '#shared/account/settings/notification-preferences';
import { NotificationPreferencesPage } from '#shared/account/settings/notification-preferences-page';

@Component({
  selector: 'brx-notifications-customer',
  imports: [NotificationPreferences],
  template: `<brx-notification-preferences [page]="this" />`,
})
export class NotificationsCustomerPage extends NotificationPreferencesPage {
  readonly screenName = 'customer-account-notifications';
  override readonly route = CustomerRoutes.notifications;
  override readonly ctrl = inject(CustomerAccountController);
  private readonly activeUser = inject(BX_ACTIVE_USER);
  private readonly communicationsService = inject(CustomerCommunicationsService);

  protected readonly groups: NotificationGroups = {
    isinterested: { types: ['IsInterested', 'IsInterestedMultiple'], status: true },
    notinterestedafterall: { types: ['NotInterestedAfterAll', 'NotInterestedAfterAllMultiple'], status: true },
    givefeedbacktocandidatereminder: {
      types: ['GiveFeedbackToCandidate', 'GiveFeedbackToCandidateReminder', 'GiveRatingToCandidate'],
      status: true,
    },
    candregisteredbycustreferral: { types: ['CandidateRegisterdByCustomerReferrral'], status: true },
    cusunpaidinvoices: { types: ['CustomerUnpaidInvoice'], status: true },
  };
  readonly shownGroups = () => {
    const seesInvoices = this.features['cusinvoices'] && this.ctrl.customer.showinvoices;
    return Object.keys(this.groups).filter((name) => name !== 'cusunpaidinvoices' || seesInvoices);
  };

  protected readSettings() {
    return this.communicationsService.getCommunicationSettings(this.activeUser.id);
  }

  protected saveSettings(settings: ApiCommunicationSettings) {
    return this.communicationsService.updateCommunicationSettings(this.activeUser.id, settings);
  }
}
