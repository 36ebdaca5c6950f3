import { readFile } from 'node:fs/promises';
import { createSecureServer } from 'node:http2';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};
const compress = promisify(brotliCompress);

/**
 * Serves a build as a web host does: many files at once, compressed, and with the first page for every address of
 * the app. Browsers fetch files side by side only over a secure connection.
 */
export async function serve(folder: string) {
  const compressed = new Map<string, Promise<Buffer>>();
  const [key, cert] = await Promise.all(['key', 'cert'].map((name) => readFile(`dist/bench/${name}.pem`)));
  const server = createSecureServer({ key, cert }, async (request, response) => {
    const { pathname } = new URL(request.url!, 'http://localhost');
    const file = extname(pathname) ? pathname : '/index.html';
    const content = await readFile(join(folder, file)).catch(() => undefined);
    if (!content) return response.writeHead(404).end();
    const isPacked = /png|woff2/.test(file);
    if (!isPacked && !compressed.has(file)) compressed.set(file, compress(content));
    response.writeHead(200, {
      'content-type': types[extname(file)] ?? 'application/octet-stream',
      ...(!isPacked && { 'content-encoding': 'br' }),
    });
    return response.end((await compressed.get(file)) ?? content);
  });
  await new Promise<void>((done) => server.listen(0, 'localhost', done));
  return { port: (server.address() as AddressInfo).port, close: () => server.close() };
}
