import { inject, Injectable } from '@angular/core';
import { AppEvent } from '#core/common/app/app-event';
import { StorageKey } from '#core/common/app/storage-keys';
import { parseApiDate } from '#core/common/dates/dates';
import { escapeMarkup } from '#core/errors/escape-markup';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { LaterTexts } from '#core/texts/later-texts';
import { sendOrFind } from '#core/transport/once';
import { isUnanswered } from '#core/transport/request-failure';
import { Formats } from '#shared/formats/formats';
import { ChatController, type Pair } from '../chat-controller';
import { keepBroadcastDraft, keepOutgoing, type Outgoing, readOutgoing } from './broadcast-draft';

type People = readonly { readonly id: number; readonly name: string }[];

/** Sends a text to many people while its author goes on. */
@Injectable({ providedIn: 'root' })
export class Broadcast {
  private readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly events = inject(EventService);
  private readonly formats = inject(Formats);
  private readonly laterTexts = inject(LaterTexts);

  /** What doesn't arrive waits in the field of its conversation, and its author is told. */
  send(candidates: readonly number[], content: string, people: People): Promise<void> {
    // Several can go out side by side.
    return navigator.locks.request(StorageKey.broadcast, { mode: 'shared' }, () =>
      this.deliver(candidates, content, people),
    );
  }

  private async deliver(candidates: readonly number[], content: string, people: People): Promise<void> {
    const { userId } = this.ctrl;
    const id = Date.now();
    const open = new Set(candidates);
    let since: Outgoing['since'] = {};
    const keep = () => this.ctrl.userId === userId && keepOutgoing({ id, text: content, candidates: [...open], since });
    keep();
    const moments = await quietly(this.ctrl.getLastMoments());
    since = Object.fromEntries(candidates.map((one) => [one, moments ? (moments[one] ?? 0) : Date.now()]));
    keep();
    const sent = candidates.map(async (candidate) => {
      const pair = { customer: this.ctrl.customer.id, candidate };
      const draft = this.ctrl.draftOf(pair);
      try {
        await sendOrFind(
          () => this.ctrl.sendMessage(pair, content),
          () => this.hasArrived(pair, content, since[candidate]),
        );
        open.delete(candidate);
        keep();
        return [];
      } catch (error) {
        console.error('A message did not arrive', error);
        // Where it has arrived after all, the conversation takes it out of the field again.
        if (isUnanswered(error) && !draft.text()) draft.unsure = { content, copies: 0, since: since[candidate] };
        draft.text.update((before) => (before ? `${before}\n${content}` : content));
        return [candidate];
      }
    });
    const missed = (await Promise.all(sent)).flat();
    if (this.ctrl.userId !== userId) return;
    this.events.publish(AppEvent.chatNewMessage);
    if (missed.length) await this.tell(missed, people);
  }

  /** The fields end with the app. Those whom a message hasn't reached by then wait for another press. */
  async resume(): Promise<void> {
    const kept = await navigator.locks.request(StorageKey.broadcast, { ifAvailable: true }, (lock) =>
      // Another tab may still be sending.
      lock ? readOutgoing() : [],
    );
    // A conversation that can't be read holds up no other message.
    for (const outgoing of kept) if (await quietly(this.opensAgain(outgoing))) return;
  }

  private async opensAgain(outgoing: Outgoing): Promise<boolean> {
    const open = await this.findMissed(outgoing);
    const forget = () => keepOutgoing({ ...outgoing, candidates: [] });
    if (!open.length) {
      forget();
      return false;
    }
    await this.laterTexts.ready();
    const wantsToSend = await this.alertService.isSure({
      header: 'chat.missed.title',
      message: 'chat.unfinished.text',
      params: { people: open.length },
      no: 'chat.unfinished.no',
      yes: 'tk.continue',
    });
    // People may have answered in another tab, too.
    const isOpen = readOutgoing().some(({ id }) => id === outgoing.id);
    forget();
    if (!wantsToSend || !isOpen) return false;
    const people = { selectedCandidateIds: open, allCandidateIds: open };
    keepBroadcastDraft({ text: outgoing.text, ...people });
    await this.ctrl.navManager.customer.goToBroadcastGeneralChat(people);
    return true;
  }

  private async findMissed({ text, candidates, since }: Outgoing): Promise<readonly number[]> {
    const customer = this.ctrl.customer.id;
    const looks = candidates.map(async (candidate) =>
      (await this.hasArrived({ customer, candidate }, text, since[candidate])) ? [] : candidate,
    );
    return (await Promise.all(looks)).flat();
  }

  /** Only its answer was lost, or its author has sent it from the field, where more can stand. */
  private async hasArrived(pair: Pair, content: string, since: number): Promise<boolean> {
    const messages = (await this.ctrl.getMessages(pair)).flatMap((day) => day.messages);
    return messages.some(
      ({ sender, content: text, sent }) =>
        // The same text from before doesn't count.
        sender === this.ctrl.userId && linesOf(text).includes(linesOf(content)) && Number(parseApiDate(sent)) > since,
    );
  }

  private tell(missed: readonly number[], people: People): Promise<void> {
    const names = people.flatMap(({ id, name }) => (missed.includes(id) ? name : []));
    const areNamed = names.length === missed.length;
    return this.alertService.alertOk({
      header: this.ctrl._('chat.missed.title'),
      message: this.ctrl.translateService.translate('chat.missed.text', {
        people: areNamed ? escapeMarkup(this.formats.names(names)) : missed.length,
      }),
    });
  }
}

const linesOf = (text: string) => `\n${text.trim().replace(/\s*\n\s*/g, '\n')}\n`;
