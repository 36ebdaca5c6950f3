const signs: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };

/** Some messages come with markup, such as those of the platform. People read its words, and see where a link leads. */
export function toPlainText(content: string): string {
  return content
    .replace(/<a\s[^<>]*?href=["']?([^"'\s<>]+)[^<>]*>([^<>]*)<\/a>/gi, (_, address: string, words: string) =>
      words.includes(address) ? words : `${words} (${address})`,
    )
    .replace(/<br\s*\/?>|<\/(?:p|div)>/gi, '\n')
    .replace(/<\/?(?:p|div|b|strong|i|em|u|span)(?:\s[^<>]*)?>/gi, '')
    .replace(/&(amp|lt|gt|quot|#39|nbsp);/g, (_, name: string) => signs[name])
    .trim();
}

interface Piece {
  readonly text: string;
  /** Of a web page, a mail or a phone number: nothing else can be opened. */
  readonly address?: string;
}

const addresses =
  /((?:https?:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)'’]|[\w.+-]+@[\w-]+(?:\.[\w-]+)+|\+\d(?:[ ./-]?\d){7,14})/gi;

/** Splits what somebody has written into words and addresses. */
export function toPieces(content: string): readonly Piece[] {
  return toPlainText(content)
    .split(addresses)
    .map((text, index) => (index % 2 ? { text, address: toAddress(text) } : { text }))
    .filter(({ text }) => text);
}

function toAddress(text: string): string {
  if (text.startsWith('+')) return `tel:${text.replace(/[^\d+]/g, '')}`;
  if (/^https?:/i.test(text)) return text;
  return text.includes('@') && !/^www\./i.test(text) ? `mailto:${text}` : `https://${text}`;
}
