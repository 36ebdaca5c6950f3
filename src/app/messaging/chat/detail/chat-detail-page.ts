import { Component, inject, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { EventService } from '#core/events/event-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ChatController } from '../chat-controller';
import { ChatRemoval } from '../chat-removal';
import { ChatFooterComponent } from './chat-footer-component';
import { ChatMessagesComponent } from './chat-messages-component';
import { Conversation } from './conversation';

/** What a customer and a candidate write to each other. */
@Component({
  selector: 'brx-chat-detail',
  imports: [Avatar, Button, ChatFooterComponent, ChatMessagesComponent, Icon, ScreenFrame, TranslatePipe],
  providers: [Conversation],
  template: `
    <brx-screen [page]="this" [heading]="conversation.title() || ('chat.title' | translate)">
      @if (conversation.title()) {
        <bxs-avatar portrait size="size40" [src]="conversation.imgUrl()" />
      }
      @if (conversation.chats().length) {
        <bxs-button
          end
          class="icon-only text-only danger"
          [aria-label]="'chat.delete' | translate"
          [loading]="deleting()"
          (click)="deleteChatConfirmation()"
        >
          <bxs-icon name="trash" />
        </bxs-button>
      }
      @if (loaded()) {
        <brx-chat-messages />
      }
      @if (loaded() && !conversation.isConversationEnded()) {
        <brx-chat-footer footer (sent)="messages()?.doScrollToBottom()" />
      }
    </brx-screen>
  `,
  styleUrl: './chat-detail-page.scss',
})
export class ChatDetailPage extends BasePage {
  override readonly screenName = 'Chat-detail';
  override readonly ctrl = inject(ChatController);
  protected readonly conversation = inject(Conversation);
  private readonly removal = inject(ChatRemoval);
  protected readonly messages = viewChild(ChatMessagesComponent);
  protected readonly deleting = action();

  constructor() {
    super();
    inject(EventService)
      .on(AppEvent.chatNewMessage)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.showNewMessage());
  }

  protected override async brxGetData(): Promise<void> {
    if (!this.conversation.isKnown) return this.backToOpener();
    await this.conversation.getChatDtlScreen();
  }

  /** Loading marks it as read. Below another screen that has to wait: this one loads anew when it is shown again. */
  private async showNewMessage(): Promise<void> {
    if (this.brxRouter.top() !== this.visit) return;
    const newest = () => this.conversation.chats().at(-1)?.messages.at(-1)?.id;
    const before = newest();
    await this.load();
    // Who comes back from the background may be reading older ones.
    if (newest() !== before) this.messages()?.doScrollToBottom();
  }

  /** Below may lie the form of a broadcast that has been sent. */
  override goBack(): unknown {
    return this.brxRouter.isRouteInStack(CustomerRoutes.broadcastchat) ? this.ctrl.openChatList() : super.goBack();
  }

  protected deleteChatConfirmation(): Promise<void> {
    return this.deleting.run(
      () => this.removal.deleteChat(this.conversation.pair, this.conversation.title()),
      (isDeleted) => isDeleted && this.ctrl.openChatList(),
    );
  }
}
