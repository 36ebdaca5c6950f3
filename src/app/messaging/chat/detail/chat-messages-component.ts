import { Component, computed, ElementRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { getMinutes } from '../../../core/common/clock-times';
import { parseApiDate } from '../../../core/common/dates';
import { Icon } from '../../../design-system/icon/icon';
import { Picture } from '../../../design-system/picture/picture';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { TimePipe } from '../../../shared/formats/time-pipe';
import { ListEnd } from '../../../shared/frame/list-end';
import { ChatController } from '../chat-controller';
import { Conversation } from './conversation';
import { MessageText } from './message-text';

/** They fill the first screen. */
const firstMessages = 30;

/** Day by day, the newest at the bottom. Of a long conversation there is what people have scrolled to. */
@Component({
  selector: 'brx-chat-messages',
  imports: [DateFormatPipe, Icon, ListEnd, MessageText, Picture, TimePipe, TranslatePipe],
  templateUrl: './chat-messages-component.html',
  styleUrl: './chat-messages-component.scss',
})
export class ChatMessagesComponent {
  private readonly ctrl = inject(ChatController);
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly conversation = inject(Conversation);

  protected readonly messages = computed(() =>
    this.conversation.chats().flatMap(({ sent: day, messages }) =>
      messages.map((message, index) => ({
        ...message,
        day: index ? undefined : day,
        isOwn: message.sender === this.ctrl.userId,
        time: getMinutes(parseApiDate(message.sent)),
      })),
    ),
  );
  protected readonly shown = signal(firstMessages);

  doScrollToBottom(): void {
    void this.element.closest('ion-content')?.scrollToBottom();
  }
}
