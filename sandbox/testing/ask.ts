import { endpoints } from '#api/endpoints';
import type { Endpoint } from '#api/runtime/endpoint';
import type { Sandbox } from '../sandbox';
import { startSandbox } from '../server';
import { fullLanguage } from '../world/people';

/** Answers are asked what they hold, whatever the request. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Answer = any;
type Given = Readonly<Record<string, unknown>>;
export type Ask = (person: number, request: string, given?: Given) => Promise<Answer>;

/** A sandbox for all tests of a file. Each finds it as it is at this moment. */
export async function openSandbox(moment: string): Promise<{ readonly sandbox: Sandbox; readonly ask: Ask }> {
  const sandbox = await startSandbox({ port: 0 });
  afterAll(() => sandbox.close());
  beforeEach(() => sandbox.reset(moment));
  return { sandbox, ask: askerOf(sandbox) };
}

/**
 * Sends any request as somebody who has just signed in, by the name that the sandbox has for it. For tests that ask
 * both sides many things: through the app's services they'd take seconds. A refusal fails the test, unless it expects one.
 */
const askerOf =
  (sandbox: Sandbox): Ask =>
  async (id, request, given = {}) => {
    const person = sandbox.world.person(id);
    const scope = `${person.role}:general ${person.role}:elevated`;
    const headers = { authorization: `Bearer ${sandbox.tokens.issue(person, scope)}` };
    const line = (endpoints as Readonly<Record<string, Endpoint>>)[request];
    const [address, options] = line
      ? [`/v1/${person.country.toLowerCase()}${addressOf(line, given)}`, { method: line.verb, ...bodyOf(line, given) }]
      : [`/${fullLanguage(person)}/${request}`, { method: 'POST', ...json(given) }];
    const answer = await fetch(sandbox.address + address, {
      ...options,
      headers: { ...headers, ...options.headers },
    });
    const text = await answer.text();
    const content = text.startsWith('%PDF') ? text : JSON.parse(text);
    if (!answer.ok) throw new Error(content.errors[0].message);
    if (content.status === 'NOK') throw Object.assign(new Error(content.message), { content });
    return content;
  };

function addressOf({ path, shape: { query = {} } }: Endpoint, given: Given): string {
  const address = path.replace(/\{(\w+)\}/g, (_, name: string) => encodeURIComponent(String(given[name])));
  const asked = Object.keys(query).flatMap((name) =>
    [given[name] ?? []].flat().map((value) => [name, String(value)] as [string, string]),
  );
  return asked.length ? `${address}?${new URLSearchParams(asked)}` : address;
}

interface Sent {
  readonly headers?: Record<string, string>;
  readonly body?: string | FormData;
}

const json = (content: unknown): Sent => ({
  headers: { 'content-type': 'application/json' },
  body: JSON.stringify(content),
});

function bodyOf({ shape: { body, form } }: Endpoint, given: Given): Sent {
  if (body) {
    const [name] = Object.keys(body);
    return given[name] === undefined ? {} : json(given[name]);
  }
  if (!form) return {};
  const parts = new FormData();
  for (const [name, { as }] of Object.entries(form)) {
    const value = given[name];
    if (value !== undefined)
      parts.append(
        name,
        as === 'json' ? new Blob([JSON.stringify(value)], { type: 'application/json' }) : (value as Blob),
      );
  }
  return { body: parts };
}
