/** Photographs all screens for a look at them side by side. `npm run pictures -- customer` takes those of one feature. */
import { spawnSync } from 'node:child_process';
import { findChromium } from './chromium.mjs';
import { environment, home, installPackages } from './tools.mjs';

installPackages();
const features = process.argv.slice(2);
const env = { ...environment, CHROMIUM: findChromium(), PICTURES: 'yes' };
const files = (features.length ? features : ['']).map((feature) => `e2e/catalogue/${feature}`);
const { status } = spawnSync('playwright', ['test', ...files], { cwd: home, env, stdio: 'inherit', shell: true });
process.exitCode = status ?? 1;
