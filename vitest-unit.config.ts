import { defineConfig } from 'vitest/config';

/** For `ng test`, which settles all else. */
export default defineConfig({
  // Some packages come without the sources that they name: nothing that we could mend.
  logLevel: 'error',
  test: { slowTestThreshold: 3000 },
});
