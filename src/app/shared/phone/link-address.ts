const linkSchemes = ['http:', 'https:', 'mailto:', 'tel:'];

function parse(text: string, base?: string): URL | undefined {
  try {
    return new URL(text, base);
  } catch {
    return undefined;
  }
}

/** The whole address of a web page, a mail or a phone number; nothing for all else, such as "javascript:". */
export function toLinkAddress(text: string): string | undefined {
  const address = parse(text.trim(), document.baseURI);
  return address && linkSchemes.includes(address.protocol) ? address.href : undefined;
}

/** What people write about themselves often lacks the beginning: "www.example.com". */
export function toWebAddress(text: string): string | undefined {
  const written = text.trim();
  if (!written) return undefined;
  const address = parse(/^[a-z][\w+.-]*:(?!\d)/i.test(written) ? written : `https://${written}`);
  return address && /^https?:$/.test(address.protocol) ? address.href : undefined;
}
