const signs: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };

/** Some messages come with markup, such as those of the platform. People read its words, and see where a link leads. */
export function toPlainText(content: string): string {
  return content
    .replace(/<a\s([^<>]*)>([^<>]*)<\/a>/gi, (link, attributes: string, words: string) => {
      const address = /\bhref=["']?([^"'\s]+)/i.exec(attributes)?.[1];
      if (!address) return link;
      return words.includes(address) ? words : `${words} (${address})`;
    })
    .replace(/<br\s*\/?>|<\/(?:p|div)>/gi, '\n')
    .replace(/<\/?(?:p|div|b|strong|i|em|u|span)(?:\s[^<>]*)?>/gi, '')
    .replace(/&(amp|lt|gt|quot|#39|nbsp);/g, (_, name: string) => signs[name])
    .trim();
}

interface Piece {
  readonly text: string;
  /** Of a web page, a mail, a phone number or a screen of the app: nothing else can be opened. */
  readonly address?: string;
}

/** Each kind is looked for only where a word begins: long ones would take too long. */
const addresses =
  /((?:(?<![\w-])[a-z][a-z-]*:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)'’]|(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+|\+\d(?:[ ./-]?\d){7,14})/gi;

/** Splits what somebody has written into words and addresses. The app's own links begin with its scheme. */
export function toPieces(content: string, scheme: string): readonly Piece[] {
  return toPlainText(content)
    .split(addresses)
    .map((text, index) => (index % 2 ? { text, address: toAddress(text, scheme) } : { text }))
    .filter(({ text }) => text);
}

function toAddress(text: string, scheme: string): string | undefined {
  if (text.startsWith('+')) return `tel:${text.replace(/[^\d+]/g, '')}`;
  if (/^[a-z-]+:\/\//i.test(text)) return /^https?:/i.test(text) || text.startsWith(scheme) ? text : undefined;
  return text.includes('@') && !/^www\./i.test(text) ? `mailto:${text}` : `https://${text}`;
}
