import type { FastifyInstance } from 'fastify';
import { sendPage } from '../pages/page';
import type { Disturbance, Sandbox } from '../sandbox';
import { leversPage } from './levers-page';

interface TimeSetting {
  /** Time stands still here. */
  readonly stopAt?: string;
  readonly hours?: number;
  readonly days?: number;
}

/** The levers of the sandbox for people, on a page, and for other programs: POST a JSON record to /sandbox/… */
export function levers(server: FastifyInstance, sandbox: Sandbox): void {
  const pull = <Setting>(name: string, effect: (setting: Setting) => void) =>
    server.post(`/sandbox/${name}`, async ({ body }) => {
      effect(body as Setting);
      return {};
    });

  server.get('/sandbox', (_, reply) => sendPage(reply, { title: 'Sandbox', content: leversPage(sandbox) }));
  server.get('/sandbox/people', async () => sandbox.world.members.map(({ profile: _, ...person }) => person));

  pull<{ moment?: string }>('reset', ({ moment }) => sandbox.reset(moment));
  pull<TimeSetting>('clock', ({ stopAt, ...ahead }) => {
    if (stopAt) sandbox.clock.stopAt(stopAt);
    sandbox.clock.moveOn(ahead);
  });
  pull<{ milliseconds: number }>('delay', ({ milliseconds }) => (sandbox.delay = milliseconds));
  pull<Disturbance & { request: string }>('disturb', ({ request, ...what }) => sandbox.disturb(request, what));
  pull<{ name: string; on: boolean }>('feature', ({ name, on }) => sandbox.setFeature(name, on));
  pull<{ app: string }>('version', ({ app }) => (sandbox.appVersion = app));
}
