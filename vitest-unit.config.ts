import { defineConfig } from 'vitest/config';

/** For `ng test`, which settles all else. Screens that a test loads can take long on a busy machine. */
export default defineConfig({ test: { slowTestThreshold: 3000, testTimeout: 30_000 } });
