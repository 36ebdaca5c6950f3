import { Injectable } from '@angular/core';
import { BrxService } from '../../core/transport/brx-service';
import type { RpcAnswer } from '../../core/transport/rpc-answer';

export interface AppNotification {
  readonly id: number;
  readonly type: string;
  readonly title: string;
  readonly message: string;
  /** Minutes since it was sent. */
  readonly time: number;
  readonly seen: boolean;
  readonly extradata?: unknown;
}

const url = 'notification';

/** What the platform has told somebody, and how much of it they have not seen. */
@Injectable({ providedIn: 'root' })
export class NotificationService extends BrxService {
  getNotifications(): Promise<RpcAnswer<{ results: AppNotification[] }>> {
    return this.post(url, 'getNotifications', {});
  }

  getNumberUnseen(): Promise<RpcAnswer<{ unseen: number }>> {
    return this.post(url, 'getNumberUnseen', {});
  }

  setAllNotificationsSeen(): Promise<RpcAnswer> {
    return this.post(url, 'setAllNotificationsSeen', {});
  }
}
