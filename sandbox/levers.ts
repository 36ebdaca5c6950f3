import type { FastifyInstance } from 'fastify';
import type { Duration } from 'date-fns';
import type { Disturbance, Sandbox } from './sandbox';

/** The levers of the sandbox for people and for programs outside of it: POST a JSON record to /sandbox/… */
export function levers(server: FastifyInstance, sandbox: Sandbox): void {
  const pull = <Setting>(name: string, effect: (setting: Setting) => void) =>
    server.post(`/sandbox/${name}`, async ({ body }) => {
      effect(body as Setting);
      return state(sandbox);
    });

  server.get('/sandbox/state', async () => state(sandbox));
  pull<{ moment?: string } | undefined>('reset', (setting) => sandbox.reset(setting?.moment));
  pull<{ stopAt?: string; moveOn?: Duration }>('clock', ({ stopAt, moveOn }) => {
    if (stopAt) sandbox.clock.stopAt(stopAt);
    if (moveOn) sandbox.clock.moveOn(moveOn);
  });
  pull<{ milliseconds: number }>('delay', ({ milliseconds }) => (sandbox.delay = milliseconds));
  pull<Disturbance & { request: string }>('disturb', ({ request, ...what }) => sandbox.disturb(request, what));
  pull<Record<string, boolean>>('features', (flags) => {
    for (const [name, on] of Object.entries(flags)) sandbox.setFeature(name, on);
  });
  pull<{ appVersion: string }>('version', ({ appVersion }) => (sandbox.appVersion = appVersion));
}

function state({ clock, delay, appVersion, featureVersion, features, requests, unknownRequests }: Sandbox) {
  return { now: clock.now(), delay, appVersion, featureVersion, features, requests, unknownRequests };
}
