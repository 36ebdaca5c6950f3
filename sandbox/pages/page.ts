import type { FastifyInstance, FastifyReply } from 'fastify';
import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Brand } from '../world/places';
import { html, type Html } from './html';

interface Page {
  readonly title: string;
  readonly brand?: Brand;
  readonly content: Html;
}

/** The sandbox's own pages share the app's colours and type. */
export function sendPage(reply: FastifyReply, { title, brand = 'brellix', content }: Page): FastifyReply {
  const page = html`<!doctype html>
    <html lang="en" class="brand-${brand}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="data:," />
        <link rel="stylesheet" href="/sandbox/looks/pages.css" />
      </head>
      <body>
        ${content}
      </body>
    </html>`;
  return reply.type('text/html; charset=utf-8').send(page.text);
}

export function looks(server: FastifyInstance): void {
  const read = (path: string) => readFileSync(resolve(import.meta.dirname, path));
  const tokens = '../../src/app/design-system/_tokens.scss';
  server.get('/sandbox/looks/pages.css', (_, reply) =>
    reply.type('text/css').send(`${read(tokens)}\n${read('pages.css')}`),
  );
  server.get('/sandbox/looks/@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2', (request, reply) =>
    reply.type('font/woff2').send(read(request.url.replace('/sandbox/looks/', '../../node_modules/'))),
  );
}
