import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { StorageKey } from '../common/storage-keys';
import { BrxService } from './brx-service';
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
    [401, ['show', 'hide', 'log off', 'root login']],
    [403, ['show', 'hide', 'log off', 'root login']],
    [500, ['show', 'hide', 'root errors/something-went-wrong']],
  ])('reacts to status %i once', async (status, reactions) => {
    const { answer, sent } = await send();
    sent.flush('', { status, statusText: 'Failed' });
    expect(await answer).toEqual({ status: 'ERR', statusText: expect.stringContaining(`${status} Failed`) });
    expect(roads.seen).toEqual(reactions);
  });

  it('gives up after half a minute', async () => {
    vi.useFakeTimers();
    const answer = service.post('CustJob', 'get');
    await vi.advanceTimersByTimeAsync(30_000);
    vi.useRealTimers();
    expect(await answer).toMatchObject({ status: 'ERR' });
    expect(roads.backend.expectOne(address).cancelled).toBe(true);
    expect(roads.seen).toEqual(['show', 'hide', 'root errors/something-went-wrong']);
  });

  it('throws a failure to callers who ask for it', async () => {
    const answer = service.post('CustJob', 'get', {}, { rethrow: true, showLoading: false });
    await settle();
    roads.backend.expectOne(address).flush('', { status: 401, statusText: 'Stranger' });
    await expect(answer).rejects.toMatchObject({ statusCode: 401 });
    expect(roads.seen).toEqual([]);
  });

  it('picks fields, and a refusal stays one', async () => {
    const pick = async (wanted: 'job' | ['job', 'codes'], body: object | string, status = 200) => {
      const answer =
        typeof wanted === 'string'
          ? service.post<{ job: number }, 'job'>('CustJob', 'get', {}, { pick: wanted })
          : service.post<{ job: number; codes: number }>('CustJob', 'get', {}, { pick: wanted });
      await settle();
      roads.backend.expectOne(address).flush(body, { status, statusText: 'Status' });
      return answer;
    };
    expect(await pick('job', { job: 5, codes: 6 })).toBe(5);
    expect(await pick(['job', 'codes'], { job: 5, codes: 6, more: 7 })).toEqual({
      ok: true,
      status: 'OK',
      job: 5,
      codes: 6,
    });
    expect(await pick(['job', 'codes'], { status: 'NOK' })).toMatchObject({ status: 'NOK' });
    expect(await pick('job', { status: 'ERR', message: 'Broken' })).toMatchObject({
      status: 'ERR',
      statusText: 'Broken',
    });
    expect(await pick('job', '', 500)).toMatchObject({ ok: false, status: 'ERR', statusCode: 500 });
    expect(roads.seen.filter((what) => !/show|hide/.test(what))).toEqual([]);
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
    expect(roads.seen).toEqual(['show', 'hide', ...reactions]);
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
