const unreservedCharacters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~';

export function randomUnreservedText(length = 64): string {
  const count = unreservedCharacters.length;
  // Bytes above the last whole multiple would make the first characters likelier than the others.
  const limit = 256 - (256 % count);
  let text = '';
  while (text.length < length) {
    const [byte] = crypto.getRandomValues(new Uint8Array(1));
    if (byte < limit) text += unreservedCharacters[byte % count];
  }
  return text;
}

/** The secret of one login. Without it nobody can exchange the code that the login brings. */
export function makeVerifier(): string {
  return base64UrlEncode(randomUnreservedText(50));
}

/** What the provider learns of it beforehand. */
export async function getCodeChallenge(verifier: string): Promise<string> {
  return hexToBase64Url(await toSha256(verifier));
}

/** `text` holds a byte in each character. */
function base64UrlEncode(text: string): string {
  return btoa(text).replaceAll('=', '').replaceAll('+', '-').replaceAll('/', '_');
}

function hexToBase64Url(hex: string): string {
  const pairs = hex.replace(/[\r\n]/g, '').match(/../g) ?? [];
  return base64UrlEncode(pairs.map((pair) => String.fromCharCode(parseInt(pair, 16))).join(''));
}

/** The digest as hexadecimal digits. */
export async function toSha256(text: string): Promise<string> {
  const digest = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(text));
  return Array.from(new Uint8Array(digest), (byte) => byte.toString(16).padStart(2, '0')).join('');
}
