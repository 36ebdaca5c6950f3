import type { RumEvent } from '@datadog/browser-rum';
import { hideQueries } from './monitoring-service';

it('monitoring hears of no address more than its path, and no words of a screen', () => {
  const url = 'https://app.example/login?code=secret#at=secret';
  const events = [
    { type: 'resource', view: { url, referrer: url }, resource: { url } },
    { type: 'error', view: { url }, error: { resource: { url } } },
    { type: 'action', view: { url }, action: { type: 'click', target: { name: 'Emma can’t come: secret' } } },
  ];
  for (const event of events) hideQueries(event as unknown as RumEvent);
  expect(JSON.stringify(events)).not.toContain('secret');
  expect(JSON.stringify(events)).toContain('https://app.example/login');
});
