import { Component, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { CandidateType } from '#core/common/work/candidate-type';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { animationOptions } from '#design-system/animation/animation-options';
import { VectorAnimation } from '#design-system/animation/vector-animation';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import type { IconType } from '#design-system/icon/icon-types';
import { Row } from '#design-system/row/row';
import { type SwipeAction, SwipeRow } from '#design-system/row/swipe-row';
import type { ChatSummary } from '#domain/chat/chat-records';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { toPlainText } from '#shared/formats/plain-text';
import { firstRows } from '#shared/frame/list-end';
import { LongList } from '#shared/frame/long-list';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ChatController, type Pictured } from '../chat-controller';
import { ChatRemoval } from '../chat-removal';

const marks: Partial<Record<CandidateType, IconType>> = {
  [CandidateType.Favorite]: 'heart',
  [CandidateType.Employee]: 'user',
  [CandidateType.Payroll]: 'euro',
};

interface ChatRow extends Pictured<ChatSummary> {
  readonly name: string;
  readonly text: string;
  readonly mark?: IconType;
}

/** With whom somebody talks, the newest conversation first. */
@Component({
  selector: 'brx-chat',
  imports: [Avatar, Button, DateFormatPipe, Icon, LongList, Row, ScreenFrame, SwipeRow, TranslatePipe, VectorAnimation],
  templateUrl: './chat-list-page.html',
  styleUrl: './chat-list-page.scss',
})
export class ChatListPage extends BasePage {
  override readonly screenName = 'Chats';
  override readonly route = CustomerRoutes.chat;
  override readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly isRavola = inject(BrxPlatformService).isRavola();
  private readonly removal = inject(ChatRemoval);

  protected readonly isCustomer = this.ctrl.isCustomer();
  protected readonly chatHistory = signal<readonly ChatRow[]>([]);
  protected readonly firstRows = firstRows;
  protected readonly pairOf = ({ customer, candidate }: ChatRow) => `${customer} ${candidate}`;
  private readonly deleting = action();
  protected readonly emptyView = animationOptions('emptyView');
  protected readonly remove: SwipeAction = { id: 'remove', text: this._('tk.delete'), icon: 'trash', isDanger: true };

  constructor() {
    super();
    inject(EventService)
      .on(AppEvent.chatNewMessage)
      .pipe(takeUntilDestroyed())
      .subscribe(() => this.brxRouter.top() === this.visit && this.load());
  }

  protected override async brxGetData(): Promise<void> {
    const chats = await this.ctrl.getChatHistory();
    this.chatHistory.set(chats.map((chat) => this.toRow(chat)));
  }

  private toRow(chat: Pictured<ChatSummary>): ChatRow {
    return {
      ...chat,
      name: this.ctrl.partnerOf(chat),
      text: this.ctrl.isReady ? toPlainText(chat.lastmessage ?? '') : '',
      mark: this.isCustomer && chat.type ? marks[chat.type] : undefined,
    };
  }

  protected openChat(chat: ChatSummary): void {
    void this.ctrl.openChatWindow(chat);
    if (this.isCustomer && !this.ctrl.isReady)
      void this.alertService.alertOk(this._('People.custmsgprofilenotcomplete'));
  }

  protected deleteChat(chat: ChatRow): Promise<void> {
    return this.deleting.run(
      () => this.removal.deleteChat(chat, chat.name),
      (isDeleted) => {
        if (!isDeleted) return;
        this.chatHistory.update((chats) => chats.filter((one) => one !== chat));
        void this.load();
      },
    );
  }

  /** The bank's app has a back button of its own. */
  override goBack(): unknown {
    return this.isRavola ? this.setRoot(['/']) : super.goBack();
  }
}
