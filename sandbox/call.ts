import type { FastifyRequest } from 'fastify';
import { Refusal } from './refusal';
import type { Sandbox } from './sandbox';
import type { Candidate, Customer, Person } from './world/people';
import type { Country, Language, Words } from './world/places';
import type { World } from './world/world';

/** A request as a handler sees it: who asks, in which language, and the world to answer from. */
export class Call {
  constructor(
    readonly sandbox: Sandbox,
    private readonly request: FastifyRequest,
    readonly country: Country,
    private readonly spoken?: Language,
  ) {}

  get world(): World {
    return this.sandbox.world;
  }

  get now(): Date {
    return this.sandbox.clock.now();
  }

  get language(): Language {
    return this.spoken ?? this.asker?.language ?? 'en';
  }

  /** The one who asks. Reading this refuses strangers, so a handler that doesn't read it is open to all. */
  get person(): Person {
    if (!this.asker) throw new Refusal('Sign in first.', 401);
    return this.asker;
  }

  get candidate(): Candidate {
    if (this.person.role !== 'candidate') throw new Refusal('This is for candidates only.', 403);
    return this.person;
  }

  get customer(): Customer {
    if (this.person.role !== 'customer') throw new Refusal('This is for customers only.', 403);
    return this.person;
  }

  /** The text in the asker's language. */
  say(words: Words): string {
    return words[this.language];
  }

  /** The full address of a file that the sandbox serves. */
  file(path: string): string {
    return `http://${this.request.headers.host}/files/${path}`;
  }

  hasScope(scope: string): boolean {
    return !!this.claims?.scope.split(' ').includes(scope);
  }

  private get claims() {
    const [scheme, token] = (this.request.headers.authorization ?? '').split(' ');
    return scheme === 'Bearer' ? this.sandbox.tokens.read(token) : undefined;
  }

  private get asker(): Person | undefined {
    const claims = this.claims;
    return claims && this.world.people.find(({ id }) => String(id) === claims.sub);
  }
}
