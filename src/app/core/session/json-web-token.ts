export interface TokenClaims {
  /** Seconds since 1970. */
  readonly exp?: number;
  readonly iat?: number;
  /** The user. */
  readonly sub?: string;
  /** Scopes with blanks between them. */
  readonly scope?: string;
}

/** Reads what a token says. Fails for a malformed and for an expired one. */
export function decodeJwt(token: string): TokenClaims {
  const [, payload = ''] = token.split('.');
  const text = atob(payload.replaceAll('-', '+').replaceAll('_', '/'));
  const bytes = Uint8Array.from(text, (character) => character.charCodeAt(0));
  const claims = JSON.parse(new TextDecoder().decode(bytes)) as TokenClaims;
  if (claims.exp !== undefined && claims.exp * 1000 < Date.now()) throw new Error('Token expired');
  return claims;
}

export function isUsableJwt(token: string): boolean {
  try {
    decodeJwt(token);
    return true;
  } catch {
    return false;
  }
}

/** Time to fetch a new token. A token that can't be read any more is always due. */
export function isPastHalfLife(token: string): boolean {
  try {
    const { iat, exp } = decodeJwt(token);
    return iat !== undefined && exp !== undefined && Date.now() > (iat + (exp - iat) / 2) * 1000;
  } catch {
    return true;
  }
}
