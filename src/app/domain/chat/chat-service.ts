import { Injectable } from '@angular/core';
import { ChatRequests, ChatURL } from '#core/common/wire/requests/general-requests';
import { BrxService } from '#core/transport/brx-service';
import type {
  CandidateInChat,
  ChatDay,
  ChatMessageRequest,
  ChatSummary,
  ChatUser,
  CustomerInChat,
} from './chat-records';

/** Conversations of a customer and a candidate, whichever of them asks. */
@Injectable({ providedIn: 'root' })
export class ChatService extends BrxService {
  protected override readonly flags = ['allowed', 'deletedbycustomer', 'followup', 'hascontractwithcust'];

  getChatsForUsers() {
    return this.post<{ chats: readonly ChatSummary[]; badge: number }>(ChatURL, ChatRequests.GetChatsForUsers, {});
  }

  getUserDetails(customer: number, candidate: number) {
    return this.post<{ customer: CustomerInChat; candidate: CandidateInChat }>(ChatURL, ChatRequests.GetUserDetails, {
      customer,
      candidate,
    });
  }

  getMessages(customer: number, candidate: number) {
    return this.post<{ chats: readonly ChatDay[] }>(ChatURL, ChatRequests.GetMessages, { customer, candidate });
  }

  sendMessage(message: ChatMessageRequest) {
    return this.post(ChatURL, ChatRequests.SendMessage, message);
  }

  markRead(ids: readonly number[]) {
    return this.post(ChatURL, ChatRequests.MarkRead, { ids });
  }

  getUsersToChat(search: string) {
    return this.post<{ users: readonly ChatUser[] }>(ChatURL, ChatRequests.GetUsersToChat, { search });
  }

  getUnreadChatCount() {
    return this.post<{ badge: number }>(ChatURL, ChatRequests.GetUnreadChatCount, {});
  }

  deleteChat(customer: number, candidate: number) {
    return this.post(ChatURL, ChatRequests.DeleteChat, { customer, candidate });
  }
}
