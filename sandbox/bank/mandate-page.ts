import type { FastifyInstance, FastifyReply } from 'fastify';
import { html } from '../pages/html';
import { sendPage } from '../pages/page';
import type { Sandbox } from '../sandbox';

interface Address {
  readonly Params: { readonly customer: string };
}

/** Where a customer signs a mandate, as on the page of the payment provider. */
export function mandatePage(server: FastifyInstance, sandbox: Sandbox): void {
  const address = '/sandbox/mandates/:customer';
  const mandateOf = (customer: string) => sandbox.world.dossiers.customer(customer).paymentType?.mandate;
  const tell = (reply: FastifyReply, customer: string) => {
    const { status = 'none', bankAccount } = mandateOf(customer) ?? {};
    const question = html`<form method="post"><button>Sign</button></form>`;
    return sendPage(reply, {
      title: 'Payment provider',
      content: html`<main>
        <h1>Your mandate</h1>
        <p>${bankAccount?.owner ?? ''} ${bankAccount?.iban ?? ''}</p>
        ${status === 'Created' ? question : html`<p>Status: ${status}. You can close this page.</p>`}
      </main>`,
    });
  };

  server.get<Address>(address, ({ params }, reply) => tell(reply, params.customer));
  server.post<Address>(address, ({ params }, reply) => {
    const dossier = sandbox.world.dossiers.customer(params.customer);
    const { paymentType } = dossier;
    if (paymentType?.mandate)
      dossier.paymentType = { ...paymentType, mandate: { ...paymentType.mandate, status: 'Active' } };
    return tell(reply, params.customer);
  });
}
