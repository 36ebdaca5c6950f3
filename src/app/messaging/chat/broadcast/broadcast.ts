import { inject, Injectable } from '@angular/core';
import { AppEvent } from '../../../core/common/app-event';
import { escapeMarkup } from '../../../core/errors/escape-markup';
import { EventService } from '../../../core/events/event-service';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { Formats } from '../../../shared/formats/formats';
import { ChatController } from '../chat-controller';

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
        await this.ctrl.sendMessage(pair, content, 'N');
        return [];
      } catch (error) {
        console.error('A message did not arrive', error);
        draft.update((text) => (text ? `${text}\n${content}` : content));
        return [candidate];
      }
    });
    const missed = (await Promise.all(sent)).flat();
    if (this.ctrl.userId !== userId) return;
    this.events.publish(AppEvent.chatNewMessage);
    if (missed.length) await this.tell(missed, people);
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
