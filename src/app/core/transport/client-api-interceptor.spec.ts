import { HttpClient, type HttpContext } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { placeholderOrigin } from '#api/runtime/placeholder-origin';
import { StorageKey } from '../common/app/storage-keys';
import { SessionOwner } from '../session/session-owner';
import { ClientApiError } from './refusal';
import { RequestContextBuilder } from './request-context';
import { RequestFailure } from './request-failure';
import { setUpRequestRoads } from './request-roads.testing';
import { optionalReadResult } from './rest-results';

const headers = { Authorization: 'Bearer old' };
const jobs = `${placeholderOrigin}/v1/be/jobs`;
/** Some tests only look at the request. */
const unanswered = { error: () => undefined };

describe('ClientApiInterceptor', () => {
  let roads: ReturnType<typeof setUpRequestRoads>;
  let http: HttpClient;

  beforeEach(() => {
    vi.spyOn(console, 'error').mockReturnValue();
    roads = setUpRequestRoads();
    http = TestBed.inject(HttpClient);
  });
  afterEach(() => vi.restoreAllMocks());

  it.each([
    ['/v1/be/jobs/5', 'http://host/v1/fr/jobs/5'],
    ['/v2/jobs', 'http://host/v2/fr/jobs'],
    ['/v1/customers/7/logo', 'http://host/v1/customers/7/logo'],
    ['/v1/be/customers/7', 'http://host/v1/fr/customers/7'],
  ])('sends %s to %s', (path, url) => {
    http.get(placeholderOrigin + path, { headers }).subscribe(unanswered);
    const { request } = roads.backend.expectOne(url);
    expect([request.body, request.headers.get('Content-Type')]).toEqual(['{}', 'application/json']);
    expect([request.headers.get('BX-AppVersion'), request.headers.get('bx-actas')]).toEqual(['10.0.9', '99']);
  });

  it('takes public requests of strangers, and no others', () => {
    http.get(`${placeholderOrigin}/v1/be/references/countries`, { params: { eea: true } }).subscribe(unanswered);
    http.get(jobs).subscribe(unanswered);
    roads.backend.expectOne('http://host/v1/fr/references/countries?eea=true');
    roads.backend.expectOne(jobs);
  });

  it('leaves forms and marked addresses as they are', () => {
    const form = new FormData();
    http
      .post('http://files/upload', form, { headers: { ...headers, 'skip-interceptor': 'yes' } })
      .subscribe(unanswered);
    const { request } = roads.backend.expectOne('http://files/upload');
    expect(request.body).toBe(form);
    expect(request.headers.has('Content-Type') || request.headers.has('skip-interceptor')).toBe(false);
  });

  it('waits for a new token when the old one has expired', async () => {
    roads.session.isTokenExpired = () => true;
    http.get(jobs, { headers }).subscribe(unanswered);
    roads.backend.expectNone('http://host/v1/fr/jobs');
    await Promise.resolve().then(() => undefined);
    const { request } = roads.backend.expectOne('http://host/v1/fr/jobs');
    expect(request.headers.get('Authorization')).toBe('Bearer token');
  });

  const fail = async (status: number, context?: HttpContext): Promise<unknown> => {
    const answer = firstValueFrom(http.get(jobs, { headers, context })).catch((error: unknown) => error);
    const request = roads.backend.expectOne('http://host/v1/fr/jobs');
    if (status) request.flush({ errors: [{ message: 'No' }] }, { status, statusText: 'Failed' });
    else request.error(new ProgressEvent('error'));
    return answer;
  };

  it.each([
    [0, 'unreachable', []],
    [401, 'session', ['log off', 'root login']],
    [500, 'broken', []],
  ])('says why nothing came back: %i is "%s"', async (status, reason, reactions) => {
    const failure = await fail(status);
    expect(failure).toBeInstanceOf(RequestFailure);
    expect(failure).toMatchObject({ reason });
    expect(roads.seen).toEqual(reactions);
  });

  it('renews a refused token once and repeats the request', async () => {
    roads.session.replaceAuthenticationHeader = async (refused) => refused.replace('old', 'new');
    const answer = firstValueFrom(http.get(jobs, { headers }));
    const refuse = { status: 401, statusText: 'Refused' };
    roads.backend.expectOne('http://host/v1/fr/jobs').flush(null, refuse);
    await Promise.resolve().then(() => undefined);
    const repeated = roads.backend.expectOne('http://host/v1/fr/jobs');
    expect(repeated.request.headers.get('authorization')).toBe('Bearer new');
    repeated.flush(null, refuse);
    await expect(answer).rejects.toMatchObject({ reason: 'session' });
  });

  it('never sends for somebody who has signed in elsewhere meanwhile', () => {
    const beginAnew = vi.spyOn(TestBed.inject(SessionOwner), 'beginAnew').mockReturnValue();
    localStorage.setItem(StorageKey.userAccessToken, '7|somebody');
    http.get(jobs, { headers }).subscribe(unanswered);
    roads.backend.expectNone('http://host/v1/fr/jobs');
    expect(beginAnew).toHaveBeenCalled();
  });

  it.each([403, 404, 409, 418])('hands on the words of a refusal with status %i', async (statusCode) => {
    const refusal = await fail(statusCode);
    expect(refusal).toBeInstanceOf(ClientApiError);
    expect(refusal).toMatchObject({ statusCode, message: 'No' });
    expect(roads.seen).toEqual([]);
  });

  it('reads the words of a refusal that comes in place of a file', async () => {
    const answer = firstValueFrom(http.get(jobs, { headers, responseType: 'blob' }));
    const words = new Blob([JSON.stringify({ errors: [{ message: 'No' }] })]);
    roads.backend.expectOne('http://host/v1/fr/jobs').flush(words, { status: 418, statusText: 'Refused' });
    await expect(answer).rejects.toMatchObject({ statusCode: 418, message: 'No' });
  });

  it('leaves a 401 to callers for whom it means something else', async () => {
    const context = RequestContextBuilder.default().withoutDefault401Behavior().build();
    expect(await fail(401, context)).toMatchObject({ statusCode: 401, message: 'No' });
    expect(roads.seen).toEqual([]);
  });

  it('gives up after half a minute, but not on files', async () => {
    vi.useFakeTimers();
    const answer = firstValueFrom(http.get(jobs, { headers })).catch((error: unknown) => error);
    http.post(jobs, new FormData(), { headers }).subscribe(unanswered);
    http.get(jobs, { headers, responseType: 'blob' }).subscribe(unanswered);
    await vi.advanceTimersByTimeAsync(30_000);
    vi.useRealTimers();
    expect(await answer).toMatchObject({ reason: 'late' });
    const sent = roads.backend.match('http://host/v1/fr/jobs');
    expect(sent.map(({ cancelled }) => cancelled)).toEqual([true, false, false]);
  });

  it('reads nothing where there is nothing', async () => {
    const answer = firstValueFrom(http.get(jobs, { headers }).pipe(optionalReadResult()));
    roads.backend.expectOne('http://host/v1/fr/jobs').flush('', { status: 404, statusText: 'None' });
    expect(await answer).toBeNull();
  });
});
