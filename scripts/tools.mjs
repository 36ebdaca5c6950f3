import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, dirname, join, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

export const home = resolve(dirname(fileURLToPath(import.meta.url)), '..');

/** The project's own Node and tools come first, whatever the machine has. */
export const environment = {
  ...process.env,
  PATH: [join(home, 'node_modules/node/bin'), join(home, 'node_modules/.bin'), process.env.PATH].join(delimiter),
  TZ: 'Europe/Brussels',
  NG_CLI_ANALYTICS: 'false',
};

/** Installs the packages when they are missing or older than the lock file. */
export function installPackages() {
  const installed = join(home, 'node_modules/.package-lock.json');
  const lock = join(home, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(lock).mtimeMs) return;
  console.log('Installing packages…');
  const { status, error } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: home,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error || status)
    stop('The packages could not be installed. Check the connection to the npm registry and try again.');
}

export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
