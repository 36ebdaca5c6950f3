import { TestBed } from '@angular/core/testing';
import { StorageKey } from '../common/app/storage-keys';
import { apiHosts } from '../settings/build-settings';
import { PostmessageExternalReceiver } from './postmessage-external-receiver';
import { PostmessageExternalSender } from './postmessage-external-sender';
import { RavolaReceiverService } from './ravola-receiver-service';
import { RavolaSenderService } from './ravola-sender-service';

const bank = 'https://app.ravola.example';
const hear = (data: unknown, origin = bank) => window.dispatchEvent(new MessageEvent('message', { data, origin }));

describe('The bridge to the partner bank', () => {
  /** The messages to the host page, as one origin gets them. */
  let sent: object[];

  beforeEach(() => {
    localStorage.clear();
    localStorage.setItem(StorageKey.platform, 'ravola-touch');
    localStorage.setItem(StorageKey.serverUrl, apiHosts.production);
    sent = [];
    vi.spyOn(window, 'postMessage').mockImplementation(((text: string, origin: string) => {
      expect(origin).toMatch(/^https:\/\/[^*]+$/);
      if (origin === bank) sent.push(JSON.parse(text));
    }) as typeof window.postMessage);
    vi.spyOn(console, 'log').mockReturnValue();
  });
  afterEach(() => vi.restoreAllMocks());

  it('fills in what the bank expects', () => {
    const sender = TestBed.inject(PostmessageExternalSender);
    sender.scanBarcode();
    sender.setFutureNotifications({ geolocationIndicator: true, geolocation: { latitude: 51 } });
    sender.setFutureNotifications({ geolocationIndicator: true, geolocation: { radius: 5 } });
    const input = (geolocation: object) => ({ action: 'SET', input: { geolocationIndicator: true, geolocation } });
    expect(sent).toEqual([
      { api: 'scanBarcode', data: { type: 'ALL' }, version: '3.28.0' },
      { api: 'manageFutureNotifications', data: input({ radius: 100, latitude: 51 }), version: '3.28.0' },
      { api: 'manageFutureNotifications', data: input({ radius: 5 }), version: '3.28.0' },
    ]);
  });

  it('shares files that are valid data URLs only', () => {
    const service = TestBed.inject(RavolaSenderService);
    const files = [
      'data:application/pdf;base64,JVBERi0=',
      'data:,hello%20you',
      'https://x.example/a.pdf',
      'data:a,<b>',
    ];
    expect(files.map((file) => service.share('Title', 'Text', file))).toEqual([true, true, false, false]);
    expect(sent).toHaveLength(2);
  });

  it('hears each kind of message, from the bank only', () => {
    const heard: unknown[][] = [];
    const receiver = TestBed.inject(PostmessageExternalReceiver);
    const stop = [
      receiver.addPublicEventListener((api, data) => heard.push(['event', api, data])),
      receiver.addPublicEventResponseListener((api, response) => heard.push(['response', api, response])),
      receiver.addTokenEventListener((api, token) => heard.push(['token', api, token])),
    ];
    hear({ api: 'back', data: 1 });
    hear({ api: 'pay', token: 'a record brings no token' });
    hear('{"api":"pay","token":"t"}');
    hear('{"api":"init","response":{"authorizationCode":"c"}}');
    hear('{"api":"getAccount","response":{"id":1}}');
    hear('{"api":"back"');
    hear({ api: 'back' }, `${bank}.evil.example`);
    hear({ api: 'back' }, 'http://localhost:4200');
    stop.forEach((remove) => remove());
    hear({ api: 'back' });
    expect(heard).toEqual([
      ['event', 'back', 1],
      ['token', 'pay', 't'],
      ['token', 'init', 'c'],
      ['response', 'getAccount', { id: 1 }],
    ]);
  });

  it('takes one picture at a time', async () => {
    const service = TestBed.inject(RavolaSenderService);
    TestBed.inject(RavolaReceiverService).initialize();
    const picture = service.getPicture('camera', true);
    await expect(service.getPicture('library')).rejects.toThrow('already in progress');
    hear({ api: 'getPicture', response: { code: 'OK', imageData: 'abc' } });
    expect(await picture).toBe('data:image/jpeg;base64,abc');
    expect(sent).toMatchObject([{ data: { cameraOptions: { sourceType: 1, allowEdit: true } } }]);

    const refused = service.getPicture('library');
    hear({ api: 'getPicture', response: { code: 'NOK', status: 'no access' } });
    await expect(refused).rejects.toThrow('Received invalid status for camera: no access');
  });

  it('closes the app only where the bank has opened it', () => {
    TestBed.inject(RavolaSenderService).closeOurApp();
    TestBed.resetTestingModule();
    localStorage.setItem(StorageKey.platform, 'web');
    TestBed.inject(RavolaSenderService).closeOurApp();
    expect(sent).toEqual([{ api: 'close', data: { force: false }, version: '3.28.0' }]);
  });
});
