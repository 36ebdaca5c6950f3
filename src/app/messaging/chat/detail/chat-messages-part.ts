import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { getMinutes } from '#core/common/dates/clock-times';
import { type DateValue, parseApiDate } from '#core/common/dates/dates';
import { Icon } from '#design-system/icon/icon';
import type { ChatMessage } from '#domain/chat/chat-records';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { TimePipe } from '#shared/formats/time-pipe';
import { ChatController } from '../chat-controller';
import { Conversation } from './conversation';
import { MessageText } from './message-text';

export interface ShownMessage extends ChatMessage {
  /** Of the first message of a day. */
  readonly day?: DateValue;
}

/** Some messages of a conversation. Out of sight they cost nothing. */
@Component({
  selector: 'brx-chat-messages-part',
  imports: [ColonPipe, DateFormatPipe, Icon, MessageText, TimePipe, TranslatePipe],
  template: `
    @for (message of messages(); track message.id) {
      @if (message.day) {
        <h2>{{ message.day | df: 'd Mx' }}</h2>
      }
      <div class="balloon" [class.own]="message.sender === userId">
        <span class="unseen">
          {{ (message.sender === userId ? ('chat.me' | translate) : conversation.title()) | colon }}
        </span>
        <brx-message-text [content]="message.content" />
        <small>
          @if (message.seen && message.sender === userId) {
            <bxs-icon name="check" role="img" aria-hidden="false" [attr.aria-label]="'chat.seen' | translate" />
          }
          {{ minutesOf(message) | time }}
        </small>
      </div>
    }
  `,
  styleUrl: './chat-messages-part.scss',
})
export class ChatMessagesPart {
  readonly messages = input.required<readonly ShownMessage[]>();
  protected readonly conversation = inject(Conversation);
  protected readonly userId = inject(ChatController).userId;

  protected minutesOf({ sent }: ChatMessage): number {
    return getMinutes(parseApiDate(sent));
  }
}
