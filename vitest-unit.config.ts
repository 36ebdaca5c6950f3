import { defineConfig } from 'vitest/config';

/** For `ng test`, which settles all else. */
export default defineConfig({ test: { slowTestThreshold: 3000 } });
