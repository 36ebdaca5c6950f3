import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { UserDomain } from '#core/common/identity/user-domain';
import { ProfileLoader } from '#core/pages/profile-loader';

/** Loads the customer before the screens that need one. */
@Injectable({ providedIn: 'root' })
export class CustomerProfileGuard implements CanActivate {
  private readonly profileLoader = inject(ProfileLoader);

  canActivate(): Promise<boolean> {
    return this.profileLoader.check(UserDomain.customer);
  }
}
