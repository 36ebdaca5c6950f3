/** Signs such as "/" lead elsewhere on a phone, so only letters, digits, "-" and "_" stay. */
export function toFileName(parts: readonly (string | null | undefined)[], ending: 'pdf' | 'zip'): string {
  const names = parts.map((part) => part?.replace(/[^\p{L}\d_-]+/gu, '') ?? '').filter(Boolean);
  return `${names.join('-')}.${ending}`;
}
