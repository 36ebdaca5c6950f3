import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { CandidatesCoreApi } from '../src/app/api/core/candidates-core-api';
import { StorageKey } from '../src/app/core/common/app/storage-keys';
import { BxAuthService } from '../src/app/core/session/bx-auth-service';
import { CandidateService } from '../src/app/core/user/candidate-service';
import type { Sandbox } from './sandbox';
import { startSandbox } from './server';
import { openApp } from './testing/open-app';

const emma = 1001;

describe('the app’s request roads', () => {
  let sandbox: Sandbox;
  /** Where the app led the person, and what it told them. */
  let shown: unknown[];
  const written: unknown[] = [];

  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  afterAll(() => sandbox.close());
  beforeEach(() => {
    for (const level of ['log', 'warn', 'error'] as const)
      vi.spyOn(console, level).mockImplementation((...words) => void written.push(...words));
    written.length = 0;
    sandbox.reset();
    signIn();
  });
  afterEach(() => vi.restoreAllMocks());

  function signIn(age = 0): void {
    shown = openApp(sandbox, emma, age);
  }

  const readCard = () => firstValueFrom(TestBed.inject(CandidatesCoreApi).candidatesGetCandidateCard({ id: emma }));
  const readCandidate = () => TestBed.inject(CandidateService).getCandidate();

  it('renew an expired session once for all who ask', async () => {
    signIn(2 * 3_600_000);
    const cards = await Promise.all([...Array(10)].map(readCard));
    expect(cards.map(({ id }) => id)).toEqual(Array(10).fill(emma));
    expect(await readCandidate()).toMatchObject({ status: 'OK', candidate: { id: emma } });
    expect(sandbox.requests.filter((request) => request === 'oauth/token')).toHaveLength(1);
    expect(shown).toEqual([]);
  });

  it.each([
    ['REST', 'candidatesGetCandidateCard', readCard],
    ['legacy', 'candidate/get', readCandidate],
  ])('end a session that the %s road refuses', async (_, request, ask) => {
    const secrets = Object.entries(localStorage).filter(([key]) => key.startsWith('BX-'));
    sandbox.disturb(request, { status: 401 });
    await ask();
    expect(shown, 'after a token that a new one replaces').toEqual([]);
    sandbox.disturb(request, { status: 401, always: true });
    await ask().catch(() => undefined);
    expect(shown).toEqual(['login']);
    expect(Object.keys(localStorage).filter((key) => key.startsWith('BX-'))).toEqual([]);
    await vi.waitFor(() => expect(sandbox.requests).toContain('oauth/revoke'));
    for (const [, secret] of secrets) expect(JSON.stringify(written)).not.toContain(secret);
  });

  it.each([
    [403, { errors: [{ message: 'Not for you.' }] }],
    [404, { statusCode: 404 }],
    [418, { errors: [{ message: 'Not for you.' }] }],
    [500, { reason: 'broken' }],
  ])('leave it to the caller what status %i means', async (status, error) => {
    sandbox.disturb('candidatesGetCandidateCard', { status, message: 'Not for you.' });
    await expect(readCard()).rejects.toMatchObject(error);
    expect(shown).toEqual([]);
  });

  it('keep the session of somebody who is offline', async () => {
    signIn(2 * 3_600_000);
    TestBed.inject(BxAuthService).setConfig({
      ...TestBed.inject(BxAuthService).getConfig(),
      domain: 'http://localhost:1',
    });
    localStorage.setItem(StorageKey.serverUrl, 'http://localhost:1');
    for (const read of [readCard, readCandidate]) await expect(read()).rejects.toMatchObject({ reason: 'unreachable' });
    expect(shown).toEqual([]);
    expect(localStorage.getItem('BX-refreshToken')).toBeTruthy();
  });
});
