import { createHash, randomBytes } from 'node:crypto';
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

/** Codes and refresh tokens that wait to be exchanged. Each is good for one exchange. */
export class Grants {
  private readonly codes = new Map<string, Code>();
  private readonly refreshTokens = new Map<string, Grant>();

  private readonly bankTokens = new Map<string, Login>();

  addCode(code: Code): string {
    return add(this.codes, code);
  }

  addRefreshToken(grant: Grant): string {
    return add(this.refreshTokens, grant);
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

  takeRefreshToken({ refresh_token, client_id }: Exchange): Grant | undefined {
    const found = take(this.refreshTokens, refresh_token);
    return found?.client.id === client_id ? found : undefined;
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
