import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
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

/** Installs the packages when one is missing or has another version than the lock file says. */
export function installPackages() {
  if (Number(process.versions.node.split('.')[0]) < 20) stop('This needs Node 20 or newer.');
  const wanted = packagesIn('package-lock.json');
  const installed = packagesIn('node_modules/.package-lock.json');
  const complete = Object.entries(wanted).every(
    ([name, { version, optional }]) => !name || optional || installed[name]?.version === version,
  );
  if (complete) return;
  console.log('Installing packages…');
  const { status, error } = spawnSync('npm', ['ci', '--no-audit', '--no-fund'], {
    cwd: home,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error) stop('npm is missing. Install Node 20 or newer together with npm and try again.');
  if (status) stop('The packages could not be installed. Check the connection to the npm registry and try again.');
}

function packagesIn(lock) {
  const file = join(home, lock);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

export function stop(message) {
  console.error(`\n${message}`);
  process.exit(1);
}
