import { provideHttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { MessageKind } from '#core/common/wire/server-messages';
import { StorageKey } from '#core/common/app/storage-keys';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ServerMessagesController } from './server-messages-controller';
import { ServerMessagesService } from './server-messages-service';
import { provideTranslateService } from '@ngx-translate/core';

const message = (id: number, kind: MessageKind) => ({ id, kind, text: `message ${id}` });

describe('ServerMessagesController', () => {
  const openModal = vi.fn();
  const getMessages = vi.fn();
  let controller: ServerMessagesController;

  beforeEach(() => {
    localStorage.clear();
    vi.resetAllMocks();
    TestBed.configureTestingModule({
      providers: [
        provideTranslateService(),
        provideHttpClient(),
        { provide: BrxModalService, useValue: { openModal } },
        { provide: ServerMessagesService, useValue: { getMessages } },
      ],
    });
    controller = TestBed.inject(ServerMessagesController);
  });

  it('opens popups one after the other, then shows the others in the page', async () => {
    getMessages.mockResolvedValue({
      status: 'OK',
      messages: [message(1, MessageKind.Popup), message(2, MessageKind.Banner), message(3, MessageKind.Popup)],
    });
    openModal.mockImplementation(async (_, { message: { id } }: { message: { id: number } }) => {
      expect(controller.currentMessages).toEqual([]);
      return id === 1 ? { value: 'OK', id } : undefined;
    });
    await controller.getMessages();
    // Somebody pulls to refresh before the first popup stands.
    await Promise.all([controller.setCurrentMessage(), controller.setCurrentMessage()]);
    expect(openModal).toHaveBeenCalledTimes(2);
    expect(controller.currentMessages.map(({ id }) => id)).toEqual([2]);
    controller.markMessageAsRead(2);
    expect(controller.currentMessages).toEqual([]);
    expect(localStorage.getItem(StorageKey.readMessages)).toBe('[1,2]');
  });

  it('shows nothing after a refused request, and forgets damaged notes', async () => {
    vi.spyOn(console, 'error').mockReturnValue();
    localStorage.setItem(StorageKey.readMessages, '[1');
    getMessages.mockResolvedValue({ status: 'ERR', messages: [message(2, MessageKind.Banner)] });
    await controller.getMessages();
    await controller.setCurrentMessage();
    expect(controller.currentMessages).toEqual([]);
  });
});
