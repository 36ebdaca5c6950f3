/**
 * Lets the page ask for the files of somebody's first screen together with the app itself. Without it each is asked
 * for only once the one that needs it has come and run. `node scripts/first-files.mjs FOLDER` after a build.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { stop } from './tools.mjs';

const [folder = 'dist/app'] = process.argv.slice(2);
const { outputs } = JSON.parse(readFileSync(join(folder, 'browser-stats.json'), 'utf8'));

const login = 'start/login/login-guard.ts';
const screens = {
  candidate: ['app-candidate-routes.ts', 'candidate/home/candidate-home-module.ts'],
  customer: ['app-customer-routes.ts', 'customer/home/customer-home-module.ts'],
  login: [login, 'start/login/login-page.ts'],
  first: [login, 'start/onboarding/onboarding-module.ts'],
};

function chunkOf(source) {
  const found = Object.keys(outputs).find((chunk) => outputs[chunk].entryPoint === source);
  return found ?? stop(`No file of the build begins with ${source}: see scripts/first-files.mjs.`);
}

function withImports(chunk, found = new Set()) {
  if (found.has(chunk)) return found;
  found.add(chunk);
  for (const { kind, path } of outputs[chunk].imports) if (kind === 'import-statement') withImports(path, found);
  return found;
}

const app = withImports(chunkOf('src/main.ts'));
const files = Object.fromEntries(
  Object.entries(screens).map(([name, sources]) => {
    const chunks = new Set(sources.flatMap((source) => [...withImports(chunkOf(`src/app/${source}`))]));
    return [name, [...chunks].filter((chunk) => !app.has(chunk)).map((chunk) => basename(chunk))];
  }),
);

/**
 * Runs in the page and begins the app, which has the line for itself. What its first screen needs follows while it
 * starts: that takes a phone as long as these files. Where storage is forbidden the app itself says so.
 */
function begin(app, screens) {
  const add = (tag, values) => document.head.append(Object.assign(document.createElement(tag), values));
  let screen = [];
  try {
    const { USER_domain: role, USER_notFirstTime: isKnown, language } = localStorage;
    const spoken = { de: 'de_DE', fr: 'fr_BE', nl: 'nl_BE' }[navigator.language.slice(0, 2)] ?? 'en_BE';
    const texts = `assets/i18n/${language ?? spoken}.json`;
    add('link', { rel: 'preload', href: texts, as: 'fetch', crossOrigin: 'anonymous' });
    screen = screens[role || (isKnown ? 'login' : 'first')] ?? [];
  } catch {}
  const start = () => {
    for (const href of screen) add('link', { rel: 'modulepreload', href });
    add('script', { type: 'module', src: app });
  };
  // Older browsers never tell that the file has come.
  if (document.createElement('link').relList.supports('modulepreload'))
    add('link', { rel: 'modulepreload', href: app, onload: start, onerror: start });
  else start();
}

const page = join(folder, 'browser/index.html');
if (!existsSync(page)) stop(`There is no build in ${folder}.`);
const main = basename(chunkOf('src/main.ts'));
const built = readFileSync(page, 'utf8');
const ownStart = `<script src="${main}" type="module"></script>`;
if (!built.includes(ownStart)) stop(`${page} does not begin the app as expected.`);
const script = `<script>(${begin})(${JSON.stringify(main)}, ${JSON.stringify(files)})</script>`;
writeFileSync(
  page,
  built.replace(ownStart, () => script),
);
