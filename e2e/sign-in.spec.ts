import { brands, identityProviders } from '../src/app/core/settings/build-settings';
import { challengeOf } from '../sandbox/identity/grants';
import { expect, signIn, test } from './journey';

const { domain, audience } = identityProviders.local;

for (const { role, name, request } of [
  { role: 'candidate', name: 'Emma Peeters', request: 'candidate/get' },
  { role: 'customer', name: 'Sofie Claes', request: 'customer/getv2' },
] as const)
  test(`a ${role} signs in at the identity provider`, async ({ page, sandbox }) => {
    const verifier = 'a-secret-of-the-app-that-is-long-enough-to-be-safe';
    const asked = {
      redirect_uri: `${domain}/login?brand=brellix`,
      client_id: brands.brellix.clientIds.test[role],
      audience,
    };
    const query = new URLSearchParams({
      ...asked,
      scope: `${role}:general offline_access`,
      code_challenge: challengeOf(verifier),
      code_challenge_method: 'S256',
    });
    await page.goto(`/oauth/authorize?${query}`);
    const wayBack = page.waitForRequest(/[?&]code=/);
    await signIn(page, name);

    const code = new URL((await wayBack).url()).searchParams.get('code')!;
    const form = { ...asked, grant_type: 'authorization_code', code, code_verifier: verifier };
    const answer = await page.request.post(`${sandbox.address}/oauth/token`, { form });
    const headers = { authorization: `Bearer ${(await answer.json()).access_token}` };
    const user = await page.request.post(`${sandbox.address}/nl_BE/${request}`, { headers, data: {} });
    expect(await user.json()).toMatchObject({ status: 'OK', [role]: { firstname: name.split(' ')[0] } });
  });
