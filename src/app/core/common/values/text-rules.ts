export function encodeSpaces(text: string): string {
  return text.replaceAll(' ', '%20');
}

export function hasEightToTwelveDigits(value: unknown): boolean {
  return /^\d{8,12}$/.test(String(value));
}

/** Dutch national numbers lose their leading zero here and there. */
export function padToNineDigits(text: string): string {
  return text.length === 8 ? `0${text}` : text;
}
