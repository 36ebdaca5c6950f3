export interface TokenClaims {
  /** Seconds since 1970. */
  readonly exp?: number;
  readonly iat?: number;
  /** The user. */
  readonly sub?: string;
  /** Scopes with blanks between them. */
  readonly scope?: string;
}

/** Reads what a token says. Fails for a malformed one, and for one that has expired at the given time. */
export function decodeJwt(token: string, now = Date.now()): TokenClaims {
  const [, payload = ''] = token.split('.');
  const text = atob(payload.replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = Uint8Array.from(text, (character) => character.charCodeAt(0));
  const claims = JSON.parse(new TextDecoder().decode(bytes)) as TokenClaims;
  if (claims.exp !== undefined && claims.exp * 1000 < now) throw new Error('Token expired');
  return claims;
}

/** What a token says, expired or not. */
export function readClaims(token: string): TokenClaims | undefined {
  try {
    return decodeJwt(token, 0);
  } catch {
    return undefined;
  }
}

export function isUsableJwt(token: string, now?: number): boolean {
  try {
    decodeJwt(token, now);
    return true;
  } catch {
    return false;
  }
}

/** Time to fetch a new token. A token that can't be read any more is always due. */
export function isPastHalfLife(token: string, now = Date.now()): boolean {
  try {
    const { iat, exp } = decodeJwt(token, now);
    return iat !== undefined && exp !== undefined && now > (iat + (exp - iat) / 2) * 1000;
  } catch {
    return true;
  }
}
