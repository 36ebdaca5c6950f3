import type { Person } from '../world/people';
import { html, type Html } from '../pages/html';
import type { Client } from './clients';

interface LoginPage {
  readonly client: Client;
  readonly people: readonly Person[];
  readonly email: string;
  readonly isNew: boolean;
  readonly problem?: string;
}

export function loginPage({ client, people, email, isNew, problem }: LoginPage): Html {
  return html`<main>
    <div class="brand">${client.brand}</div>
    <h1>${isNew ? 'Make an account' : 'Sign in'}</h1>
    <p>${isNew ? 'Choose how you want to sign in from now on.' : `You continue as a ${client.role}.`}</p>
    ${problem ? html`<p class="problem" role="alert">${problem}</p>` : ''}
    <form method="post">
      <label>E-mail <input name="email" type="email" autocomplete="username" required value="${email}" /></label>
      <label>Password <input name="password" type="password" autocomplete="current-password" required /></label>
      <button>${isNew ? 'Make account' : 'Sign in'}</button>
    </form>
    ${isNew ? '' : demoPeople(people)}
  </main>`;
}

function demoPeople(people: readonly Person[]): Html {
  return html`<h2>Demo people</h2>
    <p>This is a sandbox. Tap somebody to fill in the form.</p>
    <ul class="rows">
      ${people.map(
        (person) =>
          html`<li>
            <button class="person" type="button" data-email="${person.email}" data-password="${person.password}">
              <img src="/files/people/${person.id}.svg" alt="" />
              <span>
                <strong>${person.firstName} ${person.lastName}</strong>
                <small>${person.note}</small>
                <small>${person.email}, ${person.password}</small>
              </span>
              <span class="country">${person.country}</span>
            </button>
          </li>`,
      )}
    </ul>
    <script src="/sandbox/looks/login.js"></script>`;
}
