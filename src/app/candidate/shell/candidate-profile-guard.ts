import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { UserDomain } from '#core/common/identity/user-domain';
import { ProfileLoader } from '#core/pages/profile-loader';

/** Loads the candidate before the screens that need one. */
@Injectable({ providedIn: 'root' })
export class CandidateProfileGuard implements CanActivate {
  private readonly profileLoader = inject(ProfileLoader);

  canActivate(): Promise<boolean> {
    return this.profileLoader.check(UserDomain.candidate);
  }
}
