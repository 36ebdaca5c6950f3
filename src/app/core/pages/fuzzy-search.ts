/** Finds entries that hold the letters of a search text in order; those that begin with them come first. */
export function fuzzySearch<Entry>(text: string, entries: readonly Entry[], keyOf: (entry: Entry) => string): Entry[] {
  const letters = [...text.toLowerCase()];
  return entries
    .map((entry) => ({ entry, span: findSpan(letters, keyOf(entry).toLowerCase()) }))
    .filter((found): found is { entry: Entry; span: Span } => !!found.span)
    .sort((a, b) => a.span.start - b.span.start || a.span.length - b.span.length)
    .map(({ entry }) => entry);
}

interface Span {
  readonly start: number;
  readonly length: number;
}

/** From the first letter where it first stands to the last one where it last does. */
function findSpan(letters: readonly string[], key: string): Span | undefined {
  let next = 0;
  for (const letter of letters) {
    const place = key.indexOf(letter, next);
    if (place < 0) return undefined;
    next = place + letter.length;
  }
  const start = key.indexOf(letters[0] ?? '');
  return { start, length: letters.length > 1 ? key.lastIndexOf(letters.at(-1)!) - start : 0 };
}
