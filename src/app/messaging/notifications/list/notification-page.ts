import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom, map, type Observable } from 'rxjs';
import { quietly } from '#core/errors/quietly';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Picture } from '#design-system/picture/picture';
import { NotificationService } from '#domain/notifications/notification-service';
import { DeeplinkService } from '#shared/frame/links/deeplink-service';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { NotificationController } from '#shared/phone/notification-controller';
import { OpenUrlService } from '#shared/phone/open-url-service';
import { NotiEvents } from '#shared/phone/push/noti-events';
import { Facts } from '#shared/phone/push/push-notification';
import { UnseenNotifications } from '#shared/phone/unseen-notifications';
import { type ListedNotification, NotificationList } from './notification-list';

const instantContractTypes: readonly string[] = [
  'instantcontractvacancyaccepted',
  'newinstantcontractvacancy',
  'instantcontractvacancyunfilledreminder',
  'instantcontractvacancyunfilledreminderwithapplicants',
];
const autoBackupTypes: readonly string[] = [
  'autobackup-accepted-cus',
  'autobackup-notfound-cus',
  'autobackup-newcontract-can',
  'autobackup-eligibilitylost-can',
  'autobackup-enabled-can',
];

/** Why nobody is wanted as a replacement any more. */
const reasons: Readonly<Record<string, string | undefined>> = {
  Closed: 'tk.notifications.ab.closed.message',
  Expired: 'tk.notifications.ab.expired.message',
  Filled: 'tk.notifications.ab.filled.message',
};

/** All that the platform has told somebody, each with the way to what it speaks of. */
@Component({
  selector: 'brx-notification',
  imports: [NotificationList, Picture, ScreenFrame, TranslatePipe],
  template: `
    <brx-screen refreshable [page]="this" [heading]="'noti.title' | translate">
      @if (notifications().length) {
        <brx-notification-list [notifications]="notifications()" (open)="notificationClicked($event)" />
      } @else {
        <section class="card message">
          <bxs-picture path="assets/images/icon-bell.svg" />
          <h2>{{ 'noti.empty.title' | translate }}</h2>
          <p>{{ 'noti.empty.message' | translate }}</p>
        </section>
      }
    </brx-screen>
  `,
  styles: `
    bxs-picture {
      width: 180px;
    }
  `,
})
export class NotificationPage extends BasePage {
  override readonly screenName = 'Notifications';
  override readonly ctrl = inject(NotificationController);
  private readonly alertService = inject(BrxAlertService);
  private readonly deeplinkService = inject(DeeplinkService);
  private readonly notiEvents = inject(NotiEvents);
  private readonly notificationService = inject(NotificationService);
  private readonly openUrlService = inject(OpenUrlService);
  private readonly unseen = inject(UnseenNotifications);

  readonly notifications = signal<readonly ListedNotification[]>([]);
  private readonly opening = action();

  /** The list tells what was seen before, so it comes first. */
  protected override async brxGetData(): Promise<void> {
    this.notifications.set(await firstValueFrom(this.getProcessedNotifications()));
    void this.setAllNotificationsSeen();
    this.clearOSNotifications();
  }

  getProcessedNotifications(): Observable<ListedNotification[]> {
    return this.ctrl.getNotifications().pipe(
      map((notifications) =>
        notifications.map((one) => ({
          autoBackupNotification: autoBackupTypes.includes(one.type),
          instantContractVacancyNotification: instantContractTypes.includes(one.type),
          ...one,
        })),
      ),
    );
  }

  async setAllNotificationsSeen(): Promise<void> {
    await quietly(this.notificationService.setAllNotificationsSeen());
  }

  clearOSNotifications(): void {
    this.unseen.clear();
  }

  notificationClicked(notification: ListedNotification): Promise<void> {
    return this.opening.run(() => this.open(notification));
  }

  private async open(notification: ListedNotification): Promise<void> {
    const { canNavigate, inviteStatus = '' } = await this.ctrl.canCandidateAutoBackupNavigateToDetail(notification);
    if (!canNavigate) return this.alertService.alertOk(this._(reasons[inviteStatus] ?? 'noti.answered'));
    const { extradata, screen } = notification;
    if (screen) {
      console.log('NotificationMainComponent.notiClicked -> Redirect to:', screen);
      return this.notiEvents.navigateToScreen({ ...notification, ...recordOf(extradata) }, false);
    }
    const url = new Facts(extradata).text('url');
    if (!url) return undefined;
    return this.deeplinkService.isDeeplink(url)
      ? this.deeplinkService.handleDeepLink(url)
      : this.openUrlService.openUrl(url);
  }
}

const recordOf = (value: unknown) => (typeof value === 'object' && !Array.isArray(value) ? value : undefined);
