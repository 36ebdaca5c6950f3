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

/** Styles, font and scripts of these pages. */
export function looks(server: FastifyInstance): void {
  const font = '@fontsource-variable/figtree/files/figtree-latin-wght-normal.woff2';
  const serve = (name: string, type: string, ...paths: string[]) =>
    server.get(`/sandbox/looks/${name}`, (_, reply) =>
      reply.type(type).send(Buffer.concat(paths.map((path) => readFileSync(resolve(import.meta.dirname, path))))),
    );
  serve('pages.css', 'text/css', '../../src/app/design-system/_tokens.scss', 'pages.css');
  serve(font, 'font/woff2', `../../node_modules/${font}`);
  for (const script of ['bank.js', 'levers.js', 'login.js']) serve(script, 'text/javascript', script);
}
