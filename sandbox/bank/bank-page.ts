import type { FastifyInstance } from 'fastify';
import { identityProviders } from '#core/settings/build-settings';
import { html } from '../pages/html';
import { sendPage } from '../pages/page';
import type { Sandbox } from '../sandbox';
import type { Login } from '../world/people';

/** As at the bank, the page and the app in it have different origins: whichever serves the page, the other has the app. */
const sandboxOrigin = identityProviders.local.domain;
const developmentOrigin = 'http://localhost:4200';

/** A page of the partner bank with the app inside: /sandbox/bank?customer=2001&platform=ravola-touch&language=nl.
 * "new" is a company that only the bank knows. */
export function bankPage(server: FastifyInstance, sandbox: Sandbox): void {
  server.get<{ Querystring: Record<string, string | undefined> }>('/sandbox/bank', ({ query, headers }, reply) => {
    const customers = sandbox.world.customers.filter(({ country }) => country === 'BE');
    const customer =
      query['customer'] === 'new'
        ? newCustomer(sandbox)
        : (customers.find(({ id }) => id === Number(query['customer'])) ?? customers[0]);
    const app = headers.host === new URL(sandboxOrigin).host ? developmentOrigin : sandboxOrigin;
    const settings = new URLSearchParams({
      platform: query['platform'] ?? 'ravola-touch',
      ssoTokenRavola: sandbox.grants.addBankToken(customer),
      language: query['language'] ?? 'nl',
    });
    return sendPage(reply, {
      title: 'Partner bank',
      content: html`<div class="bank">
        <header>
          <strong>Partner bank</strong>
          <button id="back">Back</button>
          <button id="planning">Open jobs</button>
        </header>
        <iframe title="The app" src="${app}/?${settings.toString()}"></iframe>
        <ol role="log" aria-label="Messages"></ol>
        <script src="/sandbox/looks/bank.js"></script>
      </div>`,
    });
  });
}

function newCustomer({ world }: Sandbox): Login {
  const id = world.newId();
  const login: Login = { id, role: 'customer', brand: 'brellix', email: `bank${id}@example.com`, password: '' };
  world.newcomers.push(login);
  return login;
}
