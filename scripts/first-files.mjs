/**
 * Packs what somebody's first screen needs into a few files, and lets the page ask for them together with the app
 * itself. A build leaves some sixty small ones, which cost a phone more time than what is in them, and asks for each
 * only once the one that needs it has come and run. `node scripts/first-files.mjs FOLDER` after a build.
 */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import remapping from '@jridgewell/remapping';
import MagicString from 'magic-string';
import { rolldown } from 'rolldown';
import { splitTexts } from './first-texts.mjs';
import { addPolicy } from './page-policy.mjs';
import { stop } from './tools.mjs';

const [folder = 'dist/app'] = process.argv.slice(2);
const browser = join(folder, 'browser');
const page = join(browser, 'index.html');
if (!existsSync(page)) stop(`There is no build in ${folder}.`);
const { outputs } = JSON.parse(readFileSync(join(folder, 'browser-stats.json'), 'utf8'));

const login = 'start/login/login-guard.ts';
const screens = Object.entries({
  candidate: ['app-candidate-routes.ts', 'candidate/home/candidate-home-module.ts'],
  customer: ['app-customer-routes.ts', 'customer/home/customer-home-module.ts'],
  login: [login, 'start/login/login-page.ts'],
  first: [login, 'start/onboarding/onboarding-module.ts'],
}).map(([name, sources]) => ({ name, chunks: sources.map((source) => chunkOf(`src/app/${source}`)) }));

function chunkOf(source) {
  const found = Object.keys(outputs).find((chunk) => outputs[chunk].entryPoint === source);
  return found ?? stop(`No file of the build begins with ${source}: see scripts/first-files.mjs.`);
}

/** The given files with all that they import, and what those import. */
function withImports(files, importsOf) {
  const found = new Set(files);
  for (const file of found) for (const other of importsOf(file)) found.add(other);
  return found;
}

const importedBy = (chunk) =>
  outputs[chunk].imports.filter(({ kind }) => kind === 'import-statement').map(({ path }) => path);
const main = chunkOf('src/main.ts');
// Alerts and the like, which the app fetches on whatever screen it is: they shouldn't bring another screen along.
const tools = outputs[main].imports
  .map(({ path }) => path)
  .filter((chunk) => outputs[chunk]?.entryPoint?.includes('node_modules/'));
const shared = withImports(tools, importedBy);
const needs = screens.map(({ name, chunks }) => ({ name, all: withImports(chunks, importedBy) }));

// These speak on whatever screen one is. All else that opens later waits for its texts.
const everywhere = [
  'shared/phone/push/noti-events.ts',
  'start/errors/errors-module.ts',
  'start/links/start-links.ts',
  'candidate/links/candidate-links.ts',
  'customer/links/customer-links.ts',
  'start/login/candidate-oauth-login-service.ts',
  'start/login/server-switcher-modal.ts',
].map((source) => chunkOf(`src/app/${source}`));
const codeOf = (chunks) =>
  [...withImports(chunks, importedBy)].map((file) => readFileSync(join(browser, file), 'utf8')).join();
const chunksOf = Object.fromEntries(screens.map(({ name, chunks }) => [name, chunks]));
splitTexts(join(browser, 'assets/i18n'), codeOf([main, ...chunksOf.login, ...chunksOf.first, ...everywhere]), {
  candidate: codeOf(chunksOf.candidate),
  customer: codeOf(chunksOf.customer),
});

/** What the same screens need goes into one file. */
function groupOf(chunk) {
  const names = needs.filter(({ all }) => all.has(chunk)).map(({ name }) => name);
  if (!names.length) return null;
  return [...names, ...(shared.has(chunk) ? ['tools'] : [])].join('-');
}

/** What leads from each file back to our own lines. */
const withMap = {
  name: 'with-map',
  load: (path) => ({
    code: readFileSync(path, 'utf8'),
    map: existsSync(`${path}.map`) ? readFileSync(`${path}.map`, 'utf8') : null,
  }),
};
const bundle = await rolldown({
  input: join(browser, main),
  preserveEntrySignatures: 'allow-extension',
  plugins: [withMap],
});
const { output } = await bundle.generate({
  minify: true,
  sourcemap: 'hidden',
  entryFileNames: 'main-[hash].js',
  chunkFileNames: 'chunk-[hash].js',
  codeSplitting: {
    includeDependenciesRecursively: false,
    groups: [
      { name: 'main', tags: ['$initial'] },
      { debugName: 'screens', name: (path) => groupOf(basename(path)) },
    ],
  },
});
await bundle.close();

