/** Photographs all screens for a look at them side by side. `npm run pictures -- customer` takes those of one feature. */
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium.mjs';
import { environment, home, installPackages } from './tools.mjs';

installPackages();
const features = process.argv.slice(2);
const env = { ...environment, CHROMIUM: findChromium(), PICTURES: 'yes' };
const files = (features.length ? features : ['']).map((feature) => `e2e/catalogue/${feature}`);
for (const command of [
  // They show the app as it is now, with the gallery.
  'node scripts/build.mjs --configuration production,gallery',
  `playwright test ${files.join(' ')}`,
]) {
  const { status } = spawnSync(command, { cwd: home, env, stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}
