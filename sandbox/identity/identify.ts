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
  const actsFor = headers['bx-actas'];
  const isBackOffice = scope.includes('backoffice:general');
  if (actsFor && !isBackOffice) throw new Refusal('Only the back office may act for others.', 403);
  const login = world.logins.find(({ id }) => String(id) === (actsFor ?? sub));
  if (!login) throw new Refusal('There is no such account any more.', 401);
  // Neither the back office nor the holder of an older token can be asked to sign in once more.
  const elevated = isBackOffice || scheme === 'BX' ? [`${login.role}:elevated`] : [];
  return { login, scopes: [...scope.split(' '), ...elevated] };
}
