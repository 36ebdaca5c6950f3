import { inject, Injectable } from '@angular/core';
import { UserDomain } from '#core/common/identity/user-domain';
import { Device } from '#core/platform/device-info';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import { CandidateDeviceService, CustomerDeviceService } from './device-service';

export interface AppNotification {
  readonly id: number;
  readonly type: string;
  readonly title: string;
  readonly message: string;
  /** Minutes since it was sent. */
  readonly time: number;
  readonly seen: boolean;
  /** What a tap opens, and what that screen has to know. */
  readonly screen?: string;
  readonly extradata?: unknown;
  /** Whether what it asks has been answered. */
  readonly responded?: boolean;
}

const url = 'notification';

/** What the platform has told somebody, and how much of it they have not seen. */
@Injectable({ providedIn: 'root' })
export class NotificationService extends BrxService {
  private readonly candidateDevices = inject(CandidateDeviceService);
  private readonly customerDevices = inject(CustomerDeviceService);

  /** Lets this phone ring for the person who is signed in, once it has a push token. */
  async addDevice(): Promise<void> {
    const notiToken = this.authenticationService.getNotificationTokenInfo()?.notiToken;
    if (!notiToken) return;
    const { manufacturer, model, osVersion } = await Device.getInfo();
    const { platform } = this.brxPlatformService;
    const brand = this.brxApp.brand!;
    await this.devices().registerDevice(
      { appVersion: this.brxApp.getVersion(), brand, notiToken, manufacturer, model, osVersion, platform },
      this.authenticationService.getUserId(),
    );
  }

  async unregisterDevice(token: string): Promise<void> {
    if (token) await this.devices().unregisterDevice(token, this.authenticationService.getUserId());
  }

  getNotifications(): Promise<RpcAnswer<{ results?: AppNotification[] }>> {
    return this.post(url, 'getNotifications', {});
  }

  getNumberUnseen(): Promise<RpcAnswer<{ unseen: number }>> {
    return this.post(url, 'getNumberUnseen', {});
  }

  setAllNotificationsSeen(): Promise<RpcAnswer> {
    return this.post(url, 'setAllNotificationsSeen', {});
  }

  private devices(): CandidateDeviceService | CustomerDeviceService {
    return this.authenticationService.getDomain() === UserDomain.candidate
      ? this.candidateDevices
      : this.customerDevices;
  }
}
