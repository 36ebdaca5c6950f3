import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { AppEvent } from '#core/common/app/app-event';
import { EventService } from '#core/events/event-service';
import { AuthenticationService } from '#core/session/authentication-service';
import { ChatService } from '#domain/chat/chat-service';
import { ChatController } from './chat-controller';

describe('ChatController', () => {
  const pair = { customer: 2001, candidate: 1001 };
  const user = { id: 2001, domain: 'customer' };
  const deleteChat = vi.fn().mockResolvedValue({ status: 'OK' });

  function start(): ChatController {
    Object.assign(user, { id: 2001, domain: 'customer' });
    deleteChat.mockClear();
    const customer = { id: 2001, commercialname: 'Café' };
    const candidate = { id: 1001, firstname: 'Emma', lastname: 'Peeters', allowed: true };
    const chatService = {
      getChatsForUsers: () => Promise.resolve({ status: 'OK', badge: 0, chats: [] }),
      getUserDetails: () => Promise.resolve({ status: 'OK', customer, candidate }),
      sendMessage: () => Promise.resolve({ status: 'OK' }),
      deleteChat,
    };
    const authentication = { getUserId: () => user.id, getDomain: () => user.domain };
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideTranslateService(),
        { provide: AuthenticationService, useValue: authentication },
        { provide: ChatService, useValue: chatService },
      ],
    });
    return TestBed.inject(ChatController);
  }

  it('shows a draft to its author only, and to nobody after they have logged off', () => {
    const ctrl = start();
    ctrl.draftOf(pair).text.set('Between us');
    expect(ctrl.draftOf(pair).text()).toBe('Between us');
    Object.assign(user, { id: 1001, domain: 'candidate' });
    expect(ctrl.draftOf(pair).text()).toBe('');

    Object.assign(user, { id: 2001, domain: 'customer' });
    TestBed.inject(EventService).publish(AppEvent.logout);
    expect(ctrl.draftOf(pair).text()).toBe('');
  });

  it('lists somebody to whom nothing but a draft was written, and forgets them without the server', async () => {
    const ctrl = start();
    expect(await ctrl.getChatHistory()).toEqual([]);
    ctrl.draftOf(pair).text.set('Hello');
    expect(await ctrl.getChatHistory()).toMatchObject([{ ...pair, candidatefirstname: 'Emma', unreadmsgcount: 0 }]);
    await ctrl.deleteChat(pair);
    expect(deleteChat).not.toHaveBeenCalled();
    expect(await ctrl.getChatHistory()).toEqual([]);
  });

  it('asks the server to delete a conversation once it has a message', async () => {
    const ctrl = start();
    ctrl.draftOf(pair).text.set('Hello');
    await ctrl.getChatHistory();
    await ctrl.sendMessage(pair, 'Hello');
    await ctrl.deleteChat(pair);
    expect(deleteChat).toHaveBeenCalledWith(2001, 1001);
  });
});
