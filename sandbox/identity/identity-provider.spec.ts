import { identityProviders, oauthClientIds } from '../../src/app/core/settings/build-settings';
import type { Sandbox } from '../sandbox';
import { startSandbox } from '../server';
import { challengeOf } from './grants';

const client_id = oauthClientIds.local.brellix.candidate;
const redirect_uri = `${identityProviders.local.domain}/login?brand=brellix`;
const verifier = 'only-the-app-knows-this';

describe('the identity provider', () => {
  let sandbox: Sandbox;
  beforeAll(async () => (sandbox = await startSandbox({ port: 8871 })));
  beforeEach(() => sandbox.reset());
  afterAll(() => sandbox.close());

  const post = (path: string, values: Record<string, string>) =>
    fetch(sandbox.address + path, { method: 'POST', body: new URLSearchParams(values), redirect: 'manual' });
  const token = async (values: Record<string, string>) => {
    const answer = await post('/oauth/token', { client_id, ...values });
    return { code: answer.status, ...(await answer.json()) };
  };

  async function signIn(path = '/oauth/authorize', changes: Record<string, string> = {}): Promise<Response> {
    const asked = new URLSearchParams({
      client_id,
      redirect_uri,
      scope: 'candidate:general offline_access',
      ...(path === '/oauth/authorize' && { code_challenge: challengeOf(verifier), code_challenge_method: 'S256' }),
      ...changes,
    });
    const { email, password } = sandbox.world.candidates[0];
    return post(`${path}?${asked}`, { email, password });
  }
  const codeOf = (answer: Response) => new URL(answer.headers.get('location')!).searchParams.get('code')!;
  const exchange = (code: string, code_verifier = verifier) =>
    token({ grant_type: 'authorization_code', code, redirect_uri, code_verifier });

  it('gives tokens for a code once, and only to the app that asked for it', async () => {
    expect(await exchange(codeOf(await signIn()), 'a guess')).toMatchObject({ code: 400, error: 'invalid_grant' });
    const code = codeOf(await signIn());
    expect(await exchange(code)).toMatchObject({ code: 200, access_token: expect.any(String) });
    expect(await exchange(code)).toMatchObject({ code: 400 });
  });

  it('renews a session with each refresh token once, until it is revoked', async () => {
    const first = await exchange(codeOf(await signIn()));
    const refresh = (refresh_token: string) => token({ grant_type: 'refresh_token', refresh_token });
    const second = await refresh(first.refresh_token);
    expect(second).toMatchObject({ code: 200, access_token: expect.any(String) });
    expect(await refresh(first.refresh_token)).toMatchObject({ code: 400 });

    await fetch(`${sandbox.address}/oauth/revoke`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ client_id, token: second.refresh_token }),
    });
    expect(await refresh(second.refresh_token)).toMatchObject({ code: 400 });
  });

  it('gives elevated rights without a challenge, and no way to keep them', async () => {
    const scope = 'candidate:general candidate:elevated';
    const answer = await signIn('/authorize', { scope, state: 'deleteAccount' });
    expect(answer.headers.get('location')).toContain('state=deleteAccount');
    const tokens = await exchange(codeOf(answer));
    expect(sandbox.tokens.read(tokens.access_token)).toMatchObject({ sub: '1001', scope });
    expect(tokens).not.toHaveProperty('refresh_token');
  });

  it.each([
    ['an address that is not the app’s', { redirect_uri: 'https://elsewhere.example/login?brand=brellix' }],
    ['the address of the other brand', { redirect_uri: redirect_uri.replace('brellix', 'ferrowa') }],
    ['an unknown app', { client_id: 'somebody' }],
    ['the rights of another role', { scope: 'customer:general' }],
    ['a login without a challenge', { code_challenge: '' }],
  ])('refuses %s', async (_, changes) => {
    const answer = await signIn('/oauth/authorize', changes);
    expect(answer.status).toBe(400);
    expect(answer.headers.has('location')).toBe(false);
  });
});
