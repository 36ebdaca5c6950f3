import { inject, Injectable } from '@angular/core';
import { succeed } from '#core/transport/refusal';
import type { ConfirmModalConfig } from '#shared/dialogs/notice/confirm-modal';
import { Confirmation } from '#shared/dialogs/notice/confirmation';
import { ChatController, type Pair } from './chat-controller';

/** Takes a conversation away. */
@Injectable({ providedIn: 'root' })
export class ChatRemoval {
  private readonly ctrl = inject(ChatController);
  private readonly confirmation = inject(Confirmation);

  /** Asks first. False if people change their mind. */
  async deleteChat(pair: Pair, user: string): Promise<boolean> {
    const question: ConfirmModalConfig = {
      title: 'chat.delete',
      text: 'chat.deletechatconfirmation',
      textTranslationData: { user },
      confirmButtonText: 'tk.delete',
      cancelButtonText: 'tk.cancel',
      type: 'danger',
    };
    if (!(await this.confirmation.isSure(question))) return false;
    succeed(await this.ctrl.deleteChat(pair));
    return true;
  }
}
