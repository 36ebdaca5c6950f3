import type { IncomingHttpHeaders } from 'node:http';
import { Refusal } from '../refusal';
import type { Sandbox } from '../sandbox';
import type { Login } from '../world/people';

export interface Identity {
  readonly login: Login;
  readonly scopes: readonly string[];
}

/** Who sends these headers. Somebody of the back office may act for another person. */
export function identify(headers: IncomingHttpHeaders, { tokens, world }: Sandbox): Identity | undefined {
  const [scheme, token] = (headers.authorization ?? '').split(' ');
  if (scheme !== 'Bearer' && scheme !== 'BX') return undefined;
  const { sub, scope } = scheme === 'BX' ? tokens.readTicket(token) : tokens.read(token);
  const scopes = scope.split(' ');
  const actsFor = headers['bx-actas'];
  if (actsFor && !scopes.includes('backoffice:general'))
    throw new Refusal('Only the back office may act for others.', 403);
  const login = world.logins.find(({ id }) => String(id) === (actsFor ?? sub));
  if (!login) throw new Refusal('There is no such account any more.', 401);
  return { login, scopes };
}
