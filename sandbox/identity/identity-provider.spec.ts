import { TestBed } from '@angular/core/testing';
import { BxAuthService } from '#core/session/bx-auth-service';
import { decodeJwt } from '#core/session/json-web-token';
import { OAuthScope } from '#core/session/oauth-scope';
import { brands, identityProviders } from '#core/settings/build-settings';
import type { Sandbox } from '../sandbox';
import { startSandbox } from '../server';
import { storedSession } from './session';

const redirectUri = `${identityProviders.local.domain}/login?brand=brellix`;

describe('the identity provider, through the app’s own client', () => {
  let sandbox: Sandbox;
  let client: BxAuthService;
  beforeAll(async () => (sandbox = await startSandbox({ port: 0 })));
  beforeEach(() => {
    sandbox.reset();
    localStorage.clear();
    sessionStorage.clear();
    client = TestBed.inject(BxAuthService);
    client.setConfig({
      clientId: brands.brellix.clientIds.test.candidate,
      audience: identityProviders.local.audience,
      domain: sandbox.address,
      redirectUri,
      scope: [OAuthScope.Candidate],
      version: 'oauth',
      useRefreshTokens: true,
    });
  });
  afterAll(() => sandbox.close());

  const submit = (url: string, { email, password } = sandbox.world.candidates[0]) =>
    fetch(url, { method: 'POST', body: new URLSearchParams({ email, password }), redirect: 'manual' });

  async function codeFrom(url: string): Promise<string> {
    const { headers } = await submit(url);
    return new URL(headers.get('location')!).searchParams.get('code')!;
  }

  it('gives tokens for a code once, and only to the client that asked for it', async () => {
    const code = await codeFrom(await client.getLoginUrl());
    await client.getLoginUrl();
    expect(await client.setCode(code), 'with the secret of another login').toBe(false);

    const next = await codeFrom(await client.getLoginUrl());
    expect(await client.setCode(next)).toBe(true);
    expect(await client.setCode(next), 'a second time').toBe(false);
  });

  it('renews a session with each refresh token once, until the person logs off', async () => {
    await client.setCode(await codeFrom(await client.getLoginUrl()));
    const first = client.retrieveExport()!.refreshToken!;
    const refreshWith = (token: string) => {
      localStorage.setItem('BX-refreshToken', token);
      return client.refreshTokens();
    };
    await refreshWith(first);
    await expect(refreshWith(first), 'where the answer got lost').resolves.toBeTruthy();
    const second = client.retrieveExport()!.refreshToken!;

    sandbox.clock.moveOn({ minutes: 2 });
    await expect(refreshWith(first)).rejects.toThrow('No data');
    await refreshWith(second);
    await client.clearAll(true);
    for (const token of [second, first]) await expect(refreshWith(token)).rejects.toThrow('No data');
  });

  it('renews the session that journeys start with', async () => {
    Object.assign(localStorage, storedSession(sandbox.world.person(1001), sandbox));
    expect(decodeJwt(await client.refreshTokens())).toMatchObject({ sub: '1001' });
  });

  it('gives elevated rights, and no way to keep them', async () => {
    await client.setCode(await codeFrom(await client.getLoginUrl()));
    const refreshToken = client.retrieveExport()!.refreshToken;
    const elevated = [OAuthScope.CandidateElevated];
    expect(
      await client.setElevatedCode(await codeFrom(await client.getElevatedScopeLoginUrl(elevated, 'deleteAccount'))),
    ).toBe(true);
    expect(client.hasElevatedScopes(elevated)).toBe(true);
    expect(decodeJwt(await client.getAccessToken()).sub).toBe('1001');
    expect(client.retrieveExport()!.refreshToken).toBe(refreshToken);
  });

  it('lets somebody without an account make one', async () => {
    const newcomer = { ...sandbox.world.candidates[0], email: 'noa@example.com', password: 'Brand-new-1' };
    const { headers } = await submit(await client.getSignupUrl('nl', newcomer.email), newcomer);
    expect(headers.get('location')).toContain('code=');
    expect((await submit(await client.getLoginUrl(), newcomer)).status).toBe(302);
    expect((await submit(await client.getSignupUrl(), newcomer)).status, 'a second account').toBe(200);
  });

  it.each([
    ['an address that is not the app’s', redirectUri, 'https://elsewhere.example/login?brand=brellix'],
    ['the address of the other brand', 'brand=brellix', 'brand=ferrowa'],
    ['an unknown app', brands.brellix.clientIds.test.candidate, 'somebody'],
    ['the rights of another role', 'candidate:general', 'customer:general'],
    ['a login without a challenge', 'code_challenge=', 'left_out='],
  ])('refuses %s', async (_, right, wrong) => {
    const answer = await submit((await client.getLoginUrl()).replace(right, wrong));
    expect(answer.status).toBe(400);
    expect(answer.headers.has('location')).toBe(false);
  });
});
