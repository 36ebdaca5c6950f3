/*
 * Connects the shared screen for notification preferences to the settings of one candidate. The
 * inherited page gets a table that bundles message types into groups, a list of the groups to
 * show, and two methods that read and write the settings on the server. Both methods take the id
 * from the candidate held by the account controller at the moment of the call.
 */
import { Component, inject } from '@angular/core';
import { AccountCandidateController } from '#shared/account/account-candidate-controller';
import { NotificationPreferences } from '#shared/account/settings/notification-preferences';
import { NotificationPreferencesPage } from '#shared/account/settings/notification-preferences-page';
import type { NotificationGroups } from '#shared/account/settings/notification-groups';
import {
  CandidateCommunicationsService,
  type UserCommunicationsSettings,
} from '#domain/account/candidate-communications-service';

@Component({
  selector: 'brx-notifications-candidate',
  imports: [NotificationPreferences],
  template: `<brx-notification-preferences [page]="this" />`,
})
export class CandidateNotificationsPage extends NotificationPreferencesPage {
  readonly screenName = 'Settings-notifications-candidate';
  override readonly ctrl = inject(AccountCandidateController);
  private readonly communicationsService = inject(CandidateCommunicationsService);

  /** "smsnewoffer" has no switch: it keeps what the server says. */
  protected readonly groups: NotificationGroups = {
    newvacancy: { types: ['NewVacancy', 'NewVacancyMultiShift', 'NewVacancyMore'], status: true },
    isrejected: { types: ['IsRejected', 'IsRejectedMultiple'], status: true },
    newvacancystudentjob: { types: ['NewVacancyStudentJob'], status: true },
    reminderjobtocome: { types: ['ReminderJobToCome'], status: true },
    givefeedbacktocustomerreminder: { types: ['GiveFeedbackToCustomerReminder'], status: true },
    smsnewoffer: { types: ['SMSNewOffer'], status: true },
    clockinout: { types: ['ClockOutReminder'], status: true },
  };
  /**
   * Holds six of the seven keys of groups, in an order of its own: "isrejected" is second there
   * but fourth here. One key can stand for several message types, as "newvacancy" does for three.
   * Keep the spelling equal to the keys above, since these are plain strings that nothing here
   * checks.
   */
  readonly shownGroups = () => [
    'newvacancy',
    'newvacancystudentjob',
    'reminderjobtocome',
    'isrejected',
    'givefeedbacktocustomerreminder',
    'clockinout',
  ];

  /**
   * Returns what the service returns, without waiting for it or changing it; the inherited page
   * takes it from there.
   */
  protected readSettings() {
    return this.communicationsService.getCandidateCommunicationsSettings(this.ctrl.candidate.id);
  }

  protected saveSettings(settings: UserCommunicationsSettings) {
    return this.communicationsService.updateCandidateCommunicationsSettings(this.ctrl.candidate.id, settings);
  }
}
