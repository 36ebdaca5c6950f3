import { copyFileSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';

const family = 'node_modules/@fontsource-variable/figtree';
const ranges = JSON.parse(readFileSync(join(family, 'unicode.json'), 'utf8')) as Record<string, string>;
const ascii = Array.from({ length: 95 }, (_, index) => String.fromCharCode(32 + index)).join('');
const accents = 'àâäáçéèêëíìîïñóòôöúùûüÿœæ';
const others = `${accents}${accents.toUpperCase()}ß€°·•–—‑‘’“”„«»…\u00a0\u202f\u00ad`;

/** A small font writes the languages of the app. Who has a name from elsewhere gets the rest of the letters, too. */
export async function makeLetters(folder: string): Promise<string[]> {
  const fileOf = (part: string) => `figtree-${part}-wght-normal.woff2`;
  const latin = readFileSync(join(family, 'files', fileOf('latin')));
  writeFileSync(join(folder, fileOf('first')), await subsetFont(latin, ascii + others, { targetFormat: 'woff2' }));
  for (const part of ['latin-ext', 'latin'])
    copyFileSync(join(family, 'files', fileOf(part)), join(folder, fileOf(part)));
  const own = ['U+20-7E', ...[...others].map((letter) => `U+${letter.codePointAt(0)!.toString(16)}`)].join();
  // Where two of them have a letter, the later one writes it.
  return Object.entries({ 'latin-ext': ranges['latin-ext'], latin: ranges['latin'], first: own }).map(
    ([part, range]) =>
      `@font-face{font-family:'Figtree Variable';font-display:swap;font-weight:300 900;` +
      `src:url('./${fileOf(part)}') format('woff2-variations');unicode-range:${range}}`,
  );
}
