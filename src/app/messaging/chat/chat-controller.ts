import { inject, Injectable, signal, type WritableSignal } from '@angular/core';
import { AppEvent } from '#core/common/app/app-event';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { parseApiDate } from '#core/common/dates/dates';
import { HttpStatus } from '#core/common/wire/http-status';
import { UserDomain } from '#core/common/identity/user-domain';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { Candidate } from '#core/models/candidate';
import { Customer } from '#core/models/customer';
import { Doors } from '#core/navigation/doors';
import { BaseController } from '#core/pages/base-controller';
import { AuthenticationService } from '#core/session/authentication-service';
import { succeed } from '#core/transport/refusal';
import type { RpcAnswer } from '#core/transport/rpc-answer';
import type { ChatSummary, ChatUser } from '#domain/chat/chat-records';
import { ChatService } from '#domain/chat/chat-service';
import { MasterDataController } from '#domain/master-data/master-data-controller';
import { conversation } from '#shared/doors/messaging';

export interface Pair {
  readonly customer: number;
  readonly candidate: number;
}

/** What a list needs to show somebody. */
export type Pictured<User extends ChatUser> = User & {
  readonly img: string;
  /** In case the small one is missing. */
  readonly orgImg: string;
};

/** What somebody has typed in a conversation and not sent yet. */
export interface Draft {
  readonly pair: Pair;
  readonly text: WritableSignal<string>;
  /**
   * A message of which nobody knows whether it arrived, and how many like it there were before. If the conversation
   * was not open then, only those count that were sent `since`.
   */
  unsure?: { readonly content: string; readonly copies: number; readonly since?: number };
}

/** What the screens of the chat share. The open conversation belongs to its own screen. */
@Injectable({ providedIn: 'root' })
export class ChatController extends BaseController {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly chatService = inject(ChatService);
  private readonly doors = inject(Doors);
  private readonly events = inject(EventService);
  private readonly masterDataController = inject(MasterDataController);

  /** By their author and the conversation. */
  private readonly drafts = new Map<string, Draft>();
  /** Conversations without a message, in which somebody has begun to write. */
  private newChats: readonly Pair[] = [];

  constructor() {
    super();
    this.events.subscribe(AppEvent.logout, () => this.resetController());
  }

  resetController(): void {
    this.drafts.clear();
    this.newChats = [];
  }

  get domain(): UserDomain {
    return this.authenticationService.getDomain() ?? UserDomain.candidate;
  }

  get userId(): number {
    return this.authenticationService.getUserId();
  }

  isCustomer(): boolean {
    return this.domain === UserDomain.customer;
  }

  // Ways through the chat

  openChatWindow({ customer, candidate }: Pair): Promise<unknown> {
    return this.doors.open(conversation[this.domain], { customer, candidate });
  }

  searchUsers(): Promise<boolean> {
    return this.navigate([this.domain, 'chat', 'users']);
  }

  /** The list as the tab opens it, with nothing of the chat below. */
  openChatList(): Promise<void> {
    const { home, chat } = this.isCustomer() ? CustomerRoutes : CandidateRoutes;
    return this.brxRouter.setRootAbove([home], chat);
  }

  // Lists

  async getChatHistory(): Promise<readonly Pictured<ChatSummary>[]> {
    const { chats, badge } = succeed(await this.chatService.getChatsForUsers());
    this.events.publish(AppEvent.chatBadge, { badge });
    const written = [...this.drafts.entries()].flatMap(([key, { pair, text }]) =>
      key === this.keyOf(pair) && text() ? pair : [],
    );
    this.newChats = written.filter((pair) => !chats.some((chat) => isSame(chat, pair)));
    return [...chats, ...(await this.addNewToChatHistory())].map((chat) => this.withPicture(chat));
  }

  private async addNewToChatHistory(): Promise<ChatSummary[]> {
    const answers = await Promise.all(
      this.newChats.map(({ customer, candidate }) => quietly(this.getUserDetails({ customer, candidate }))),
    );
    return answers.flatMap((answer): ChatSummary[] => {
      if (!answer) return [];
      const { customer, candidate } = answer;
      return [
        {
          ...customer,
          ...candidate,
          customer: customer.id,
          candidate: candidate.id,
          candidatefirstname: candidate.firstname,
          candidatelastname: candidate.lastname,
          candidatecallingname: candidate.callingname,
          lastmessage: '',
          lastsent: new Date(),
          unreadmsgcount: 0,
        },
      ];
    });
  }

