import { Injectable } from '@angular/core';
import type { UserDomain } from '../common/identity/user-domain';

type State = 'loggedIn' | 'outdated' | 'current';

/** Decides whether a shell loads its person again: once after each login, unless somebody else just did. */
@Injectable({ providedIn: 'root' })
export class ProfileExistsService {
  private readonly states = new Map<UserDomain, State>();

  resetExistsGuardsValues(domain: UserDomain): void {
    this.states.set(domain, 'loggedIn');
  }

  profileExistsGuardTriggered(domain: UserDomain): void {
    this.states.set(domain, this.states.get(domain) === 'loggedIn' ? 'outdated' : 'current');
  }

  isProfileOutdated(domain: UserDomain): boolean {
    return this.states.get(domain) === 'outdated';
  }

  markProfileUpdated(domain: UserDomain): void {
    this.states.set(domain, 'current');
  }
}
