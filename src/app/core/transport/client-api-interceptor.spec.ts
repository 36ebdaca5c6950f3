import { HttpClient, HttpErrorResponse, type HttpContext } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { placeholderOrigin } from '../../api/runtime/placeholder-origin';
import { ClientApiError, isReportableError } from './client-api-error';
import { makeHttpContext } from './http-context-tokens';
import { Handle403ByCaller, Handle404ByCaller, RequestContextBuilder, SilentRequest } from './request-context';
import { setUpRequestRoads } from './request-roads.testing';
import { optionalReadResult } from './rest-results';

const headers = { Authorization: 'Bearer old' };
const jobs = `${placeholderOrigin}/v1/be/jobs`;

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
    http.get(placeholderOrigin + path, { headers }).subscribe();
    const { request } = roads.backend.expectOne(url);
    expect([request.body, request.headers.get('Content-Type')]).toEqual(['{}', 'application/json']);
    expect([request.headers.get('BX-AppVersion'), request.headers.get('bx-actas')]).toEqual(['10.0.9', '99']);
  });

  it('takes public requests of strangers, and no others', () => {
    http.get(`${placeholderOrigin}/v1/be/references/countries`, { params: { eea: true } }).subscribe();
    http.get(jobs).subscribe();
    roads.backend.expectOne('http://host/v1/fr/references/countries?eea=true');
    roads.backend.expectOne(jobs);
  });

  it('leaves forms and marked addresses as they are', () => {
    const form = new FormData();
    http.post('http://files/upload', form, { headers: { ...headers, 'skip-interceptor': 'yes' } }).subscribe();
    const { request } = roads.backend.expectOne('http://files/upload');
    expect(request.body).toBe(form);
    expect(request.headers.has('Content-Type') || request.headers.has('skip-interceptor')).toBe(false);
  });

  it('waits for a new token when the old one has expired', async () => {
    roads.session.isTokenExpired = () => true;
    http.get(jobs, { headers }).subscribe();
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
    [0, []],
    [401, ['log off', 'root login']],
    [403, ['alert core.nosufficientrights.message']],
    [404, []],
    [409, ['root errors/something-went-wrong']],
    [418, []],
    [500, ['root errors/something-went-wrong']],
  ])('reacts to status %i once', async (status, reactions) => {
    const error = await fail(status);
    expect(error).toBeInstanceOf(ClientApiError);
    expect(isReportableError(error)).toBe(!reactions.length);
    expect((error as ClientApiError).errors).toEqual(status ? [{ message: 'No' }] : []);
    expect(roads.seen.filter((what) => what !== 'hide')).toEqual(['show', ...reactions]);
    expect(roads.seen.filter((what) => what === 'hide')).toHaveLength(1);
  });

  it('leaves to the caller what the caller asks for', async () => {
    const context = makeHttpContext([
      { token: Handle403ByCaller, value: true },
      { token: SilentRequest, value: true },
      { value: 'no token' },
    ]);
    expect(await fail(403, context)).toBeInstanceOf(HttpErrorResponse);
    expect(roads.seen).toEqual([]);
    expect(await fail(401, RequestContextBuilder.default().withoutDefault401Behavior().build())).toBeInstanceOf(
      HttpErrorResponse,
    );
    expect(roads.seen).toEqual(['show', 'hide']);
    expect(console.error).not.toHaveBeenCalled();
  });

  it.each([[undefined], [Handle404ByCaller]])('reads nothing where there is nothing', async (flag) => {
    const context = flag && RequestContextBuilder.default().build().set(flag, true);
    const answer = firstValueFrom(http.get(jobs, { headers, context }).pipe(optionalReadResult()));
    roads.backend.expectOne('http://host/v1/fr/jobs').flush('', { status: 404, statusText: 'None' });
    expect(await answer).toBeNull();
  });
});
