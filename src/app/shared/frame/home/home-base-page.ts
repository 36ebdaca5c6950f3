import { Directive, inject, signal } from '@angular/core';
import type { RefresherCustomEvent } from '@ionic/angular';
import { HttpStatus } from '../../../core/common/http-status';
import type { BaseController } from '../../../core/pages/base-controller';
import { BasePage } from '../../../core/pages/base-page';
import { BrxPlatformService } from '../../../core/platform/brx-platform-service';
import { NotificationService } from '../../../domain/notifications/notification-service';
import { BadgeService } from '../../phone/badge-service';
import { ServerMessagesController } from '../server-messages/server-messages-controller';
import type { ServerMessage } from '../server-messages/server-messages-service';

/** What the homes of candidates and customers share: messages of the platform, the bell, and pulling to refresh. */
@Directive()
export abstract class HomeBasePage extends BasePage {
  abstract override readonly ctrl: BaseController;
  private readonly badgeService = inject(BadgeService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly notificationService = inject(NotificationService);
  private readonly serverMessagesController = inject(ServerMessagesController);

  readonly unseenNotis = signal(0);
  readonly serverMessages = signal<readonly ServerMessage[]>([]);

  async refresh({ target }: RefresherCustomEvent): Promise<void> {
    await this.brxGetData().catch((error: unknown) => console.error(`${this.screenName} refresh =>`, error));
    await target.complete();
  }

  async getNotificationsNumberUnseen(): Promise<void> {
    const { status, unseen } = await this.notificationService.getNumberUnseen();
    if (status !== HttpStatus.OK) return;
    this.unseenNotis.set(unseen ?? 0);
    if (this.platformService.isNative()) void this.badgeService.set(unseen ?? 0);
  }

  async getServerMessages(): Promise<void> {
    await this.serverMessagesController.getMessages();
    void this.serverMessagesController.setCurrentMessage();
    this.serverMessages.set(this.serverMessagesController.currentMessages);
  }

  goNotification(): void {
    void this.navigate([this.authenticationService.getDomain(), 'notifications']);
  }

  onServerMessageClicked({ id }: ServerMessage): void {
    this.serverMessagesController.markMessageAsRead(id);
    this.serverMessages.set(this.serverMessagesController.currentMessages);
  }
}
