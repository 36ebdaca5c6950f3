import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Clock } from '../clock';
import { Refusal } from '../refusal';
import type { Person } from '../world/people';

export interface Claims {
  readonly sub: string;
  readonly aud: string;
  readonly scope: string;
  readonly iat: number;
  readonly exp: number;
}

const header = encode({ alg: 'HS256', typ: 'JWT' });

/** Makes and reads access tokens: JSON Web Tokens, signed with a key that lives as long as the world. */
export class Tokens {
  private readonly key = randomBytes(32);
  /** Seconds that an access token is good for. */
  lifetime = 3600;

  constructor(private readonly clock: Clock) {}

  issue(person: Person, scope = `${person.role}:general`, aud = ''): string {
    const iat = Math.floor(this.clock.now().getTime() / 1000);
    const claims: Claims = { sub: String(person.id), aud, scope, iat, exp: iat + this.lifetime };
    const content = `${header}.${encode(claims)}`;
    return `${content}.${this.sign(content)}`;
  }

  read(token: string): Claims {
    const end = token.lastIndexOf('.');
    const signature = Buffer.from(token.slice(end + 1));
    const expected = Buffer.from(this.sign(token.slice(0, Math.max(end, 0))));
    if (signature.length !== expected.length || !timingSafeEqual(signature, expected))
      throw new Refusal('This token was not made here.', 401);
    const claims: Claims = JSON.parse(Buffer.from(token.split('.')[1], 'base64url').toString());
    if (claims.exp * 1000 < this.clock.now().getTime()) throw new Refusal('This token has expired.', 401);
    return claims;
  }

  private sign(content: string): string {
    return createHmac('sha256', this.key).update(content).digest('base64url');
  }
}

function encode(part: object): string {
  return Buffer.from(JSON.stringify(part)).toString('base64url');
}
