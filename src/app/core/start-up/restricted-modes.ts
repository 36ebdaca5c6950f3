import { inject, Injectable } from '@angular/core';
import { NavigationStart } from '@angular/router';
import { filter } from 'rxjs';
import { AppPlatform } from '../common/app/app-platform';
import { CustomerRoutes } from '../common/app/customer-routes';
import { UserDomain } from '../common/identity/user-domain';
import { BrxRouter } from '../navigation/brx-router';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { AuthenticationService } from '../session/authentication-service';

interface Corner {
  readonly allowed: readonly string[];
  readonly home: string;
}

/** The one corner of the app that a host page opened, for each of its modes. */
const corners: Partial<Record<AppPlatform, Corner>> = {
  [AppPlatform.onlySettings]: {
    allowed: ['customer/account', CustomerRoutes.missingInformation],
    home: CustomerRoutes.accountmain,
  },
  [AppPlatform.onlySubfunctions]: { allowed: [CustomerRoutes.createsfx], home: CustomerRoutes.createsfx },
  [AppPlatform.onlyMissingInformation]: {
    // The last two hold the screens where a company fills in what it lacks.
    allowed: [CustomerRoutes.missingInformation, 'customer/account/personal-info', 'customer/account/company-info'],
    home: CustomerRoutes.missingInformation,
  },
};

/** Keeps a logged-in customer inside that corner. Candidates have none. */
@Injectable({ providedIn: 'root' })
export class RestrictedModes {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);
  private readonly platform = inject(BrxPlatformService).platform;

  start(): void {
    const corner = corners[this.platform];
    if (!corner) return;
    this.brxRouter.events$.pipe(filter((event) => event instanceof NavigationStart)).subscribe(({ url }) => {
      if (
        this.authenticationService.userState !== UserDomain.customer ||
        corner.allowed.some((route) => url.includes(route)) ||
        url.includes('errors/')
      )
        return;
      console.warn(`Prevented navigation to ${url.split('?')[0]}, for platform ${this.platform}`);
      void this.brxRouter.setRoot([corner.home]);
    });
  }
}
