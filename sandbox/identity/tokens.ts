import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { Clock } from '../clock';
import { Refusal } from '../refusal';
import type { Login } from '../world/people';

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

  issue({ id, role }: Pick<Login, 'id' | 'role'>, scope = `${role}:general`, aud = ''): string {
    const iat = Math.floor(this.clock.now().getTime() / 1000);
    const claims: Claims = { sub: String(id), aud, scope, iat, exp: iat + this.lifetime };
    const content = `${header}.${encode(claims)}`;
    return `${content}.${this.sign(content)}`;
  }

  read(token: string): Claims {
    const [head, body, signature] = token.split('.');
    this.check(`${head}.${body}`, signature);
    const claims: Claims = JSON.parse(Buffer.from(body, 'base64url').toString());
    if (claims.exp * 1000 < this.clock.now().getTime()) throw new Refusal('This token has expired.', 401);
    return claims;
  }

  /** The older kind of token, which starts with the user's id and never expires. */
  issueTicket({ id, role }: Login): string {
    const content = `${id}|${role}`;
    return `${content}|${this.sign(content)}`;
  }

  readTicket(ticket: string): Pick<Claims, 'sub' | 'scope'> {
    const [sub, role, signature] = ticket.split('|');
    this.check(`${sub}|${role}`, signature);
    return { sub, scope: `${role}:general` };
  }

  private check(content: string, signature = ''): void {
    const [given, expected] = [signature, this.sign(content)].map((text) => Buffer.from(text));
    if (given.length !== expected.length || !timingSafeEqual(given, expected))
      throw new Refusal('This token was not made here.', 401);
  }

  private sign(content: string): string {
    return createHmac('sha256', this.key).update(content).digest('base64url');
  }
}

function encode(part: object): string {
  return Buffer.from(JSON.stringify(part)).toString('base64url');
}
