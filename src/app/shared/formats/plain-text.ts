const signs: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', '#39': "'", nbsp: ' ' };

/** Around bold words. Nobody can type them. */
const [bold, light] = ['\uE000', '\uE001'];

/** Some messages come with markup, such as those of the platform. People read its words, and see where a link leads. */
export function toPlainText(content: string): string {
  return toMarkedText(content).replace(/[\uE000\uE001]/g, '');
}

function toMarkedText(content: string): string {
  return content
    .replace(/[\uE000\uE001]/g, '')
    .replace(/<(?:b|strong|h[1-6])(?:\s[^<>]*)?>/gi, bold)
    .replace(/<\/(?:b|strong)>/gi, light)
    .replace(/<\/h[1-6]>/gi, `${light}\n`)
    .replace(/<\/?(?:i|em|u|s|small|font|span|ol|tbody|table)(?:\s[^<>]*)?>/gi, '')
    .replace(/<a\s([^<>]*)>([^<>]*)<\/a>/gi, (link, attributes: string, marked: string) => {
      const words = marked.replace(/[\uE000\uE001]/g, '');
      const address = /\bhref=["']?([^"'\s]+)/i.exec(attributes)?.[1];
      if (!address) return link;
      return words.includes(address) ? words : `${words} (${address})`;
    })
    .replace(/<li(?:\s[^<>]*)?>/gi, '\n• ')
    .replace(/<br\s*\/?>|<\/(?:p|div|ul)>/gi, '\n')
    .replace(/<\/?(?:p|div|ul|li)(?:\s[^<>]*)?>/gi, '')
    .replace(/(?<!\n)\n{2,}(?=•)/g, '\n')
    .replace(/&(amp|lt|gt|quot|#39|nbsp);/g, (_, name: string) => signs[name])
    .trim();
}

interface Piece {
  readonly text: string;
  /** Of a web page, a mail, a phone number or a screen of the app: nothing else can be opened. */
  readonly address?: string;
  readonly isBold?: boolean;
}

/** Each kind is looked for only where a word begins: long ones would take too long. */
const addresses =
  /((?:(?<![\w-])[a-z][a-z-]*:\/\/|www\.)[^\s<>"]*[^\s<>".,;:!?)'’]|(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+|\+\d(?:[ ./-]?\d){7,14})/gi;

/** Splits what somebody has written into words and addresses. The app's own links begin with its scheme. */
export function toPieces(content: string, scheme: string): readonly Piece[] {
  return toMarkedText(content)
    .split(/(?=[\uE000\uE001])/)
    .flatMap((part) => {
      const weight = part.startsWith(bold) && { isBold: true };
      return part
        .replace(/^[\uE000\uE001]/, '')
        .split(addresses)
        .map((text, index) => ({ text, ...weight, ...(index % 2 && { address: toAddress(text, scheme) }) }));
    })
    .filter(({ text }) => text);
}

function toAddress(text: string, scheme: string): string | undefined {
  if (text.startsWith('+')) return `tel:${text.replace(/[^\d+]/g, '')}`;
  if (/^[a-z-]+:\/\//i.test(text)) return /^https?:/i.test(text) || text.startsWith(scheme) ? text : undefined;
  return text.includes('@') && !/^www\./i.test(text) ? `mailto:${text}` : `https://${text}`;
}
