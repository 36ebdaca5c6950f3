/*
 * Checks both rules for cancelling early enough: calendar days for France, hours for other
 * countries. The table uses times without a zone, so its Belgian rows count on a test run by
 * Brussels clocks; the last test sets another zone and gives its moments in UTC.
 */
import { isFarEnoughAhead } from './cancellation-lead-time';

it.each([
  ['FR', 'three calendar days', '2024-05-14T23:59', true],
  ['FR', 'two calendar days', '2024-05-15T00:01', false],
  ['BE', 'exactly 72 hours', '2024-05-14T08:00', true],
  ['BE', '71.5 hours', '2024-05-14T08:30', false],
  ['DE', 'already begun', '2024-05-17T08:30', false],
] as const)('%s: a cancellation %s ahead', (country, _, now, early) => {
  const friday = new Date(2024, 4, 17);
  expect(isFarEnoughAhead(new Date(now), friday, 480, country)).toBe(early);
});

// Work begins on 17 May at 480 minutes, 08:00 in Brussels and 06:00 in UTC. From 06:00Z on 14 May
// that is exactly 72 hours, from 06:30Z only 71.5.
it('counts the hours to the start by the clocks at work', () => {
  vi.stubEnv('TZ', 'America/New_York');
  const isEarlyAt = (now: string) => isFarEnoughAhead(new Date(now), new Date(2024, 4, 17), 480, 'BE');
  expect([isEarlyAt('2024-05-14T06:00Z'), isEarlyAt('2024-05-14T06:30Z')]).toEqual([true, false]);
  vi.unstubAllEnvs();
});
