import type { FastifyRequest } from 'fastify';
import { identify, type Identity } from './identity/identify';
import { Refusal } from './refusal';
import type { Sandbox } from './sandbox';
import type { Candidate, Customer, Login, Person } from './world/people';
import { wordsFor, type Country, type Language, type Words } from './world/places';
import type { Upload } from './world/uploads';
import type { World } from './world/world';

/** A request as a handler sees it: who asks, in which language, and the world to answer from. */
export class Call {
  private checked?: { readonly identity?: Identity };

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
    return this.spoken ?? this.profile?.language ?? 'en';
  }

  /** The account that asks, with or without a profile. Reading it refuses strangers: a handler that doesn't is open to all. */
  get login(): Login {
    if (!this.identity) throw new Refusal('Sign in first.', 401);
    return this.identity.login;
  }

  /** For requests that strangers may send too. */
  get asker(): Login | undefined {
    return this.identity?.login;
  }

  get person(): Person {
    const { id } = this.login;
    if (!this.profile) throw new Refusal(`Account ${id} has no profile yet.`, 403);
    return this.profile;
  }

  get candidate(): Candidate {
    if (this.person.role !== 'candidate') throw new Refusal('This is for candidates only.', 403);
    return this.person;
  }

  get customer(): Customer {
    if (this.person.role !== 'customer') throw new Refusal('This is for customers only.', 403);
    return this.person;
  }

  get bankToken(): string | undefined {
    return this.request.headers['ravola-token']?.toString();
  }

  /** The text in the asker's language. */
  say(words: Words): string {
    return wordsFor(this, words);
  }

  /** The full address of a file that the sandbox serves. */
  file(path: string): string {
    return `http://${this.request.headers.host}/files/${path}`;
  }

  /** Somebody's own picture, else a drawn one. Those who want none have an empty address. */
  portrait({ id, profile }: Person): string {
    const own = profile['aboutpicturl'];
    return typeof own === 'string' ? own : this.file(`people/${id}.svg`);
  }

  /** The company's own logo, else a drawn one. */
  logo({ profile, company }: Customer): string {
    const own = profile['storypict1url'];
    return typeof own === 'string' && own ? own : this.file(`companies/${company.id}.svg`);
  }

  /** Keeps an uploaded file and gives its address. */
  keep(upload: Upload): string {
    const id = this.world.newId();
    this.world.uploads.set(id, upload);
    return this.file(`uploads/${id}`);
  }

  /** Sensitive actions are for those who have just signed in once more. */
  demandElevation(): void {
    if (!this.identity?.scopes.includes(`${this.login.role}:elevated`))
      throw new Refusal('Sign in once more to do this.', 403);
  }

  /** Checked once: handlers ask for it over and over, and reading a token takes long. */
  private get identity(): Identity | undefined {
    this.checked ??= { identity: identify(this.request.headers, this.sandbox) };
    return this.checked.identity;
  }

  private get profile(): Person | undefined {
    const own = this.identity?.login.id;
    return this.world.people.find(({ id }) => id === own);
  }
}
