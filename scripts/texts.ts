/** Makes the language files from src/texts and fails on a text that is missing or that no code says. */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { toNorthern } from '../src/app/core/common/places/northern-dutch';

const languages = ['en', 'nl', 'fr', 'de'] as const;
const codes = ['en_BE', 'en_FR', 'en_NL', 'en_DE', 'fr_BE', 'fr_FR', 'nl_BE', 'nl_NL', 'de_DE'] as const;

type Row = Partial<Record<string, string>>;
/** A file may list under "$prefixes" the beginnings of keys that the code puts together at run time. */
type Area = Record<string, Row> & { $prefixes?: string[] };

const problems: string[] = [];
const rows = new Map<string, Row>();
const prefixes: string[] = [];

for (const file of readdirSync('src/texts').filter((name) => name.endsWith('.json'))) {
  const { $prefixes = [], ...texts } = JSON.parse(readFileSync(join('src/texts', file), 'utf8')) as Area;
  prefixes.push(...$prefixes);
  for (const [key, row] of Object.entries(texts)) {
    if (rows.has(key)) problems.push(`${file}: "${key}" stands in another file too`);
    for (const language of languages)
      if (row[language] === undefined) problems.push(`${file}: "${key}" has no ${language}`);
    for (const name of Object.keys(row))
      if (![...languages, ...codes].includes(name as never))
        problems.push(`${file}: "${key}" has an unknown language ${name}`);
    const places = (text = '') =>
      [...text.matchAll(/\{\{\s*([\w.]+)\s*\}\}/g)]
        .map(([, name]) => name)
        .sort()
        .join();
    for (const [name, text] of Object.entries(row))
      if (places(text) !== places(row['en']))
        problems.push(`${file}: "${key}" has other {{places}} in ${name} than in en`);
    rows.set(key, row);
  }
}

const sources = readdirSync('src/app', { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.(ts|html)$/.test(name) && !name.endsWith('.spec.ts'))
  .map((name) => ({ name, code: readFileSync(join('src/app', name), 'utf8') }));

const areas = new Set([...rows.keys()].map((key) => key.split('.')[0]));
const used = new Set<string>();
for (const { name, code } of sources) {
  for (const [, key] of code.matchAll(/['"`]([A-Za-z][\w-]*(?:\.[\w -]+)+)['"`]/g)) {
    const forms = [key, `${key}.one`, `${key}.other`].filter((form) => rows.has(form));
    for (const form of forms) used.add(form);
    if (!forms.length && isText(key, code)) problems.push(`${basename(name)}: no text for "${key}"`);
  }
  for (const [, key] of code.matchAll(/['"]([\w-]+)['"]\s*\|\s*translate\b/g))
    if (rows.has(key)) used.add(key);
    else problems.push(`${basename(name)}: no text for "${key}"`);
  for (const [, prefix] of code.matchAll(/`([A-Za-z][\w-]*\.[\w.-]*)\$\{/g))
    if (areas.has(prefix.split('.')[0])) prefixes.push(prefix);
}

/** A quoted word with dots is a key when it is translated on the spot or starts like other keys. */
function isText(key: string, code: string): boolean {
  if (/\.(json|svg|png|jpg|pdf|ts|js|css|html|zip)$/.test(key)) return false;
  // Styles of maps name their parts alike.
  if (code.includes('google.maps.MapTypeStyle')) return false;
  const quoted = `['"\`]${key.replace(/[.]/g, '\\.')}['"\`]`;
  return (
    areas.has(key.split('.')[0]) ||
    new RegExp(`${quoted}\\s*\\|\\s*translate\\b|(translate|instant)\\(\\s*${quoted}`).test(code)
  );
}

// Languages, days and refusals come from data, as a word without dots.
for (const key of rows.keys())
  if (key.includes('.') && !used.has(key) && !prefixes.some((prefix) => key.startsWith(prefix)))
    problems.push(`"${key}": no code says this text. A key that is put together needs its beginning in "$prefixes"`);

if (problems.length) {
  console.error(`${[...new Set(problems)].join('\n')}\n\nTexts: ${problems.length} problems`);
  process.exit(1);
}

const unit = /(?<=\d|\}\}) (?=(?:km|MB|Mo|[Mm]in|Std|h|u|s|°C|Uhr|[Ee]uro)(?!\p{L}))|(?<=\{\{count\}\}) /gu;
const partOfWhole = /(?<=\}\}) (of|van|sur|von) (?=\{\{)/g;

function textIn(row: Row, code: string): string {
  const words = row[code] ?? (code === 'nl_NL' ? toNorthern(row['nl']!) : row[code.slice(0, 2)]!);
  // A number never stands on another line than its unit or what it counts, and no line begins with a dot.
  const text = words.replace(partOfWhole, '\u00a0$1\u00a0').replace(unit, '\u00a0').replaceAll(' · ', '\u00a0· ');
  // "E-" means nothing at the end of a line.
  if (/^(en|de)/.test(code)) return text.replace(/\bE-(?=Mail(?!-))/gi, '$&\u2060');
  // French signs of two parts never stand alone on a new line.
  return code.startsWith('fr') ? text.replace(/ (?=[?!:;»])|(?<=«) /g, '\u00a0') : text;
}

const folder = '.generated/assets/i18n';
// A build leaves here what the very first screens don't say: see first-texts.mjs.
const parts = ['later', 'candidate', 'customer'].map((name) => join(folder, name));
for (const part of parts) mkdirSync(part, { recursive: true });
for (const code of codes) {
  const texts = [...rows].map(([key, row]) => [key, textIn(row, code)]);
  writeFileSync(join(folder, `${code}.json`), JSON.stringify(Object.fromEntries(texts)));
  for (const part of parts) writeFileSync(join(part, `${code}.json`), '{}');
}
console.log(`Texts: ${rows.size} keys in ${languages.length} languages`);