for (const name of readdirSync(browser)) if (/^(main|chunk)-.*\.js(\.map)?$/.test(name)) rmSync(join(browser, name));
const app = output.find(({ isEntry }) => isEntry).fileName;
const fileWith = (chunk) => output.find(({ moduleIds }) => moduleIds.some((path) => basename(path) === chunk)).fileName;
const importsOf = (file) => output.find(({ fileName }) => fileName === file).imports;
const files = Object.fromEntries(
  screens.map(({ name, chunks }) => {
    const all = withImports(chunks.map(fileWith), importsOf);
    return [name, [...all].filter((file) => file !== app)];
  }),
);

/** A screen that opens later asks for all its files at once, not for some only once others have come. */
function askAtOnce({ fileName, code }) {
  const here = withImports([app, fileName], importsOf);
  return new MagicString(code).replace(/\bimport\(([`"'])\.\/(chunk-[\w-]+\.js)\1\)/g, (load, _quote, file) => {
    const others = [...withImports([file], importsOf)].filter((one) => one !== file && !here.has(one));
    const names = others.map((one) => one.slice('chunk-'.length, -'.js'.length));
    return names.length ? `(fetchFiles("${names.join(' ')}"),${load})` : load;
  });
}
/** The maps are for those who look into an error, not for the page. The monitoring takes none without its file. */
const maps = join(folder, 'maps');
mkdirSync(maps, { recursive: true });
for (const file of output.filter(({ type }) => type === 'chunk')) {
  const written = askAtOnce(file);
  for (const place of [browser, maps]) writeFileSync(join(place, file.fileName), written.toString());
  const map = remapping([written.generateMap({ hires: true }), file.map].filter(Boolean), () => null);
  writeFileSync(join(maps, `${file.fileName}.map`), map.toString());
}

/**
 * Runs in the page and begins the app, which has the line for itself. What its first screen needs follows while it
 * starts: that takes a phone as long as these files. Where storage is forbidden the app itself says so.
 */
function begin(app, letters, screens) {
  const add = (tag, values) => document.head.append(Object.assign(document.createElement(tag), values));
  // A second press of the same button needs no second request.
  const asked = new Set();
  window.fetchFiles = (names) => {
    for (const name of names.split(' ').filter((one) => !asked.has(one))) {
      asked.add(name);
      add('link', { rel: 'modulepreload', href: `chunk-${name}.js` });
    }
  };
  let role;
  let screen = [];
  try {
    role = localStorage.USER_domain;
    const { USER_notFirstTime: isKnown, language } = localStorage;
    const spoken = { de: 'de_DE', fr: 'fr_BE', nl: 'nl_BE' }[navigator.language.slice(0, 2)] ?? 'en_BE';
    for (const part of role ? ['', `${role}/`] : ['']) {
      const texts = `assets/i18n/${part}${language ?? spoken}.json`;
      add('link', { rel: 'preload', href: texts, as: 'fetch', crossOrigin: 'anonymous' });
    }
    screen = screens[role || (isKnown ? 'login' : 'first')] ?? [];
  } catch {}
  // Older browsers never tell that a file has come.
  const tells = document.createElement('link').relList.supports('modulepreload');
  const fetchFirst = (href) =>
    new Promise((done) => add('link', { rel: 'modulepreload', href, onload: done, onerror: done }));
  // The start page is small and comes along.
  if (!role) screen.forEach(fetchFirst);
  const start = () => {
    add('script', { type: 'module', src: app });
    const home = role && tells ? screen.map(fetchFirst) : [];
    Promise.all(home).then(() => add('style', { textContent: letters }));
  };
  if (tells) fetchFirst(app).then(start);
  else start();
}

/** The font of the letters comes after the app: until then the phone's own letters say the same. */
const lettersRules = /@font-face\s*\{[^}]*Figtree[^}]*\}/g;
const styles = readdirSync(browser).find((name) => /^styles-.*\.css$/.test(name));
const sheet = readFileSync(join(browser, styles), 'utf8');
const letters = (sheet.match(lettersRules) ?? stop(`${styles} has no font for letters.`)).join('');
writeFileSync(join(browser, styles), sheet.replace(lettersRules, ''));

const built = readFileSync(page, 'utf8').replace(lettersRules, '');
const ownStart = `<script src="${main}" type="module"></script>`;
if (!built.includes(ownStart)) stop(`${page} does not begin the app as expected.`);
const values = [app, letters, files].map((value) => JSON.stringify(value)).join();
const script = `<script>(${begin})(${values})</script>`;
writeFileSync(page, addPolicy(built.replace(ownStart, () => script)));
