import { toPlain } from '../common/values/find-text';

/** Finds entries that hold the letters of a search text in order; those that begin with them come first. */
export function fuzzySearch<Entry>(text: string, entries: readonly Entry[], keyOf: (entry: Entry) => string): Entry[] {
  const letters = [...toPlain(text)];
  return entries
    .map((entry) => ({ entry, span: findSpan(letters, toPlain(keyOf(entry))) }))
    .filter((found): found is { entry: Entry; span: Span } => !!found.span)
    .sort((a, b) => a.span.start - b.span.start || a.span.length - b.span.length)
    .map(({ entry }) => entry);
}

interface Span {
  readonly start: number;
  readonly length: number;
}

/** From where the first letter first stands to the nearest place at which all have come. */
function findSpan([first = '', ...others]: readonly string[], key: string): Span | undefined {
  const start = key.indexOf(first);
  if (start < 0) return undefined;
  let end = start + first.length;
  for (const letter of others) {
    const place = key.indexOf(letter, end);
    if (place < 0) return undefined;
    end = place + letter.length;
  }
  return { start, length: end - start };
}
