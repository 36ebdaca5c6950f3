import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { BrxApp } from '../../core/app-context/brx-app';
import { UserDomain } from '../../core/common/user-domain';
import { AppController } from '../../core/pages/app-controller';
import { ProfileExistsService } from '../../core/user/profile-exists-service';

/** Loads the candidate before the screens that need one. */
@Injectable({ providedIn: 'root' })
export class CandidateProfileGuard implements CanActivate {
  private readonly brxApp = inject(BrxApp);
  private readonly controller = inject(AppController);
  private readonly profileExistsService = inject(ProfileExistsService);

  async canActivate(): Promise<boolean> {
    this.profileExistsService.profileExistsGuardTriggered(UserDomain.candidate);
    const isOutdated = this.profileExistsService.isProfileOutdated(UserDomain.candidate);
    if (!this.brxApp.candidate || isOutdated) await this.controller.getCandidate();
    return !!this.brxApp.candidate;
  }
}
