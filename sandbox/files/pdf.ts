import type { Upload } from '../world/uploads';

/** A one-page document of plain lines, enough wherever the backend answers with a PDF. */
export function pdf(title: string, ...lines: string[]): Upload {
  const text = [
    `/F1 20 Tf (${escape(title)}) Tj 0 -34 Td /F1 11 Tf`,
    ...lines.map((line) => `(${escape(line)}) Tj 0 -18 Td`),
  ];
  const content = `BT 56 770 Td ${text.join('\n')} ET`;
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const table = `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`;
  const end = `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF`;
  return { fileName: `${title}.pdf`, type: 'application/pdf', content: Buffer.from(file + table + end, 'latin1') };
}

/** Signs that this encoding has in places of its own. */
const signs: Readonly<Record<string, string>> = { '€': '\x80', '’': '\x92', '–': '\x96', '\u202f': '\xa0' };

const escape = (text: string) => text.replace(/[\\()]/g, '\\$&').replace(/[^\x20-\xff]/g, (sign) => signs[sign] ?? '?');
