import { inject, Injectable } from '@angular/core';
import { AppEvent } from '#core/common/app/app-event';
import { isToday } from '#core/common/dates/dates';
import { escapeMarkup } from '#core/errors/escape-markup';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { sendOrFind } from '#core/transport/once';
import { isUnanswered } from '#core/transport/request-failure';
import { Formats } from '#shared/formats/formats';
import { ChatController, type Pair } from '../chat-controller';

/** So many names are read in an alert, else their number. */
const mostNames = 5;

/** Sends a text to many people while its author goes on. */
@Injectable({ providedIn: 'root' })
export class Broadcast {
  private readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly events = inject(EventService);
  private readonly formats = inject(Formats);

  /** What doesn't arrive waits in the field of its conversation, and its author is told once. */
  async send(
    candidates: readonly number[],
    content: string,
    people: readonly { readonly id: number; readonly name: string }[],
  ): Promise<void> {
    const { userId } = this.ctrl;
    const sent = candidates.map(async (candidate) => {
      const pair = { customer: this.ctrl.customer.id, candidate };
      const draft = this.ctrl.draftOf(pair);
      try {
        await sendOrFind(
          () => this.ctrl.sendMessage(pair, content),
          () => this.hasArrived(pair, content),
        );
        return [];
      } catch (error) {
        console.error('A message did not arrive', error);
        // Where it has arrived after all, the conversation takes it out of the field again.
        if (isUnanswered(error) && !draft.text()) draft.unsure = { content, copies: 0, isOfToday: true };
        draft.text.update((before) => (before ? `${before}\n${content}` : content));
        return [candidate];
      }
    });
    const missed = (await Promise.all(sent)).flat();
    if (this.ctrl.userId !== userId) return;
    this.events.publish(AppEvent.chatNewMessage);
    if (missed.length) await this.tell(missed, people);
  }

  /** Only its answer was lost. The same text of last week doesn't count. */
  private async hasArrived(pair: Pair, content: string): Promise<boolean> {
    const messages = (await this.ctrl.getMessages(pair)).flatMap((day) => day.messages);
    const last = messages.filter(({ sender }) => sender === this.ctrl.userId).at(-1);
    return last?.content === content && isToday(last.sent);
  }

  private tell(missed: readonly number[], people: Parameters<Broadcast['send']>[2]): Promise<void> {
    const names = people.flatMap(({ id, name }) => (missed.includes(id) ? name : []));
    const areNamed = names.length === missed.length && names.length <= mostNames;
    return this.alertService.alertOk({
      header: this.ctrl._('chat.missed.title'),
      message: this.ctrl.translateService.translate('chat.missed.text', {
        people: areNamed ? escapeMarkup(this.formats.names(names)) : missed.length,
      }),
    });
  }
}
