/**
 * All checks, in the order in which they answer fastest. `npm test -- lint unit` runs just those, and
 * `npm test -- unit "the countdown"` just the tests with these words in their names.
 */
import { spawn } from 'node:child_process';
import { findChromium } from './chromium.mjs';
import { environment, home, installPackages, stop } from './tools.mjs';

const groups = [
  { texts: 'tsx scripts/texts.ts && tsx scripts/icons.ts' },
  {
    lint: 'eslint --cache --cache-location .angular/eslint .',
    format: 'prettier --check --log-level warn --cache --cache-location .angular/prettier .',
    floors: 'depcruise --output-type err src',
    unused: 'knip',
    types: 'tsc -p tsconfig.tools.json',
    // The journeys also visit the gallery of the design system, which the shipped build leaves out.
    build: 'ng build --configuration production,gallery && node scripts/first-files.mjs',
  },
  { unit: 'ng test --watch=false', services: 'vitest run' },
  { journeys: 'playwright test' },
];

const byName = { unit: '--filter', services: '-t', journeys: '-g' };

const known = groups.flatMap(Object.keys);
const asked = process.argv.slice(2).filter((word) => known.includes(word));
const [testName, ...strange] = process.argv.slice(2).filter((word) => !known.includes(word));
if (strange.length || (testName && !asked.some((name) => name in byName)))
  stop(
    `Unknown: ${[testName, ...strange].join(', ')}. There is ${known.join(', ')}; ${Object.keys(byName).join(', ')} take a test's name.`,
  );
// All others read the texts and icons, and the journeys show the app as it is now.
if (asked.length) asked.push('texts');
if (asked.includes('journeys')) asked.push('build');
const wanted = (name) => !asked.length || asked.includes(name);

installPackages();
if (wanted('journeys')) environment.CHROMIUM = findChromium();

const started = Date.now();
for (const group of groups) {
  const results = await Promise.all(
    Object.entries(group)
      .filter(([name]) => wanted(name))
      .map(run),
  );
  const failed = results.filter(({ code }) => code !== 0);
  if (failed.length) stop(`Failed: ${failed.map(({ name }) => name).join(', ')}`);
}
console.log(`\nAll checks passed in ${Math.round((Date.now() - started) / 1000)} s`);

/** Checks of one group run side by side, so each keeps its output together until it ends. */
function run([name, command], _, { length }) {
  return new Promise((done) => {
    const begun = Date.now();
    const isByName = testName && name in byName;
    const child = spawn(isByName ? `${command} ${byName[name]} "$TEST_NAME"` : command, {
      cwd: home,
      env: { ...environment, TEST_NAME: testName },
      shell: true,
      stdio: ['ignore', length > 1 ? 'pipe' : 'inherit', length > 1 ? 'pipe' : 'inherit'],
    });
    let output = '';
    child.stdout?.on('data', (text) => (output += text));
    child.stderr?.on('data', (text) => (output += text));
    child.on('close', (code) => {
      console.log(`${code ? '✘' : '✔'} ${name} (${((Date.now() - begun) / 1000).toFixed(1)} s)`);
      if (code && output) console.log(output);
      done({ name, code });
    });
  });
}
