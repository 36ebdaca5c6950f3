import { createHash, randomBytes } from 'node:crypto';
import type { Clock } from '../clock';
import type { Login } from '../world/people';
import type { Client } from './clients';

/** What somebody allowed an app by signing in. */
export interface Grant {
  readonly client: Client;
  readonly login: Login;
  readonly scope: string;
  readonly audience: string;
}

interface Code extends Grant {
  readonly redirectUri: string;
  /** Hash of a secret that only the app which asked for the code knows. */
  readonly challenge: string;
}

interface Exchange {
  readonly client_id?: string;
  readonly code?: string;
  readonly redirect_uri?: string;
  readonly code_verifier?: string;
  readonly refresh_token?: string;
}

interface RefreshToken {
  readonly grant: Grant;
  exchangedAt?: number;
}

/** Milliseconds that a refresh token still counts after its exchange: a reload can lose the answer with the next one. */
const leeway = 60_000;

/** Codes and refresh tokens that wait to be exchanged. Each is good for one exchange. */
export class Grants {
  private readonly codes = new Map<string, Code>();
  private readonly refreshTokens = new Map<string, RefreshToken>();
  private readonly bankTokens = new Map<string, Login>();

  constructor(private readonly clock: Clock) {}

  addCode(code: Code): string {
    return add(this.codes, code);
  }

  addRefreshToken(grant: Grant): string {
    return add(this.refreshTokens, { grant });
  }

  /** For somebody whom the partner bank has signed in. */
  addBankToken(login: Login): string {
    return add(this.bankTokens, login);
  }

  takeBankToken(token: string): Login | undefined {
    return take(this.bankTokens, token);
  }

  takeCode({ code, client_id, redirect_uri, code_verifier = '' }: Exchange): Grant | undefined {
    const found = take(this.codes, code);
    const isProven = found?.challenge === challengeOf(code_verifier);
    return found?.client.id === client_id && found?.redirectUri === redirect_uri && isProven ? found : undefined;
  }

  takeRefreshToken({ refresh_token = '', client_id }: Exchange): Grant | undefined {
    const token = this.refreshTokens.get(refresh_token);
    if (!token || token.grant.client.id !== client_id) return undefined;
    const now = this.clock.now().getTime();
    token.exchangedAt ??= now;
    return now - token.exchangedAt <= leeway ? token.grant : undefined;
  }

  /** Ends the session: the tokens before it and after it go, too. */
  revoke({ refresh_token = '', client_id }: Exchange): void {
    const grant = this.refreshTokens.get(refresh_token)?.grant;
    if (grant?.client.id !== client_id) return;
    for (const [key, token] of this.refreshTokens) if (token.grant === grant) this.refreshTokens.delete(key);
  }
}

export function challengeOf(verifier: string): string {
  return createHash('sha256').update(verifier).digest('base64url');
}

function add<T>(store: Map<string, T>, value: T): string {
  const key = randomBytes(24).toString('base64url');
  store.set(key, value);
  return key;
}

function take<T>(store: Map<string, T>, key = ''): T | undefined {
  const value = store.get(key);
  store.delete(key);
  return value;
}
