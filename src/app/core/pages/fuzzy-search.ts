/** Finds entries that hold the letters of a search text in order; the closest together come first. */
export function fuzzySearch<Entry>(text: string, entries: readonly Entry[], keyOf: (entry: Entry) => string): Entry[] {
  const letters = [...text.toLowerCase()].map((letter) => letter.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  const pattern = new RegExp(letters.join('.*'), 's');
  return entries
    .map((entry) => ({ entry, match: pattern.exec(keyOf(entry).toLowerCase()) }))
    .filter((found): found is { entry: Entry; match: RegExpExecArray } => found.match !== null)
    .sort((a, b) => a.match[0].length - b.match[0].length || a.match.index - b.match.index)
    .map(({ entry }) => entry);
}
