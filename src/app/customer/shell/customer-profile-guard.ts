import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { BrxApp } from '../../core/app-context/brx-app';
import { UserDomain } from '../../core/common/user-domain';
import { AppController } from '../../core/pages/app-controller';
import { ProfileExistsService } from '../../core/user/profile-exists-service';

/** Loads the customer before the screens that need one. */
@Injectable({ providedIn: 'root' })
export class CustomerProfileGuard implements CanActivate {
  private readonly brxApp = inject(BrxApp);
  private readonly controller = inject(AppController);
  private readonly profileExistsService = inject(ProfileExistsService);

  async canActivate(): Promise<boolean> {
    this.profileExistsService.profileExistsGuardTriggered(UserDomain.customer);
    const isOutdated = this.profileExistsService.isProfileOutdated(UserDomain.customer);
    if (!this.brxApp.customer || isOutdated) await this.controller.getCustomer();
    return !!this.brxApp.customer;
  }
}
