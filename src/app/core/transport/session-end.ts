import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { GeneralRoutes } from '../common/general-routes';
import { BrxRouter } from '../navigation/brx-router';
import { BrxPlatformService } from '../platform/brx-platform-service';

/** Where both request roads lead when a request fails. */
@Injectable({ providedIn: 'root' })
export class FailureScreens {
  private readonly brxApp = inject(BrxApp);
  private readonly brxPlatformService = inject(BrxPlatformService);
  private readonly brxRouter = inject(BrxRouter);

  rerouteLogin(message: string): void {
    if (this.brxPlatformService.isRavola()) this.brxApp.getRavolaSenderService().closeOurApp();
    console.error(`Detected error ${message} -> reroute to login page`);
    this.brxApp.logOff();
    void this.brxRouter.setRoot([GeneralRoutes.login]);
  }

  showSomethingWentWrongScreen(): void {
    void this.brxRouter.setRoot([GeneralRoutes.somethingwentwrong]);
  }
}
