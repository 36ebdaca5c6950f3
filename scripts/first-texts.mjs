import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Leaves in the language files of the start what `code`, that of the very first screens, says. What the home of a role
 * says beyond it has a file of its own, and "later" holds all the rest, the homes' texts as well.
 */
export function splitTexts(folder, code, codeOfHomes) {
  const isFirst = findTexts(code);
  const parts = {
    '': isFirst,
    later: (key) => !isFirst(key),
    ...Object.fromEntries(
      Object.entries(codeOfHomes).map(([role, home]) => {
        const isOfHome = findTexts(home);
        return [role, (key) => !isFirst(key) && isOfHome(key)];
      }),
    ),
  };
  for (const file of readdirSync(folder).filter((name) => name.endsWith('.json'))) {
    const texts = ['', 'later'].flatMap((part) =>
      Object.entries(JSON.parse(readFileSync(join(folder, part, file), 'utf8'))),
    );
    for (const [part, has] of Object.entries(parts))
      writeFileSync(join(folder, part, file), JSON.stringify(Object.fromEntries(texts.filter(([key]) => has(key)))));
  }
}

/** Tells which keys the code says. */
function findTexts(code) {
  // Some keys are put together at run time: from a beginning that the code names, or that the texts list.
  const listed = readdirSync('src/texts')
    .flatMap((file) => JSON.parse(readFileSync(join('src/texts', file), 'utf8')).$prefixes ?? [])
    .filter((beginning) => code.includes(beginning.replace(/\.$/, '')));
  const words = new Set([...code.matchAll(/["'`]([A-Za-z][\w .-]*)["'`]/g)].map(([, word]) => word));
  const composed = [...code.matchAll(/`([A-Za-z][\w-]*\.[\w.-]*)\$\{/g)].map(([, beginning]) => beginning);
  const named = [...words].filter((word) => word.includes('.')).map((word) => word.replace(/\.?$/, '.'));
  const beginnings = [...new Set([...listed, ...composed, ...named])];
  // Languages, days and months come from data, as a word without dots.
  return (key) => !key.includes('.') || words.has(key) || beginnings.some((beginning) => key.startsWith(beginning));
}
