/** Ten digits become groups of four, three and three, as Belgians write them. */
export function formatVatNumber(text: string): string {
  const bare = text.replace(/[.-]/g, '').toUpperCase();
  const [, ...groups] = /^(\d{1,4})(\d{0,3})(\d{0,3})/.exec(bare) ?? [];
  return groups.length ? groups.filter(Boolean).join('.') : bare;
}
