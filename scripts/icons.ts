/** Makes the fonts and their stylesheet, of pictograms only those in use, and fails on an unknown one. */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import subsetFont from 'subset-font';
import { glyphs, lineDrawings } from '../src/app/design-system/icon/glyphs';
import { makeLetters } from './letters';

/** Classes of the icon font that are no pictogram. */
const modifiers = ['thin', 'light', 'regular', 'solid', 'spin'];

const problems = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((name) => /\.(ts|html|json)$/.test(name))
  .flatMap((name) =>
    [...readFileSync(join('src', name), 'utf8').matchAll(/(?<![\w-])fa-([a-z][a-z0-9-]*[a-z0-9])(?!\$)/g)]
      .filter(([, glyph]) => !modifiers.includes(glyph) && !(glyph in glyphs))
      .map(([, glyph]) => `${basename(name)}: no pictogram "${glyph}"`),
  );
if (problems.length) {
  console.error(`${[...new Set(problems)].join('\n')}\n\nIcons: add them to design-system/icon/glyphs.ts`);
  process.exit(1);
}

const family = 'node_modules/@phosphor-icons/web/src';
const stylesheet = readFileSync(join(family, 'regular/style.css'), 'utf8');
const codes = new Map(
  [...stylesheet.matchAll(/\.ph-([a-z0-9-]+):before\s*\{\s*content: "\\(\w+)"/g)].map(([, name, code]) => [name, code]),
);
const drawings = [...new Set<string>(Object.values(glyphs))];
const lines = drawings.filter((name) => lineDrawings.has(name));

/** What people see first has a small font of its own: the large one follows when something else is drawn. */
const firstScreens = ['candidate', 'customer'].flatMap((role) =>
  ['home', 'shell', 'shared/todo-list'].map((area) => `${role}/${area}`),
);
const everywhere = ['design-system/star-rating', 'shared/frame', 'shared/account/missing-information'];
const sources = [...everywhere, ...firstScreens].flatMap((folder) =>
  readdirSync(join('src/app', folder), { recursive: true, encoding: 'utf8' })
    .filter((name) => /\.(ts|html)$/.test(name) && !name.endsWith('.spec.ts'))
    .map((name) => readFileSync(join('src/app', folder, name), 'utf8')),
);
const named = new Set(sources.flatMap((code) => [...code.matchAll(/['"]([a-z0-9-]+)['"]/g)].map(([, name]) => name)));
const first = new Set(
  Object.entries(glyphs).flatMap(([name, drawing]) => (named.has(name) ? [drawing as string] : [])),
);

const isFirst = (name: string) => first.has(name);
const isLater = (name: string) => !first.has(name);
const areas = drawings.filter((name) => !lineDrawings.has(name));

/** Of two fonts for one weight the later one counts, for its own pictograms only. */
const fonts = [
  { weight: 'thin', file: 'thin/Phosphor-Thin', content: drawings },
  { weight: 'light', file: 'light/Phosphor-Light', content: drawings },
  { weight: 'regular', file: 'regular/Phosphor', content: drawings.filter(isLater) },
  { weight: 'regular', file: 'regular/Phosphor', content: drawings.filter(isFirst), part: 'first' },
  { weight: 'solid', file: 'fill/Phosphor-Fill', content: areas.filter(isLater) },
  { weight: 'solid', file: 'fill/Phosphor-Fill', content: areas.filter(isFirst), part: 'first' },
  { weight: 'solid', file: 'bold/Phosphor-Bold', content: lines, part: 'lines' },
];

const folder = '.generated/icons';
mkdirSync(folder, { recursive: true });
const faces = await Promise.all(
  fonts.map(async ({ weight, file, content, part }) => {
    const text = content.map((name) => String.fromCodePoint(parseInt(codes.get(name) ?? '', 16))).join('');
    const font = await subsetFont(readFileSync(join(family, `${file}.ttf`)), text, { targetFormat: 'woff2' });
    const name = `${[basename(file), ...(part ? [part] : [])].join('-').toLowerCase()}.woff2`;
    const range = part && content.map((drawing) => `U+${codes.get(drawing)}`);
    writeFileSync(join(folder, name), font);
    return (
      `@font-face{font-family:'icons ${weight}';font-display:block;src:url('./${name}') format('woff2')` +
      `${range ? `;unicode-range:${range}` : ''}}`
    );
  }),
);
const signs = Object.entries(glyphs).map(([name, drawing]) => `.fa-${name}::before{content:'\\${codes.get(drawing)}'}`);
writeFileSync(join(folder, 'icons.css'), [...(await makeLetters(folder)), ...faces, ...signs].join('\n'));
console.log(`Icons: ${signs.length} pictograms`);
