/*
 * Registers the phone for push messages and turns a received notification into a screen or a
 * refresh. Listeners are set up before the plugin registers; the token it hands back goes to the
 * server unless the same one was sent for the same user within three days. A tapped notification
 * runs through `navigateToScreen`, which loads the screens of the signed-in domain and calls the
 * one named by `screen`. One that arrives while the app is open just publishes events.
 * `unregister` undoes the registration and must be finished before the session ends.
 */
import { inject, Injectable, Injector, runInInjectionContext } from '@angular/core';
import { BrxApp } from '#core/app-context/brx-app';
import { AppEvent } from '#core/common/app/app-event';
import { appStorage } from '#core/common/app/app-storage';
import { diffInDays } from '#core/common/dates/dates';
import { StorageKey } from '#core/common/app/storage-keys';
import { UserDomain } from '#core/common/identity/user-domain';
import { ErrorService } from '#core/errors/error-service';
import { quietly } from '#core/errors/quietly';
import { Trouble } from '#core/errors/trouble';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { AppTranslateService } from '#core/texts/app-translate-service';
import { LaterTexts } from '#core/texts/later-texts';
import { NotificationService } from '#domain/notifications/notification-service';
import { FlowService } from '#shared/flows/flow-service';
import { BadgeService } from '../badge-service';
import { NotificationController } from '../notification-controller';
import type { NotificationScreens } from './notification-screens';
import { PUSH_PLUGINS } from './push-plugins';
import { Facts, MissingFact, type PushNotification } from './push-notification';

/** A registration is sent again after so many days. */
const daysUntilNextSend = 3;
/**
 * Used when no date is stored. It lies far enough back that a registration is due at once.
 */
const longAgo = '2016-01-01';

/** They ask for an answer. What a push tells of it was true when it was sent. */
const questions: readonly string[] = [
  'shiftchange',
  'shiftcancel',
  'AvailabilityRequest',
  'jobcanceled',
  'meetingdeclined',
];

/** Loaded with the first tap on a notification: they know half of the app. */
const screens: Readonly<Record<UserDomain, () => Promise<NotificationScreens>>> = {
  // A dynamic import keeps the screens, and what they import, from being loaded together with this
  // service.
  candidate: () => import('./candidate-notification-screens').then((m) => m.candidateNotificationScreens),
  customer: () => import('./customer-notification-screens').then((m) => m.customerNotificationScreens),
};

/** Has the phone ring for the person who is signed in, and leads from what it tells to the screen that settles it. */
@Injectable({ providedIn: 'root' })
export class NotiEvents {
  private readonly alertService = inject(BrxAlertService);
  private readonly authenticationService = inject(AuthenticationService);
  private readonly badgeService = inject(BadgeService);
  private readonly brxApp = inject(BrxApp);
  private readonly errorService = inject(ErrorService);
  private readonly events = inject(EventService);
  private readonly flows = inject(FlowService);
  /**
   * Screens are plain functions that call `inject`; `openScreen` gives them this injector to do
   * so.
   */
  private readonly injector = inject(Injector);
  private readonly laterTexts = inject(LaterTexts);
  private readonly notificationController = inject(NotificationController);
  private readonly notificationService = inject(NotificationService);
  private readonly platform = inject(BrxPlatformService);
  private readonly plugins = inject(PUSH_PLUGINS);
  private readonly translateService = inject(AppTranslateService);

  /**
   * Goes to false with the first `initPushNotifications` and back to true in `unregister`, so the
   * next person to sign in is registered too.
   */
  private allowRegistration = true;
  /**
   * The latest registration request. It never rejects, as failures are caught where it is set, so
   * `unregister` can simply await it.
   */
  private sending: Promise<void> = Promise.resolve();

