import { Injectable } from '@angular/core';
import type { MessageKind } from '#core/common/wire/server-messages';
import { BrxService } from '#core/transport/brx-service';
import type { RpcAnswer } from '#core/transport/rpc-answer';

const CustomMessageRequests = { GetMessages: 'getmessages' } as const;

/** What the platform has to say to its users. */
export interface ServerMessage {
  readonly id: number;
  readonly kind: MessageKind;
  readonly title?: string;
  readonly text: string;
}

@Injectable({ providedIn: 'root' })
export class ServerMessagesService extends BrxService {
  getMessages(platform: string, version: string): Promise<RpcAnswer<{ messages: ServerMessage[] }>> {
    return this.post('messages', CustomMessageRequests.GetMessages, { platform, version });
  }
}
