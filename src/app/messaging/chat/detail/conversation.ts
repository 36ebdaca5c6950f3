import { computed, inject, Injectable, signal } from '@angular/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { isToday, parseApiDate } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { inputOf } from '#core/navigation/door';
import { sendOrFind } from '#core/transport/once';
import { SharedCandidateProfileService } from '#domain/candidates/shared-candidate-profile-service';
import type { CandidateInChat, ChatDay, ChatMessage, CustomerInChat } from '#domain/chat/chat-records';
import { conversation } from '#shared/doors/messaging';
import { ChatController } from '../chat-controller';

/**
 * The conversation of one screen. Its two sides never change: another conversation is another screen, so that no late
 * answer and no message can end up with somebody else.
 */
@Injectable()
export class Conversation {
  private readonly ctrl = inject(ChatController);
  private readonly candidateProfiles = inject(SharedCandidateProfileService);

  /** Absent when the address was opened without. */
  private readonly given = inputOf(conversation[this.ctrl.domain]);
  readonly isKnown = !!this.given?.customer && !!this.given.candidate;
  readonly pair = { customer: Number(this.given?.customer), candidate: Number(this.given?.candidate) };

  readonly customerDetail = signal<CustomerInChat | undefined>(undefined);
  readonly candidateDetail = signal<(CandidateInChat & { readonly ready?: boolean }) | undefined>(undefined);
  readonly chats = signal<readonly ChatDay[]>([]);
  private readonly draft = this.ctrl.draftOf(this.pair);
  readonly chatContent = this.draft.text;

  readonly title = computed(() => {
    const [customer, candidate] = [this.customerDetail(), this.candidateDetail()];
    if (!customer || !candidate) return '';
    return this.ctrl.partnerOf({
      ...candidate,
      customer: customer.id,
      candidate: candidate.id,
      commercialname: customer.commercialname,
      candidatefirstname: candidate.firstname,
      candidatelastname: candidate.lastname,
      candidatecallingname: candidate.callingname,
    });
  });
  readonly imgUrl = computed(() =>
    this.ctrl.isCustomer()
      ? this.ctrl.getCandidatePicture(this.candidateDetail()?.aboutpicturl)
      : this.ctrl.getCustomerPicture(this.customerDetail()?.storypict1url),
  );
  /** The candidate may take part in nothing, and is not on the customer's own payroll. */
  readonly isBulliedCand = computed(() => {
    const candidate = this.candidateDetail();
    return candidate?.allowed === false && candidate.type !== CandidateType.Payroll;
  });
  /** The customer has deleted it. */
  readonly isConversationEnded = computed(
    () => !this.ctrl.isCustomer() && !!this.chats().at(-1)?.messages.at(-1)?.deletedbycustomer,
  );

  private fraudChatWordsList: readonly string[] = [];
  private reads = 0;

  async getChatDtlScreen(): Promise<void> {
    await Promise.all([this.getUserDetails(), this.doGetMessages(), this.getFraudsChatWords()]);
    void quietly(this.doMarkRead());
  }

  private async getUserDetails(): Promise<void> {
    const [{ customer, candidate }, ready] = await Promise.all([
      this.ctrl.getUserDetails(this.pair),
      this.ctrl.isCustomer() ? this.isContractReady() : undefined,
    ]);
    this.customerDetail.set(customer);
    this.candidateDetail.set({ ...candidate, ready });
  }

  private async isContractReady(): Promise<boolean | undefined> {
    const status = await quietly(this.candidateProfiles.getProfileStatus(this.pair.candidate));
    if (!status) return undefined;
    return [status.interim, status.freelance].some((part) => part?.hasIntention && part.contractReady);
  }

  private async getFraudsChatWords(): Promise<void> {
    const words = await quietly(this.ctrl.getFraudsChatWords());
    if (words?.length) this.fraudChatWordsList = words;
  }

  /** Blanks between the letters hide nothing. */
  doCheckFraudWord(content: string): boolean {
    const text = content.replace(/\s/g, '').toLowerCase();
    return this.fraudChatWordsList.some((word) => text.includes(word));
  }

  /** Only the read that began last is shown: the others may lack a message. */
  private async doGetMessages(): Promise<void> {
    const read = ++this.reads;
    const chats = await this.ctrl.getMessages(this.pair);
    if (read === this.reads) this.chats.set(chats);
    const { unsure } = this.draft;
    if (unsure && this.countCopies(unsure.content, chats, unsure.since) > unsure.copies) this.takeOut(unsure.content);
  }

  private async doMarkRead(): Promise<void> {
    const unread = this.chats()
      .flatMap(({ messages }) => messages)
      .filter(({ sender, seen }) => sender !== this.ctrl.userId && !seen);
    if (unread.length) await this.ctrl.markRead(unread.map(({ id }) => id));
  }

  /** Sends what stands in the field. When the answer to it was lost before, the message need not be. */
  async doMessage(content: string, followup = false): Promise<void> {
    if (this.draft.unsure?.content === content) {
      await this.doGetMessages();
      if (!this.draft.unsure) return;
    }
    this.draft.unsure = { content, copies: this.countCopies(content) };
    await sendOrFind(
      () => this.ctrl.sendMessage(this.pair, content, followup),
      async () => {
        await this.doGetMessages();
        return !this.draft.unsure;
      },
    );
    // It may have been read back before the answer came.
    if (this.draft.unsure) {
      this.append(content);
      this.takeOut(content);
    }
    void quietly(this.doGetMessages());
  }

  /** It has arrived. People may have gone on typing behind it. */
  private takeOut(content: string): void {
    this.draft.unsure = undefined;
    this.chatContent.update((text) => (text.startsWith(content) ? text.slice(content.length).trimStart() : text));
  }

  private countCopies(content: string, chats = this.chats(), since = 0): number {
    const isCopy = (one: ChatMessage) =>
      one.sender === this.ctrl.userId &&
      one.content.trim() === content.trim() &&
      Number(parseApiDate(one.sent)) > since;
    return chats.flatMap(({ messages }) => messages).filter(isCopy).length;
  }

  /** Until it comes back from the server. */
  private append(content: string): void {
    const sent = new Date();
    const message = {
      id: -sent.getTime(),
      sender: this.ctrl.userId,
      content,
      sent,
      seen: false,
      deletedbycustomer: false,
    };
    const days = this.chats();
    const last = days.at(-1);
    this.chats.set(
      last && isToday(last.sent)
        ? [...days.slice(0, -1), { ...last, messages: [...last.messages, message] }]
        : [...days, { sent, messages: [message] }],
    );
  }
}