  /** Once a run: who refuses is not asked again and again. */
  async initPushNotifications(): Promise<void> {
    if (!this.allowRegistration) return;
    // Set before the first await, so a second call during the question for permission ends above.
    this.allowRegistration = false;
    if (!this.platform.isNative()) return;
    // The token arrives through the 'registration' event, so somebody must listen before
    // `register` is called.
    await this.setupNotificationListeners();
    console.log('init PushNotification');
    const { notifications } = this.plugins;
    let { receive } = await notifications.checkPermissions();
    // Matches 'prompt' as well as 'prompt-with-rationale'. After a 'denied' nobody is asked.
    if (receive.startsWith('prompt')) ({ receive } = await notifications.requestPermissions());
    if (receive === 'granted') await notifications.register();
    else console.error('User denied permissions!');
  }

  async setupNotificationListeners(): Promise<void> {
    const { notifications } = this.plugins;
    // Setting up twice would otherwise have each notification handled twice.
    await notifications.removeAllListeners();
    await notifications.addListener('registration', ({ value }) => {
      if (typeof value === 'string') this.sendNotificationTokenToServer(value);
    });
    await notifications.addListener('registrationError', ({ error }) => console.error('Registration error:', error));
    await notifications.addListener('pushNotificationReceived', (notification) => {
      console.log('NotiEvents -> pushNotificationReceived', notification);
      this.notiReceived(notification, false);
    });
    // What was tapped to start the app waits until somebody listens.
    await notifications.addListener('pushNotificationActionPerformed', (action) => {
      console.log('NotiEvents -> pushNotificationActionPerformed', action);
      this.notiReceived(action.notification, true);
    });
  }

  sendNotificationTokenToServer(token: string): void {
    const known = this.authenticationService.getNotificationTokenInfo();
    // The user counts as well as the token: a phone keeps its token when somebody else signs in,
    // but the server must learn whose it is now.
    const isKnown = known?.notiToken === token && known.userId === `${this.authenticationService.getUserId()}`;
    if (isKnown && !this.dateLastSentToServerIsLongerThan3DaysAgo()) return;
    this.authenticationService.setNotificationToken(token);
    // Token and date are stored before the request is sent. A second 'registration' event in the
    // meantime finds both and sends nothing.
    this.setDateLastSentToServer(new Date());
    this.sending = this.notificationService.addDevice().catch((error: unknown) => {
      console.error('NotificationService.addDevice ERROR ->', this.errorService.getErrorMessage(error));
      // Without the date, `getDateLastSentToServer` falls back to `longAgo`, and the next
      // registration tries again.
      appStorage().removeItem(StorageKey.deviceIdLastSentToServer);
    });
  }

  setDateLastSentToServer(date: Date): void {
    appStorage().setItem(StorageKey.deviceIdLastSentToServer, date.toISOString());
  }

  getDateLastSentToServer(): Date {
    return new Date(appStorage().getItem(StorageKey.deviceIdLastSentToServer) ?? longAgo);
  }

  dateLastSentToServerIsLongerThan3DaysAgo(): boolean {
    return diffInDays(this.getDateLastSentToServer(), new Date()) >= daysUntilNextSend;
  }

  /** `isTapped`: it shall lead somewhere. Otherwise it came while the app is open, and what is on screen may be old. */
  notiReceived(received: PushNotification, isTapped: boolean): void {
    const payload = typeof received.data === 'object' ? received.data : {};
    // The data lies on top of the message: `{ id: 'message', data: { id: '8' } }` gets the id '8'.
    // Without an id of its own it keeps that of the message.
    const notification: PushNotification = { ...received, ...payload };
    console.log('NotiEvents payload', notification);
    // With nobody signed in the notification is dropped, not kept for later.
    if (!this.authenticationService.getTokenSync()) return;
    setTimeout(() => {
      if (isTapped) void this.navigateToScreen(notification, true);
      else this.tellOfNews();
    }, 100);
  }

  private tellOfNews(): void {
    const domain = this.authenticationService.getDomain();
    if (!domain) return;
    this.events.publish(domain === UserDomain.candidate ? AppEvent.canTodoNewData : AppEvent.cusTodoNewData);
    this.events.publish(AppEvent.chatNewMessage);
  }

