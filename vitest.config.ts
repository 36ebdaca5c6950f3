import { defineConfig } from 'vitest/config';

/** Services of the app against the sandbox, in Node. Unit tests of the app itself run through `ng test`. */
export default defineConfig({
  test: {
    include: ['sandbox/**/*.spec.ts', 'scripts/**/*.spec.ts'],
    setupFiles: ['sandbox/testing/setup.ts'],
    environment: 'jsdom',
    // Each file has a sandbox and an app of its own.
    isolate: true,
    testTimeout: 120_000,
    hookTimeout: 120_000,
    globals: true,
    // Only what takes long on a quiet machine is worth a line of its own.
    slowTestThreshold: 10_000,
    // The sandbox lives by the clocks of its zone.
    env: { TZ: 'Europe/Brussels' },
  },
});