  /** When the newest message of each conversation was sent, by its candidate. */
  async getLastMoments(): Promise<Readonly<Record<number, number>>> {
    const { chats } = succeed(await this.chatService.getChatsForUsers());
    return Object.fromEntries(chats.map(({ candidate, lastsent }) => [candidate, Number(parseApiDate(lastsent))]));
  }

  async getUsers(search = ''): Promise<readonly Pictured<ChatUser>[]> {
    const { users } = succeed(await this.chatService.getUsersToChat(search));
    return users.map((user) => this.withPicture(user));
  }

  private withPicture<User extends ChatUser>(user: User): Pictured<User> {
    if (!this.isCustomer()) {
      const img = this.getCustomerPicture(user.storypict1url);
      return { ...user, img, orgImg: img };
    }
    const { aboutpicttinyurl, aboutpicturl } = user;
    return { ...user, img: this.getCandidatePicture(aboutpicttinyurl), orgImg: this.getCandidatePicture(aboutpicturl) };
  }

  getCustomerPicture(address?: string | null): string {
    return Customer.getPicturePrimary(address);
  }

  getCandidatePicture(address?: string | null): string {
    return Candidate.getPicture(address);
  }

  /** Whom the reader talks to. */
  partnerOf(user: ChatUser): string {
    if (!this.isCustomer()) return user.commercialname;
    const { candidatefirstname: firstname, candidatecallingname: callingname, candidatelastname: lastname } = user;
    return this.nameOf({ ...user, firstname, callingname, lastname });
  }

  /** Whether the reader may work, or hire: others see no messages in their list. */
  get isReady(): boolean {
    return !!(this.brxApp.customer ?? this.brxApp.candidate)?.ready;
  }

  // Conversations

  draftOf(pair: Pair): Draft {
    const key = this.keyOf(pair);
    const draft = this.drafts.get(key) ?? { pair, text: signal('') };
    this.drafts.set(key, draft);
    return draft;
  }

  private keyOf({ customer, candidate }: Pair): string {
    return `${this.domain} ${this.userId} ${customer} ${candidate}`;
  }

  async getUserDetails({ customer, candidate }: Pair) {
    return succeed(await this.chatService.getUserDetails(customer, candidate));
  }

  async getMessages({ customer, candidate }: Pair) {
    const { chats } = succeed(await this.chatService.getMessages(customer, candidate));
    if (chats.length) this.removeNewChat({ customer, candidate });
    return chats;
  }

  async sendMessage({ customer, candidate }: Pair, content: string, followup = false): Promise<void> {
    const message = { customer, candidate, content, type: 'T', followup, sender: this.userId } as const;
    succeed(await this.chatService.sendMessage(message));
    this.removeNewChat({ customer, candidate });
  }

  private removeNewChat(pair: Pair): void {
    this.newChats = this.newChats.filter((chat) => !isSame(chat, pair));
  }

  async markRead(ids: readonly number[]): Promise<void> {
    succeed(await this.chatService.markRead(ids));
    await this.getUnreadChatCount();
  }

  async getUnreadChatCount(): Promise<void> {
    const { badge } = succeed(await this.chatService.getUnreadChatCount());
    this.events.publish(AppEvent.chatBadge, { badge });
  }

  /** One that has no message yet is known to this app only. */
  async deleteChat(pair: Pair): Promise<RpcAnswer> {
    const isNew = this.newChats.some((chat) => isSame(chat, pair));
    const answer: RpcAnswer = isNew
      ? { status: HttpStatus.OK }
      : await this.chatService.deleteChat(pair.customer, pair.candidate);
    if (answer.status === HttpStatus.OK) this.drafts.delete(this.keyOf(pair));
    return answer;
  }

  /** Words that hint at fraud, in small letters. */
  async getFraudsChatWords(): Promise<readonly string[]> {
    return (await this.masterDataController.getDisallowedPatterns()).map(({ word }) => word.toLowerCase());
  }
}

const isSame = (one: Pair, other: Pair) => one.customer === other.customer && one.candidate === other.candidate;
