import cors from '@fastify/cors';
import files from '@fastify/static';
import Fastify from 'fastify';
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { Refusal } from './refusal';
import { Sandbox } from './sandbox';

export interface SandboxOptions {
  readonly port?: number;
  /** A production build to serve beside the backend. */
  readonly site?: string;
}

export async function startSandbox({ port = 8888, site = 'dist/app/browser' }: SandboxOptions = {}): Promise<Sandbox> {
  const server = Fastify({ logger: false });
  const sandbox = new Sandbox(`http://localhost:${port}`, () => server.close());
  await server.register(cors, { origin: true, methods: ['GET', 'POST', 'PUT', 'DELETE'] });

  const root = resolve(site);
  const hasSite = existsSync(root);
  if (hasSite) await server.register(files, { root, wildcard: false });

  server.setNotFoundHandler((request, reply) => {
    const isPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    if (hasSite && isPage) return reply.sendFile('index.html');
    const name = `${request.method} ${request.url.split('?')[0]}`;
    sandbox.unknownRequests.push(name);
    return reply.code(501).send({ errors: [{ message: `The sandbox has no answer for ${name} yet.` }] });
  });
  // The app shows a refusal's own words only with this status.
  server.setErrorHandler((error, _request, reply) =>
    error instanceof Refusal
      ? reply.code(418).send({ errors: [{ message: error.message }] })
      : reply.code(500).send({ errors: [{ message: String(error) }] }),
  );
  await server.listen({ port, host: 'localhost' });
  return sandbox;
}

if (import.meta.filename === process.argv[1]) await startSandbox();
