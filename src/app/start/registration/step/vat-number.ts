/** People write company numbers in groups, and some with their country. */
export function toBareNumber(text: string): string {
  return text
    .toUpperCase()
    .replace(/[\s.-]/g, '')
    .replace(/^(BE|DE|FR|NL)/, '');
}

/** Ten digits become groups of four, three and three, as Belgians write them. */
export function formatVatNumber(text: string): string {
  const bare = toBareNumber(text);
  const [, ...groups] = /^(\d{1,4})(\d{0,3})(\d{0,3})/.exec(bare) ?? [];
  return groups.length ? groups.filter(Boolean).join('.') : bare;
}