  /** Where no screen is known, a push leads to the list (`openListAsDefault`), and an entry of the list nowhere. */
  async navigateToScreen(notification: PushNotification, openListAsDefault: boolean): Promise<void> {
    const domain = this.authenticationService.getDomain();
    if (!domain) return;
    // Paired with the `finally` below, which also runs on the early returns in the `try`.
    this.events.publish(AppEvent.loadingShow);
    try {
      // The alert and the screens may need texts that are loaded later.
      await this.laterTexts.ready();
      const key = String(notification.screen);
      if (domain === UserDomain.customer && !openListAsDefault && !this.mayOpen(key))
        return await this.alertService.alertOk(this.translateService.translate('People.custmsgprofilenotcomplete'));
      if (!(await this.flows.clearTheWay())) return;
      const isOpened = await this.openScreen(domain, key, notification, openListAsDefault);
      if (!isOpened && openListAsDefault) await this.notificationController.openNotifications(domain);
    } catch (error) {
      // Trying again goes through everything from the start, with the domain of whoever is signed
      // in by then.
      const retry = () => this.navigateToScreen(notification, openListAsDefault);
      // Not awaited, so the loading sign goes away while the trouble is being told.
      void this.injector.get(Trouble).tell(error, retry);
    } finally {
      this.events.publish(AppEvent.loadingHide);
    }
  }

  private mayOpen(key: string): boolean {
    const { customer } = this.brxApp;
    return key === 'refreshcustomerhome' || (!!customer?.ready && !!customer.isapproved);
  }

  private async isAnswered(notification: number | undefined): Promise<boolean> {
    // Without an id nothing is asked of the server, and without an answer from it the question
    // counts as open.
    const answer = notification && (await quietly(this.notificationService.getNotifications()));
    return !!answer && !!answer.results?.some(({ id, responded }) => id === notification && responded);
  }

  private async openScreen(
    domain: UserDomain,
    key: string,
    notification: PushNotification,
    isPush: boolean,
  ): Promise<boolean> {
    const known = await screens[domain]();
    // `screen` comes from outside. A plain lookup would find inherited names such as 'constructor'
    // and call them.
    if (!Object.hasOwn(known, key)) return false;
    const own = new Facts(notification);
    const id = own.findId('id');
    // The server is asked last, and just for a push that holds a question and doesn't say it is
    // answered. With id 8 and `responded` 'false', an answered entry 8 on the server makes this
    // true.
    const hasAnswer = own.flag('responded') || (isPush && questions.includes(key) && (await this.isAnswered(id)));
    const facts = { id, hasAnswer, own, extra: own.facts('extradata') };
    try {
      // The context lasts until the screen's first await, so screens must inject before it. The
      // async wrapper turns a direct throw into a rejection, and the await brings both into this
      // `catch`.
      await runInInjectionContext(this.injector, async () => known[key](facts));
      return true;
    } catch (error) {
      // A missing fact means that this screen can't be opened. Other errors go on to
      // `navigateToScreen`, which offers to try again.
      if (!(error instanceof MissingFact)) throw error;
      console.error(`The notification "${key}" lacks "${error.message}".`);
      return false;
    }
  }

  /**
   * Takes the phone off the list of the person who is signed in. The request needs their session: only then may they be
   * logged off. Without a connection the phone still gives up its token, so that it rings for nobody.
   */
  async unregister(): Promise<void> {
    if (!this.platform.isNative()) return;
    console.log('NotiEvents.unregister()');
    this.badgeService.clear();
    const { notifications } = this.plugins;
    // Comes before the wait below, so no new 'registration' event starts another request
    // meanwhile.
    await notifications.removeAllListeners();
    this.allowRegistration = true;
    // Not awaited: giving up the token doesn't depend on the server, and the server's answer
    // doesn't depend on it.
    void quietly(notifications.unregister());
    // One that is still on its way would put the phone back.
    await this.sending;
    // A failure here reaches the caller, unlike one of the plugin above.
    await this.notificationService.unregisterDevice(
      this.authenticationService.getNotificationTokenInfo()?.notiToken ?? '',
    );
  }
}
