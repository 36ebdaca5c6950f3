import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { sendPage } from '../pages/page';
import { Refusal } from '../refusal';
import type { Sandbox } from '../sandbox';
import type { Login } from '../world/people';
import { findClient, isRegistered, type Client } from './clients';
import { loginPage } from './login-page';
import { grantTokens } from './session';

type Values = Readonly<Record<string, string | undefined>>;

/** The identity provider: pages that sign people in, and the exchange of codes and tokens behind them. */
export function identityProvider(server: FastifyInstance, sandbox: Sandbox): void {
  // The second address is for sensitive actions: it gives more rights for a short while.
  for (const path of ['/oauth/authorize', '/authorize']) {
    server.get(path, async (request, reply) => {
      await sandbox.receive(path.slice(1));
      return askToSignIn(request, reply);
    });
    server.post(path, async (request, reply) => signIn(request, reply));
  }

  server.post('/oauth/token', async ({ body }, reply) => {
    await sandbox.receive('oauth/token');
    const values = body as Values;
    const isRefresh = values['grant_type'] === 'refresh_token';
    const grant = isRefresh ? sandbox.grants.takeRefreshToken(values) : sandbox.grants.takeCode(values);
    if (!grant) return reply.code(400).send({ error: 'invalid_grant' });
    return grantTokens(grant, sandbox);
  });

  server.post('/oauth/revoke', async ({ body }) => {
    await sandbox.receive('oauth/revoke');
    const { token, client_id } = body as Values;
    sandbox.grants.revoke({ refresh_token: token, client_id });
    return {};
  });

  server.get('/oauth/logout', async ({ query }, reply) => {
    await sandbox.receive('oauth/logout');
    const address = (query as Values)['post_logout_redirect_uri'] ?? '';
    if (!isRegistered(address)) throw new Refusal('This address may not receive people.', 400);
    return reply.redirect(address);
  });

  function askToSignIn(request: FastifyRequest, reply: FastifyReply, problem?: string) {
    const { client, isNew, hint } = readRequest(request);
    const people = sandbox.world.members.filter(({ role, brand }) => role === client.role && brand === client.brand);
    const email = (request.body as Values | undefined)?.['email'] ?? hint;
    return sendPage(reply, {
      title: `Sign in to ${client.brand}`,
      brand: client.brand,
      content: loginPage({ client, people, email, isNew, problem }),
    });
  }

  function signIn(request: FastifyRequest, reply: FastifyReply) {
    const { client, isNew, redirectUri, state, ...asked } = readRequest(request);
    const { email = '', password = '' } = request.body as Values;
    const known = sandbox.world.logins.find(
      (login) =>
        login.email === email.trim().toLowerCase() && login.role === client.role && login.brand === client.brand,
    );
    if (isNew && known) return askToSignIn(request, reply, 'There is an account with this e-mail already.');
    const login = isNew ? signUp(client, email, password) : known;
    if (login?.password !== password)
      return askToSignIn(request, reply, 'This e-mail and password don’t belong together.');

    const address = new URL(redirectUri);
    address.searchParams.set('code', sandbox.grants.addCode({ client, login, redirectUri, ...asked }));
    if (state) address.searchParams.set('state', state);
    return reply.redirect(address.href);
  }

  function signUp({ role, brand }: Client, email: string, password: string): Login {
    const login = { id: sandbox.world.newId(), role, brand, email: email.trim().toLowerCase(), password };
    sandbox.world.newcomers.push(login);
    return login;
  }
}

/** What the app asks for in the address. A wrong one gets an error page, never a redirect. */
function readRequest({ query }: FastifyRequest) {
  const values = query as Values;
  const client = findClient(values['client_id']);
  if (!client) throw new Refusal('This app is not known here.', 400);
  const redirectUri = values['redirect_uri'] ?? '';
  if (!isRegistered(redirectUri, client)) throw new Refusal('This address may not receive people.', 400);
  const challenge = values['code_challenge'];
  if (!(challenge && values['code_challenge_method'] === 'S256'))
    throw new Refusal('The code challenge is missing.', 400);
  const scope = values['scope'] ?? '';
  if (!scope.split(' ').every((one) => one === 'offline_access' || one.startsWith(`${client.role}:`)))
    throw new Refusal(`A ${client.role} can’t have all of ${scope}.`, 400);
  return {
    client,
    redirectUri,
    challenge,
    scope,
    audience: values['audience'] ?? '',
    state: values['state'],
    hint: values['login_hint'] ?? '',
    isNew: values['screen_hint'] === 'signup',
  };
}
