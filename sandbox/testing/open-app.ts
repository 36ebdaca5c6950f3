import type { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { provideTranslateService } from '@ngx-translate/core';
import { BrxApp } from '#core/app-context/brx-app';
import { StorageKey } from '#core/common/app/storage-keys';
import { HttpStatus } from '#core/common/wire/http-status';
import { Candidate } from '#core/models/candidate';
import { Customer } from '#core/models/customer';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { BrxRouter } from '#core/navigation/brx-router';
import { AuthenticationService } from '#core/session/authentication-service';
import { BxAuthService } from '#core/session/bx-auth-service';
import { getOAuthSettings } from '#core/session/oauth-settings';
import { provideRequestRoads } from '#core/transport/provide-request-roads';
import { CandidateService } from '#core/user/candidate-service';
import { CustomerService } from '#core/user/customer-service';
import { storedSession } from '../identity/session';
import type { Sandbox } from '../sandbox';

/**
 * The app's services with a session of one of the sandbox's people, signed in for some milliseconds.
 * Gives the screens and messages that the app shows meanwhile.
 */
export function openApp(sandbox: Sandbox, id: number, age = 0): unknown[] {
  const person = sandbox.world.person(id);
  const now = sandbox.clock.now();
  localStorage.clear();
  sessionStorage.clear();
  sandbox.clock.stopAt(new Date(now.getTime() - age));
  const session = storedSession(person, sandbox);
  sandbox.clock.stopAt(now);
  // On a page that shows the settings only, a log-off doesn't load the page anew.
  const page = { [StorageKey.serverUrl]: sandbox.address, [StorageKey.platform]: 'only-settings' };
  for (const [key, value] of Object.entries({ ...session, ...page })) localStorage.setItem(key, value);

  const shown: unknown[] = [];
  TestBed.resetTestingModule();
  TestBed.configureTestingModule({
    providers: [
      provideRequestRoads(),
      provideTranslateService(),
      { provide: BrxAlertService, useValue: { alertOk: ({ message }: { message: string }) => shown.push(message) } },
      { provide: BrxRouter, useValue: { setRoot: ([route]: string[]) => shown.push(route) } },
    ],
  });
  TestBed.inject(AuthenticationService);
  const settings = getOAuthSettings('local', person.brand, person.role);
  TestBed.inject(BxAuthService).setConfig({ ...settings, domain: sandbox.address });
  return shown;
}

/** The same, with the person's record loaded as the app does after a login. */
export async function openAppFor(sandbox: Sandbox, id: number): Promise<unknown[]> {
  const shown = openApp(sandbox, id);
  const app = TestBed.inject(BrxApp);
  if (sandbox.world.person(id).role === 'customer') {
    const answer = await TestBed.inject(CustomerService).getCustomer();
    if (answer.status === HttpStatus.OK) app.customer = new Customer(answer.customer);
  } else {
    const answer = await TestBed.inject(CandidateService).getCandidate();
    if (answer.status === HttpStatus.OK) app.candidate = new Candidate(answer.candidate);
  }
  return shown;
}

/** One of the services, for somebody whose app opens without trouble. */
export async function serviceFor<T>(sandbox: Sandbox, id: number, service: ProviderToken<T>): Promise<T> {
  expect(await openAppFor(sandbox, id)).toEqual([]);
  return TestBed.inject(service);
}
