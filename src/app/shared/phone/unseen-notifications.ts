import { inject, Injectable, type Signal } from '@angular/core';
import { quietly } from '#core/errors/quietly';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { NotificationService } from '#domain/notifications/notification-service';
import { LastShown } from '../frame/home/last-shown';
import { BadgeService } from './badge-service';

/** How many notifications somebody has not seen yet: the number on the bell, and on the icon of the app. */
@Injectable({ providedIn: 'root' })
export class UnseenNotifications {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly badgeService = inject(BadgeService);
  private readonly lastShown = inject(LastShown);
  private readonly notificationService = inject(NotificationService);
  private readonly platform = inject(BrxPlatformService);
  private asked = 0;

  /** Of the person who is signed in. */
  count(): Signal<number | undefined> {
    return this.own();
  }

  /** An answer that was on its way when they were seen, or when somebody asked anew, is too old. */
  async read(): Promise<void> {
    const turn = ++this.asked;
    const answer = await quietly(this.notificationService.getNumberUnseen());
    if (turn === this.asked && answer?.unseen !== undefined) this.show(answer.unseen);
  }

  clear(): void {
    this.asked++;
    this.show(0);
  }

  private show(count: number): void {
    this.own().set(count);
    this.showOnIcon();
  }

  /** iPhones show a number only once they may notify. */
  showOnIcon(): void {
    const count = this.own()();
    if (count !== undefined && this.platform.isNative()) void this.badgeService.set(count);
  }

  private own() {
    return this.lastShown.of<number>('unseen notifications', this.authenticationService.getUserId());
  }
}
