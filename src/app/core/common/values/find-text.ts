/** "é" becomes "e" and a mark of its own. */
const takeApart = (text: string) => text.normalize('NFD').toLowerCase();

/** Small letters without accents. */
export const toPlain = (text: string): string => takeApart(text).replace(/\p{M}/gu, '');

/** Whether each word of a search occurs in a text. Plain letters find those with an accent, too. */
export function lookFor(search: string): (text?: string | null) => boolean {
  const terms = takeApart(search).split(' ').filter(Boolean);
  return (text) => terms.every((term) => takeApart(text ?? '').includes(term) || toPlain(text ?? '').includes(term));
}
