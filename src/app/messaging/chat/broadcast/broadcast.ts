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
import { forgetOutgoing, keepBroadcastDraft, keepOutgoing, type Outgoing, readOutgoing } from './broadcast-draft';

/** So many names are read in an alert, else their number. */
const mostNames = 5;

type People = readonly { readonly id: number; readonly name: string }[];

/** Sends a text to many people while its author goes on. */
@Injectable({ providedIn: 'root' })
export class Broadcast {
  private readonly ctrl = inject(ChatController);
  private readonly alertService = inject(BrxAlertService);
  private readonly events = inject(EventService);
  private readonly formats = inject(Formats);
  private readonly laterTexts = inject(LaterTexts);

  /** What doesn't arrive waits in the field of its conversation, and its author is told once. */
  send(candidates: readonly number[], content: string, people: People): Promise<void> {
    return navigator.locks.request(StorageKey.broadcast, () => this.deliver(candidates, content, people));
  }

  private async deliver(candidates: readonly number[], content: string, people: People): Promise<void> {
    const { userId } = this.ctrl;
    const open = new Set(candidates);
    let since: Outgoing['since'] = {};
    const keep = () => this.ctrl.userId === userId && keepOutgoing({ text: content, candidates: [...open], since });
    keep();
    const moments = await quietly(this.ctrl.getLastMoments());
    since = Object.fromEntries(candidates.map((id) => [id, moments ? (moments[id] ?? 0) : Date.now()]));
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
    // Until its author has read of it, the next start has to: Safari ends all requests before it leaves a page.
    if (missed.length) await this.tell(missed, people);
    forgetOutgoing();
  }

  /** For whoever has closed the app while a message went out: those whom it hasn't reached wait for another press. */
  async resume(): Promise<void> {
    const open = await navigator.locks.request(StorageKey.broadcast, { ifAvailable: true }, (lock) =>
      // Another tab may still be sending.
      lock ? this.findMissed() : [],
    );
    if (!open.length) return;
    await this.laterTexts.ready();
    const wantsToSend = await this.alertService.isSure({
      header: 'chat.missed.title',
      message: 'chat.unfinished.text',
      params: { people: open.length },
      no: 'chat.unfinished.no',
      yes: 'tk.continue',
    });
    forgetOutgoing();
    const people = { selectedCandidateIds: open, allCandidateIds: open };
    if (wantsToSend) await this.ctrl.navManager.customer.goToBroadcastGeneralChat(people);
  }

  private async findMissed(): Promise<readonly number[]> {
    const outgoing = readOutgoing();
    if (!outgoing) return [];
    const { text, candidates, since } = outgoing;
    const customer = this.ctrl.customer.id;
    const looks = candidates.map(async (candidate) =>
      (await this.hasArrived({ customer, candidate }, text, since[candidate])) ? [] : candidate,
    );
    const open = (await Promise.all(looks)).flat();
    if (open.length) keepBroadcastDraft({ text, selectedCandidateIds: open, allCandidateIds: open });
    else forgetOutgoing();
    return open;
  }

  /** Only its answer was lost. The same text from before doesn't count. */
  private async hasArrived(pair: Pair, content: string, since: number): Promise<boolean> {
    const messages = (await this.ctrl.getMessages(pair)).flatMap((day) => day.messages);
    return messages.some(
      (one) => one.sender === this.ctrl.userId && one.content === content && Number(parseApiDate(one.sent)) > since,
    );
  }

  private tell(missed: readonly number[], people: People): Promise<void> {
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
