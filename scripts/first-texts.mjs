import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Leaves in the language files of the start what `code`, that of the first screens, says. The rest comes later. */
export function splitTexts(folder, code) {
  // Some keys are put together at run time: from a beginning that the code names, or that the texts list.
  const listed = readdirSync('src/texts')
    .flatMap((file) => JSON.parse(readFileSync(join('src/texts', file), 'utf8')).$prefixes ?? [])
    .filter((beginning) => code.includes(beginning.replace(/\.$/, '')));
  const words = new Set([...code.matchAll(/["'`]([A-Za-z][\w .-]*)["'`]/g)].map(([, word]) => word));
  const composed = [...code.matchAll(/`([A-Za-z][\w-]*\.[\w.-]*)\$\{/g)].map(([, beginning]) => beginning);
  const named = [...words].filter((word) => word.includes('.')).map((word) => word.replace(/\.?$/, '.'));
  const beginnings = [...new Set([...listed, ...composed, ...named])];
  // Languages, days and months come from data, as a word without dots.
  const isFirst = ([key]) =>
    !key.includes('.') || words.has(key) || beginnings.some((beginning) => key.startsWith(beginning));

  for (const file of readdirSync(folder).filter((name) => name.endsWith('.json'))) {
    const [first, later] = [join(folder, file), join(folder, 'later', file)];
    const texts = [first, later].flatMap((path) => Object.entries(JSON.parse(readFileSync(path, 'utf8'))));
    const { true: now = [], false: rest = [] } = Object.groupBy(texts, (text) => String(isFirst(text)));
    writeFileSync(first, JSON.stringify(Object.fromEntries(now)));
    writeFileSync(later, JSON.stringify(Object.fromEntries(rest)));
  }
}
