/*
 * Runs `toPieces` on written texts and compares the pieces in a short notation: bold words between
 * asterisks, an address behind an arrow. The rows cover signs that only look like markup, links
 * whose target is spelled out behind their words, and schemes that get no address. A second test
 * limits the time for long texts.
 */
import { toPieces } from './plain-text';

describe('What somebody has written', () => {
  it.each([
    ['Tot 17:30, <3 & a<c', ['Tot 17:30, <3 & a<c']],
    ['<script>alert(1)</script>', ['<script>alert(1)</script>']],
    ['<b>Hi</b><br>Emma &amp; Karim', ['*Hi*', '\nEmma & Karim']],
    ['<h3>Bring</h3><ul><li>Shoes</li>\n<li>An apron</li></ul>Bye', ['*Bring*', '\n• Shoes\n• An apron\nBye']],
    ['See https://example.com/a?b=1.', ['See ', 'https://example.com/a?b=1 → https://example.com/a?b=1', '.']],
    ['www.example.com!', ['www.example.com → https://www.example.com', '!']],
    ['Look: brellix://job-12', ['Look: ', 'brellix://job-12 → brellix://job-12']],
    ['smb://host/share', ['smb://host/share']],
    ['Mail me@example.com', ['Mail ', 'me@example.com → mailto:me@example.com']],
    ['+32 470 12 34 56 or 09/03/2026', ['+32 470 12 34 56 → tel:+32470123456', ' or 09/03/2026']],
    ['<a href="https://evil.example">My bank</a>', ['My bank (', 'https://evil.example → https://evil.example', ')']],
    ['<a href="https://a.example">My <b>bank</b></a>', ['My bank (', 'https://a.example → https://a.example', ')']],
    ['<a href="javascript:alert(1)">Press</a>', ['Press (javascript:alert(1))']],
  ])('reads %s', (content, pieces) => {
    const read = toPieces(content, 'brellix://').map(({ text, address, isBold }) => {
      const words = isBold ? `*${text}*` : text;
      return address ? `${words} → ${address}` : words;
    });
    expect(read).toEqual(pieces);
  });

  // Each text repeats the beginning of a match thousands of times. A pattern that read on to the
  // end from each of them would need time that grows with the square of the length.
  it.each(['<a href=' + 'ahref='.repeat(20_000), 'a.'.repeat(50_000), 'a-'.repeat(50_000), '<br '.repeat(30_000)])(
    'takes no longer than a moment for %.12s…',
    (content) => {
      const start = performance.now();
      toPieces(content, 'brellix://');
      expect(performance.now() - start).toBeLessThan(500);
    },
  );
});
