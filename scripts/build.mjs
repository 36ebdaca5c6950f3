/** Builds the app. What is given goes to `ng build`, such as the keys of outside services. */
import { spawnSync } from 'node:child_process';
import { environment, home, installPackages } from './tools.mjs';

installPackages();
const given = process.argv.slice(2);
// The page has to let the visitor statistics in.
const [, tracker = ''] = /\bTRACKER_URL=['"]*([^'"\s]+)/.exec(given.join(' ')) ?? [];
const env = { ...environment, TRACKER_URL: tracker };

for (const [command, ...values] of [
  ['tsx', 'scripts/texts.ts'],
  ['tsx', 'scripts/icons.ts'],
  ['ng', 'build', ...given],
  ['node', 'scripts/first-files.mjs'],
]) {
  const { status } = spawnSync(command, values, {
    cwd: home,
    env,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
