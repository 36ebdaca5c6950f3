import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import files from '@fastify/static';
import Fastify from 'fastify';
import { existsSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { bankPage } from './bank/bank-page';
import { mandatePage } from './bank/mandate-page';
import { fileShelf } from './files/file-shelf';
import { identityProvider } from './identity/identity-provider';
import { legacyRoad } from './legacy/legacy-road';
import { levers } from './levers/levers';
import { looks } from './pages/page';
import { Refusal } from './refusal';
import { restRoad } from './rest/rest-road';
import { Sandbox } from './sandbox';
import type { Upload } from './world/uploads';

const pack = promisify(gzip);
/** Shorter answers fit into one packet as they are. */
const longAnswer = 1400;

/** Such files have another name as soon as they change, so browsers need not ask again. */
const isNamedByContent = (path: string) => /-[\w-]{8}\.(js|css|woff2)$/.test(path);
const forEver = 'public, max-age=31536000, immutable';

export interface SandboxOptions {
  /** 0 is any that is free. */
  readonly port?: number;
  /** A production build to serve beside the backend. */
  readonly site?: string;
}

export async function startSandbox({ port = 8888, site = 'dist/app/browser' }: SandboxOptions = {}): Promise<Sandbox> {
  // Without forced closing, a request that is never answered would keep the sandbox open for ever.
  const server = Fastify({ logger: false, forceCloseConnections: true });
  const sandbox = new Sandbox(`http://localhost:${port}`, () => server.close());
  await server.register(cors, {
    origin: true,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
    allowedHeaders: ['authorization', 'bx-actas', 'BX-AppVersion', 'Content-Type', 'Ravola-Token'],
  });
  await server.register(multipart, {
    attachFieldsToBody: 'keyValues',
    // The most that a screen allows.
    limits: { fileSize: 100 * 2 ** 20 },
    async onFile(part) {
      const upload: Upload = { fileName: part.filename, type: part.mimetype, content: await part.toBuffer() };
      Object.assign(part, { value: upload });
    },
  });

  // Routes keep the error handler that they find when they are made.
  server.setErrorHandler((error, _request, reply) => {
    const status = error instanceof Refusal ? error.status : 500;
    const words = error instanceof Error ? error.message : String(error);
    // The app has this text in the language of the person who follows an old notification.
    return reply.code(status).send({ errors: [{ message: status === 404 ? 'trouble.gone' : words }] });
  });

  server.addHook('onSend', async ({ headers }, reply, payload) => {
    const isPackable = typeof payload === 'string' && payload.length > longAnswer;
    if (!isPackable || !headers['accept-encoding']?.includes('gzip')) return payload;
    reply.header('Content-Encoding', 'gzip').removeHeader('Content-Length');
    return pack(payload);
  });

  server.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );

  identityProvider(server, sandbox);
  legacyRoad(server, sandbox);
  restRoad(server, sandbox);
  fileShelf(server, sandbox);
  looks(server);
  levers(server, sandbox);
  bankPage(server, sandbox);
  mandatePage(server, sandbox);

  // Browsers ask for it on their own.
  server.get('/favicon.ico', (_request, reply) => reply.code(204).send());

  const root = resolve(site);
  const hasSite = existsSync(root);
  if (hasSite)
    await server.register(files, {
      root,
      wildcard: false,
      cacheControl: false,
      setHeaders: (reply, path) => void reply.header('Cache-Control', isNamedByContent(path) ? forEver : 'no-cache'),
    });

  server.setNotFoundHandler((request, reply) => {
    const isPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    if (hasSite && isPage) return reply.sendFile('index.html');
    throw sandbox.unknown(`${request.method} ${request.url.split('?')[0]}`);
  });
  await server.listen({ port, host: 'localhost' });
  sandbox.address = `http://localhost:${(server.server.address() as AddressInfo).port}`;
  return sandbox;
}

if (import.meta.filename === process.argv[1]) await startSandbox();
