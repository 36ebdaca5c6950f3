import { TestBed } from '@angular/core/testing';
import { BxAuthService } from './bx-auth-service';
import { IDENTITY_PROVIDERS } from './identity-providers';
import { testedConfig as config } from './oauth-config.testing';
import { OAuthScope } from './oauth-scope';
import { getCodeChallenge } from './pkce';

const now = Date.parse('2026-03-09T12:00:00Z');

/** A token of an hour that has run for the given minutes. */
function token(minutes: number, claims: object = {}): string {
  const iat = now / 1000 - minutes * 60;
  return `e30.${btoa(JSON.stringify({ sub: 'ann', iat, exp: iat + 3600, ...claims }))}.signature`;
}

describe('BxAuthService', () => {
  let service: BxAuthService;
  /** What the provider is asked, and what it answers next. */
  let asked: { url: string; body: string }[];
  let answer: object | undefined;

  beforeEach(() => {
    localStorage.clear();
    sessionStorage.clear();
    vi.useFakeTimers({ now, toFake: ['Date'] });
    asked = [];
    answer = undefined;
    vi.spyOn(console, 'warn').mockReturnValue();
    vi.stubGlobal('fetch', async (url: string, { body }: RequestInit) => {
      asked.push({ url, body: String(body) });
      return answer ? Response.json(answer) : Response.json({ error: 'invalid_grant' }, { status: 400 });
    });
    TestBed.configureTestingModule({
      providers: [{ provide: IDENTITY_PROVIDERS, useValue: [config.domain, 'https://office.example'] }],
    });
    service = TestBed.inject(BxAuthService);
    service.setConfig(config);
  });
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });

  it('asks the provider for a login with the challenge of a fresh verifier', async () => {
    const url = await service.getLoginUrl();
    const verifier = localStorage.getItem('BX-verfier')!;
    expect(verifier).toMatch(/^[\w-]{67}$/);
    expect(url).toContain(`&code_challenge=${await getCodeChallenge(verifier)}&`);
    // The example of RFC 7636.
    expect(await getCodeChallenge('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
      'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
    );
  });

  it.each([
    ['fresh', 30, 0],
    ['past half its life', 31, 1],
  ])('sends a token that is %s', async (_, minutes, refreshes) => {
    answer = { access_token: token(0), refresh_token: 'next' };
    localStorage.setItem('BX-accessToken', token(minutes));
    localStorage.setItem('BX-refreshToken', 'first');
    expect(await service.getAccessToken()).toBe(token(minutes));
    expect(asked).toHaveLength(refreshes);
  });

  it.each([-2, 2])('judges tokens by the clock of the provider, with its own %i hours off', async (hours) => {
    answer = { access_token: token(0), refresh_token: 'next' };
    localStorage.setItem('BX-refreshToken', 'first');
    vi.setSystemTime(now + hours * 3_600_000);
    await service.refreshTokens();
    vi.setSystemTime(now + (hours + 0.4) * 3_600_000);
    await service.getAccessToken();
    expect(asked).toHaveLength(1);
    vi.setSystemTime(now + (hours + 1.1) * 3_600_000);
    expect(service.isTokenExpired()).toBe(true);
  });

  it('takes a code only while a login that it has begun is open', async () => {
    localStorage.setItem('BX-accessToken', token(0));
    answer = { access_token: token(0, { sub: 'bob' }) };
    expect(await service.setCode('junk')).toBe(false);
    expect(asked).toEqual([]);
    await service.getLoginUrl();
    answer = undefined;
    expect(await service.setCode('refused')).toBe(false);
    expect(await service.getAccessToken()).toBe(token(0));
  });

  it('renews an expired token once for all who ask', async () => {
    answer = { access_token: token(0), refresh_token: 'next' };
    localStorage.setItem('BX-accessToken', token(61));
    localStorage.setItem('BX-refreshToken', 'first');
    expect(service.getAccessTokenSync()).toBe(token(61));
    expect(await Promise.all([service.getAccessToken(), service.getAccessToken()])).toEqual([token(0), token(0)]);
    expect(asked).toEqual([
      {
        url: 'https://login.example/oauth/token',
        body: 'client_id=client&grant_type=refresh_token&refresh_token=first',
      },
    ]);
    expect(localStorage.getItem('BX-refreshToken')).toBe('next');
  });

  it('lets nobody in again whose log-off overtakes a renewal', async () => {
    answer = { access_token: token(0), refresh_token: 'next' };
    localStorage.setItem('BX-refreshToken', 'first');
    const renewal = service.getAccessToken();
    await service.clearAll(true);
    await expect(renewal).rejects.toThrow('ended');
    expect(service.isAuthenticated()).toBe(false);
    expect(asked).toContainEqual({
      url: 'https://login.example/oauth/revoke',
      body: '{"client_id":"client","token":"first"}',
    });
    expect(localStorage).toHaveLength(0);
  });

  it('elevates the same person only, and forgets an expired elevation', async () => {
    localStorage.setItem('BX-accessToken', token(0));
    const scopes = [OAuthScope.CandidateElevated];
    const url = await service.getElevatedScopeLoginUrl(scopes, 'deleteAccount');
    expect([service.isElevatedState('deleteAccount'), service.isElevatedState('other')]).toEqual([true, false]);

    answer = { access_token: token(0, { sub: 'bob', scope: 'candidate:elevated' }) };
    expect(await service.setElevatedCode('code')).toBe(false);
    expect(service.hasElevatedScopes(scopes)).toBe(false);
    const verifier = new URLSearchParams(asked[0].body).get('code_verifier')!;
    expect(url).toContain(`&code_challenge=${await getCodeChallenge(verifier)}&`);

    const elevated = token(0, { scope: 'candidate:general candidate:elevated' });
    answer = { access_token: elevated };
    expect(await service.setElevatedCode('code')).toBe(true);
    expect(service.hasElevatedScopes(scopes)).toBe(true);
    expect(await service.getAccessToken()).toBe(elevated);

    vi.setSystemTime(now + 3_601_000);
    const later = token(-60);
    localStorage.setItem('BX-accessToken', later);
    expect(service.getAccessTokenSync()).toBe(later);
    expect(service.hasElevatedScopes(scopes)).toBe(false);
  });

  it('a second login that is cancelled while its code is on the way allows nothing', async () => {
    localStorage.setItem('BX-accessToken', token(0));
    const scopes = [OAuthScope.CandidateElevated];
    await service.getElevatedScopeLoginUrl(scopes, 'deleteAccount');
    answer = { access_token: token(0, { scope: 'candidate:elevated' }) };
    const login = service.setElevatedCode('code');
    service.clearElevatedAccessToken();
    expect(await login).toBe(false);
    expect(service.hasElevatedScopes(scopes)).toBe(false);
  });

  it('an elevation that another tab has left behind never serves the next person', async () => {
    const elevated = token(0, { scope: 'candidate:elevated' });
    for (const next of ['', token(0, { sub: 'bob' })]) {
      sessionStorage.setItem('BX-elevatedToken', elevated);
      localStorage.setItem('BX-accessToken', next);
      expect(service.getStoredToken()).toBe(next);
    }
  });

  it.each([
    ['https://office.example/tenant', true],
    ['https://office.example.evil.example', false],
    ['https://office.example@evil.example', false],
    ['http://office.example', false],
  ])('takes over a session of %s: %s', (domain, taken) => {
    localStorage.setItem('BX-accessToken', 'old');
    expect(service.import({ accessToken: 'new', domain, clientId: 'office', version: 'v2' })).toBe(taken);
    expect(service.getStoredToken()).toBe(taken ? 'new' : 'old');
    expect(localStorage.getItem('BX-accessToken'), 'the session of the browser').toBe('old');
    expect(service.getConfig().domain).toBe(taken ? domain : config.domain);
  });
});
