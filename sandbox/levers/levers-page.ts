import { format } from 'date-fns';
import { handOver } from '../identity/hand-over';
import { html, type Html } from '../pages/html';
import { demoCode } from '../rest/demo-code';
import type { Sandbox } from '../sandbox';
import type { Person } from '../world/people';

export function leversPage(sandbox: Sandbox): Html {
  const { clock, delay, appVersion, features, requests, unknownRequests, world } = sandbox;
  return html`<main>
    <h1>Sandbox</h1>
    <p>
      The stand-in for the backend. It is ${format(clock.now(), 'EEEE d MMMM yyyy, HH:mm')} here. Codes by SMS and mail
      are always ${demoCode}.
    </p>
    <p><a href="/sandbox/bank">The app inside the partner bank’s page</a></p>

    <h2>People</h2>
    <ul class="rows">
      ${world.members.map((person) => personRow(person, handOver(person, sandbox)))}
    </ul>

    <h2>Time</h2>
    <form name="clock">
      <label>Stop at <input name="stopAt" type="datetime-local" /></label>
      <button>Stop</button>
      <button name="hours" value="1">An hour on</button>
      <button name="days" value="1">A day on</button>
    </form>

    <h2>Trouble</h2>
    <form name="delay">
      <label>Milliseconds for each answer <input name="milliseconds" type="number" value="${delay}" /></label>
      <button>Slow down</button>
    </form>
    <form name="disturb">
      <label>Request <input name="request" list="requests" placeholder="candidate/get" required /></label>
      <label>Fails with status <input name="status" type="number" placeholder="500" /></label>
      <label>or with the words <input name="message" /></label>
      <button>Once</button>
      <button name="always" value="true">Always</button>
      <button name="silent" value="true">Never answer</button>
      <datalist id="requests">${[...new Set(requests)].map((name) => html`<option>${name}</option>`)}</datalist>
    </form>

    <h2>Versions and flags</h2>
    <form name="version">
      <label>Newest version of the app <input name="app" value="${appVersion}" /></label>
      <button>Announce</button>
    </form>
    <form name="feature">
      <label>Flag <input name="name" list="features" required /></label>
      <button name="on" value="true">On</button>
      <button name="on" value="false">Off</button>
      <datalist id="features">
        ${Object.entries(features).map(([name, on]) => html`<option value="${name}">${on ? 'on' : 'off'}</option>`)}
      </datalist>
    </form>

    <h2>Requests</h2>
    ${unknownRequests.length ? html`<p class="problem">Not known: ${unknownRequests.join(', ')}</p>` : ''}
    <p>${requests.slice(-30).reverse().join(', ') || 'None yet.'}</p>
    <form name="reset"><button>Start over with a fresh world</button></form>
    <script src="/sandbox/looks/levers.js"></script>
  </main>`;
}

function personRow(person: Person, address: string): Html {
  const { id, firstName, lastName, role, brand, country, email, password, note } = person;
  return html`<li class="person">
    <img src="/files/people/${id}.svg" alt="" />
    <span>
      <strong>${firstName} ${lastName}</strong>
      <small>${role} of ${brand}: ${note}</small>
      <small>${email}, ${password}</small>
      <small><a href="http://localhost:4200${address}">Open as the back office</a></small>
    </span>
    <span class="country">${country}</span>
  </li>`;
}
