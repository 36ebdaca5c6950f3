import { HttpEventType } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { StorageKey } from '../common/app/storage-keys';
import { BrxService } from './brx-service';
import { Refusal } from './refusal';
import { RequestContextBuilder } from './request-context';
import { setUpRequestRoads } from './request-roads.testing';

@Injectable({ providedIn: 'root' })
class JobService extends BrxService {}

const address = 'http://host/fr_FR/CustJob/get';
const settle = () => new Promise((done) => setTimeout(done));

describe('BrxService', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  let service: JobService;

  const start = (...given: Parameters<typeof setUpRequestRoads>) => {
    TestBed.resetTestingModule();
    roads = setUpRequestRoads(...given);
    localStorage.setItem(StorageKey.featureVersion, '1');
    service = TestBed.inject(JobService);
  };
  /** The request that goes out for a payload. */
  const send = async (payload: object = {}, name = 'get') => {
    const answer = service.post<{ job: unknown; codes: unknown }>('CustJob', name, payload);
    // Some tests only look at the request: it ends unanswered.
    answer.catch(() => undefined);
    await settle();
    const sent = roads.backend.expectOne(address.replace('get', name));
    return { answer, sent, ...sent.request };
  };

  beforeEach(() => {
    vi.spyOn(console, 'error').mockReturnValue();
    start();
  });
  afterEach(() => vi.restoreAllMocks());

  it.each([
    [{}, 12],
    [{ id: null }, 12],
    [{ id: 0 }, 0],
  ])('tells who asks in a payload of %j', async (payload, id) => {
    const { headers, body } = await send({ ...payload, day: new Date(2024, 2, 9, 23) });
    expect(JSON.parse(body as string)).toEqual({ id, day: '2024-3-9', version: '10.0.9', build: '7' });
    expect(Object.fromEntries(headers.keys().map((name) => [name, headers.get(name)]))).toEqual({
      authorization: 'Bearer token',
      'bx-actas': '99',
      'Content-Type': 'application/json',
    });
  });

  it('says nothing of a person who is not logged in', async () => {
    roads.session.getAuthenticationHeader = async () => null;
    expect((await send()).headers.keys()).toEqual(['Content-Type']);
  });

  it('lets the token of the partner bank stand alone', async () => {
    const { headers, body } = await send(
      { ravolaOneTimeToken: 'once', ticket: 't', id: 4, domain: 'customer' },
      'login',
    );
    expect(headers.get('Ravola-Token')).toBe('once');
    expect(JSON.parse(body as string)).toEqual({ domain: 'customer', version: '10.0.9', build: '7' });
  });

  it('leaves a form as it is', async () => {
    const form = new FormData();
    const { headers, body } = await send(form);
    expect(body).toBe(form);
    expect(headers.has('Content-Type')).toBe(false);
  });

  it.each([
    [0, 'unreachable', []],
    [401, 'session', ['log off', 'root login']],
    [500, 'broken', []],
  ])('rejects on status %i, and only a session that is over moves the app', async (status, reason, reactions) => {
    const { answer, sent } = await send();
    if (status) sent.flush('', { status, statusText: 'Failed' });
    else sent.error(new ProgressEvent('error'));
    await expect(answer).rejects.toMatchObject({ reason });
    expect(roads.seen).toEqual(reactions);
  });

  it('keeps to itself what the server says of its own fault', async () => {
    const { answer, sent } = await send();
    sent.flush({ status: 'ERR', message: 'NullPointer' });
    await expect(answer).rejects.toMatchObject({ reason: 'broken' });
  });

  it('gives up after half a minute, but on a file only once it stands still', async () => {
    vi.useFakeTimers();
    const fail = (answer: Promise<unknown>) => answer.catch((error: unknown) => error);
    const [text, picture] = [new FormData(), new FormData()];
    text.set('id', '1');
    picture.set('front', new File([''], 'front.png'));
    const answers = [
      fail(service.post('CustJob', 'get')),
      fail(service.post('CustJob', 'get', text)),
      fail(service.post('CustJob', 'get', picture)),
      fail(service.postArrayBuffer('CustJob', 'get')),
    ];
    await vi.advanceTimersByTimeAsync(30_000);
    const sent = roads.backend.match(address);
    const areCancelled = () => sent.map(({ cancelled }) => cancelled);
    expect(areCancelled()).toEqual([true, true, false, false]);
    await vi.advanceTimersByTimeAsync(80_000);
    sent[2].event({ type: HttpEventType.UploadProgress, loaded: 1 });
    await vi.advanceTimersByTimeAsync(80_000);
    expect(areCancelled()).toEqual([true, true, false, true]);
    await vi.advanceTimersByTimeAsync(80_000);
    vi.useRealTimers();
    expect(await Promise.all(answers)).toMatchObject(Array(4).fill({ reason: 'late' }));
    expect(roads.seen).toEqual([]);
  });

  it('leads to the login, too, when a file is asked for after the session', async () => {
    const answer = service.postArrayBuffer('CustJob', 'get');
    await settle();
    roads.backend.expectOne(address).flush(new ArrayBuffer(), { status: 401, statusText: 'Stranger' });
    await expect(answer).rejects.toMatchObject({ reason: 'session' });
    expect(roads.seen).toEqual(['log off', 'root login']);
  });

  it('leaves a 401 to callers for whom it means something else', async () => {
    const context = RequestContextBuilder.default().withoutDefault401Behavior().build();
    const answer = service.post('CustJob', 'get', {}, { context });
    await settle();
    roads.backend.expectOne(address).flush('', { status: 401, statusText: 'Stranger' });
    await expect(answer).rejects.toMatchObject({ statusCode: 401 });
    expect(roads.seen).toEqual([]);
  });

  it.each([
    [200, { status: 'NOK', message: 'Too late' }],
    [418, { errors: [{ message: 'Too late' }] }],
  ])('takes a "no" for an answer, here with status %i', async (status, body) => {
    const { answer, sent } = await send();
    sent.flush(body, { status, statusText: 'Status' });
    expect(await answer).toMatchObject({ status: 'NOK', message: 'Too late' });
  });

  it('picks fields, and a refusal stays one', async () => {
    const pick = async (wanted: 'job' | ['job', 'codes'], body: object) => {
      const answer =
        typeof wanted === 'string'
          ? service.post<{ job: number }, 'job'>('CustJob', 'get', {}, { pick: wanted })
          : service.post<{ job: number; codes: number }>('CustJob', 'get', {}, { pick: wanted });
      await settle();
      roads.backend.expectOne(address).flush(body);
      return answer;
    };
    expect(await pick('job', { job: 5, codes: 6 })).toBe(5);
    expect(await pick(['job', 'codes'], { job: 5, codes: 6, more: 7 })).toEqual({ status: 'OK', job: 5, codes: 6 });
    expect(await pick(['job', 'codes'], { status: 'NOK', message: 'No' })).toMatchObject({ message: 'No' });
    await expect(pick('job', { status: 'NOK', message: 'No' })).rejects.toBeInstanceOf(Refusal);
  });

  it.each([
    ['android', 'BE', '10.0.10', ['open errors/update']],
    ['android', 'BE', '10.0.9', []],
    ['android', 'FR', '10.0.1', ['open errors/go-to-ferrowa-app']],
    ['android', 'BE', undefined, []],
    ['web', 'FR', '11.0', []],
  ] as const)('on %s in %s meets version %s', async (platform, country, version, reactions) => {
    start(platform);
    roads.app.getCurrentCountry = () => country;
    const { answer, sent } = await send();
    sent.flush({ 'v-app': version });
    await answer;
    expect(roads.seen).toEqual(reactions);
  });

  it('asks for a new version once people are through with a dialog', async () => {
    start('android');
    roads.app.getCurrentCountry = () => 'BE';
    const dialog = document.body.appendChild(document.createElement('ion-modal'));
    const announce = async () => {
      const { answer, sent } = await send();
      sent.flush({ 'v-app': '10.0.10' });
      await answer;
    };
    await announce();
    expect(roads.seen).toEqual([]);
    dialog.remove();
    await announce();
    expect(roads.seen).toEqual(['open errors/update']);
  });

  it('loads newer flags once for all answers that announce them, and again after a failure', async () => {
    const announceAndLoad = async (answer: object, status = 200) => {
      for (const { sent } of [await send(), await send()]) sent.flush({ 'v-feat': 2 });
      await settle();
      roads.backend.expectOne('http://host/fr_FR/features/get').flush(answer, { status, statusText: 'Status' });
      await settle();
    };
    await announceAndLoad({}, 500);
    expect(localStorage.getItem(StorageKey.featureVersion)).toBe('1');
    await announceAndLoad({
      features: ['tip Y', 'lmra N'].map((flag) => flag.split(' ')).map(([feature, value]) => ({ feature, value })),
    });
    expect(localStorage.getItem(StorageKey.featureVersion)).toBe('2');
    expect(roads.app.features).toEqual({ tip: true, lmra: false });
    expect(roads.seen.at(-1)).toBe('features');
  });
});
