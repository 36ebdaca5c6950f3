import { Component, computed, ElementRef, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Picture } from '#design-system/picture/picture';
import { ListEnd } from '#shared/frame/list-end';
import { ChatMessagesPart, type ShownMessage } from './chat-messages-part';
import { Conversation } from './conversation';

const partLength = 20;

/** Day by day, the newest at the bottom. Of a long conversation there is what people have scrolled to. */
@Component({
  selector: 'brx-chat-messages',
  imports: [ChatMessagesPart, ListEnd, Picture, TranslatePipe],
  template: `
    @if (parts().length) {
      <brx-list-end upwards [step]="1" [(shown)]="shown" [of]="parts().length" />
      @for (part of parts().slice(-shown()); track part[0].id) {
        <!-- Told as they come. Older ones are only read. -->
        <brx-chat-messages-part [attr.role]="$last ? 'log' : null" [messages]="part" />
      }
      @if (conversation.isConversationEnded()) {
        <p role="status">{{ 'chat.conversationended' | translate }}</p>
      }
    } @else {
      <section class="card message">
        <bxs-picture path="assets/images/icon-wavehand.svg" />
        <h2>{{ 'chat.sayhello' | translate: { name: conversation.title() } }}</h2>
      </section>
    }
  `,
  styles: `
    :host {
      display: block;
    }

    p {
      padding: var(--space-3);
      color: var(--ink-soft);
      text-align: center;
    }
  `,
})
export class ChatMessagesComponent {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  protected readonly conversation = inject(Conversation);

  protected readonly parts = computed(() => {
    const messages = this.conversation
      .chats()
      .flatMap(({ sent, messages: ofDay }) =>
        ofDay.map((message, index): ShownMessage => (index ? message : { ...message, day: sent })),
      );
    // Counted from the first, so that a new message changes the last part only.
    return Array.from({ length: Math.ceil(messages.length / partLength) }, (_, index) =>
      messages.slice(index * partLength, (index + 1) * partLength),
    );
  });
  protected readonly shown = signal(2);

  doScrollToBottom(): void {
    void this.element.closest('ion-content')?.scrollToBottom();
  }
}
