import { inject, Injectable, signal } from '@angular/core';
import { HttpStatus } from '#core/common/wire/http-status';
import { MessageKind } from '#core/common/wire/server-messages';
import { StorageKey } from '#core/common/app/storage-keys';
import { BaseController } from '#core/pages/base-controller';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { CustomMessageModal } from './custom-message-modal';
import { type ServerMessage, ServerMessagesService } from './server-messages-service';

type Id = ServerMessage['id'];

/** Shows each message of the platform until the person has read it on this device. */
@Injectable({ providedIn: 'root' })
export class ServerMessagesController extends BaseController {
  private readonly modalService = inject(BrxModalService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly serverMessagesService = inject(ServerMessagesService);

  allMessages: readonly ServerMessage[] = [];
  readMessageIds: readonly Id[] = [];
  private readonly unread = signal<readonly ServerMessage[]>([]);
  private isPopupOpen = false;

  /** The unread messages that stand in the page itself. */
  get currentMessages(): readonly ServerMessage[] {
    return this.unread();
  }

  async getMessages(): Promise<void> {
    const { platform } = this.platformService;
    const { status, messages } = await this.serverMessagesService.getMessages(platform, this.brxApp.getVersion());
    this.allMessages = status === HttpStatus.OK ? (messages ?? []) : [];
    this.getReadMessages();
  }

  getReadMessages(): void {
    try {
      this.readMessageIds = (JSON.parse(localStorage.getItem(StorageKey.readMessages) || '[]') as Id[] | null) ?? [];
    } catch {
      console.error('Failed to read messages from localstorage');
    }
  }

  /** Opens the popups one after the other; resolves when the last is closed. Those that are open don't open again. */
  async setCurrentMessage(): Promise<void> {
    if (this.isPopupOpen) return;
    const inline: ServerMessage[] = [];
    for (const message of this.allMessages.filter(({ id }) => !this.readMessageIds.includes(id)))
      if (message.kind === MessageKind.Popup) await this.showPopup(message);
      else inline.push(message);
    this.unread.set(inline);
  }

  private async showPopup(message: ServerMessage): Promise<void> {
    const cssClass = 'message-modal';
    this.isPopupOpen = true;
    const closed = await this.modalService
      .openModal<{ id?: Id }>(CustomMessageModal, { message }, { cssClass })
      .finally(() => (this.isPopupOpen = false));
    if (closed?.id !== undefined) this.markMessageAsRead(closed.id);
  }

  markMessageAsRead(id: Id): void {
    this.readMessageIds = [...this.readMessageIds, id];
    const known = this.readMessageIds.filter((read) => this.allMessages.some((message) => message.id === read));
    localStorage.setItem(StorageKey.readMessages, JSON.stringify(known));
    this.unread.update((messages) => messages.filter((message) => message.id !== id));
  }
}
