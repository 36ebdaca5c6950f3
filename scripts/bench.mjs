/** Compares the first screens of the app with those of an empty app made with the same tools, and scrolls a long list. */
import { spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { findChromium } from './chromium.mjs';
import { environment, home, installPackages, stop } from './tools.mjs';

installPackages();
environment.CHROMIUM = findChromium();

const run = (command, folder = '', stdio = 'inherit') =>
  spawnSync(command, { cwd: join(home, folder), env: environment, shell: true, stdio }).status === 0;

console.log('Building both apps…');
const isBuilt =
  run('tsx scripts/texts.ts && tsx scripts/icons.ts', '', 'ignore') &&
  run('ng build --output-path dist/bench/app', '', ['ignore', 'ignore', 'inherit']) &&
  run('node scripts/first-files.mjs dist/bench/app') &&
  run('ng build', 'bench/empty', ['ignore', 'ignore', 'inherit']);
if (!isBuilt) stop('A build failed, see above.');
const certify = 'openssl req -x509 -newkey rsa:2048 -nodes -subj /CN=localhost -keyout key.pem -out cert.pem';
if (!run(certify, 'dist/bench', 'ignore')) stop('The apps are served over a secure connection: this needs OpenSSL.');
if (!run('tsx bench/measure.ts')) stop('The apps could not be measured, see above.');
