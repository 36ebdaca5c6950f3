import { defineConfig } from '@playwright/test';
import { availableParallelism } from 'node:os';

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  forbidOnly: !!process.env['CI'],
  // A crowded machine takes its time.
  timeout: 120_000,
  expect: { timeout: 30_000, toPass: { timeout: 20_000 } },
  // Recording costs as much as the journeys themselves, so only what has failed is run again with a trace.
  retries: 1,
  // Each mostly waits for its page.
  workers: Math.max(2, Math.floor(availableParallelism() * 0.75)),
  reporter: [['list']],
  use: {
    baseURL: 'http://localhost:8888',
    // A button that never comes says so by name, long before the journey's time is over.
    actionTimeout: 30_000,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: 'Europe/Brussels',
    // A busy machine moves in jerks, and then a press misses what still slides. The journeys about dialogs and the way back keep the motion.
    contextOptions: { reducedMotion: 'reduce' },
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
  },
});
