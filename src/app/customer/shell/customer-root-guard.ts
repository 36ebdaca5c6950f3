import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { CustomerRoutes } from '../../core/common/customer-routes';
import { GeneralRoutes } from '../../core/common/general-routes';
import { UserDomain } from '../../core/common/user-domain';
import { BrxRouter } from '../../core/navigation/brx-router';
import { AuthenticationService } from '../../core/session/authentication-service';

/** Lets logged-in customers into the shell, and puts their home below whatever they open. */
@Injectable({ providedIn: 'root' })
export class CustomerRootGuard implements CanActivate {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);

  canActivate(): boolean {
    const isCustomer = this.authenticationService.userState === UserDomain.customer;
    if (isCustomer) this.brxRouter.newRootwasTriggered([CustomerRoutes.home]);
    else void this.brxRouter.setRoot([GeneralRoutes.login]);
    return isCustomer;
  }
}
