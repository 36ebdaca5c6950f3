import type { FastifyInstance } from 'fastify';
import { Refusal } from '../refusal';
import type { Sandbox } from '../sandbox';
import { avatar, logo, promotion } from './drawings';
import { hashOf, invoiceFile } from './invoice-file';
import { pdf } from './pdf';

/** Pictures of people and companies, documents by their title, and everything that somebody uploaded. */
export function fileShelf(server: FastifyInstance, sandbox: Sandbox): void {
  server.get<{ Params: { id: number } }>('/files/people/:id.svg', ({ params }, reply) =>
    reply.type('image/svg+xml').send(avatar(Number(params.id))),
  );

  server.get<{ Params: { id: number } }>('/files/companies/:id.svg', ({ params }, reply) => {
    const company = sandbox.world.companies.find(({ id }) => id === Number(params.id));
    if (!company) throw new Refusal('There is no such company.', 404);
    return reply.type('image/svg+xml').send(logo(company.id, company.name));
  });

  server.get('/files/promotion.svg', (_, reply) => reply.type('image/svg+xml').send(promotion()));

  server.get<{ Params: { title: string } }>('/files/documents/:title.pdf', ({ params }, reply) => {
    const { type, content } = pdf(params.title, 'A document of the sandbox.');
    return reply.type(type).send(content);
  });

  server.get<{ Params: { hash: string } }>('/:code/startcust/downloadinvoice/:hash', ({ params }, reply) => {
    const invoice = sandbox.world.invoices.find((one) => hashOf(one) === params.hash);
    if (!invoice) throw new Refusal('There is no such invoice.', 404);
    const { type, content } = invoiceFile(invoice, sandbox.world);
    return reply.type(type).send(content);
  });

  server.get<{ Params: { id: number } }>('/files/uploads/:id', ({ params }, reply) => {
    const upload = sandbox.world.uploads.get(Number(params.id));
    if (!upload) throw new Refusal('There is no such file.', 404);
    // An uploaded page must not run as one of the app's own.
    return reply.header('Content-Security-Policy', 'sandbox').type(upload.type).send(upload.content);
  });
}
