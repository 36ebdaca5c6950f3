import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { GeneralRoutes } from '../common/app/general-routes';
import { BrxRouter } from '../navigation/brx-router';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { SessionOwner } from '../session/session-owner';
import { isSessionOver } from './request-failure';

/** The one thing that both request roads do by themselves: nobody stays on a screen whose session is over. */
@Injectable({ providedIn: 'root' })
export class SessionEnd {
  private readonly brxApp = inject(BrxApp);
  private readonly brxPlatformService = inject(BrxPlatformService);
  private readonly brxRouter = inject(BrxRouter);
  private readonly owner = inject(SessionOwner);

  /** For every request that has failed. */
  react(failure: unknown): void {
    if (isSessionOver(failure)) this.rerouteLogin(failure.message);
  }

  private rerouteLogin(message: string): void {
    // What was refused is not what this browser has now: somebody else has signed in meanwhile.
    if (this.owner.hasChanged()) return this.owner.beginAnew();
    if (this.brxPlatformService.isRavola()) this.brxApp.getRavolaSenderService().closeOurApp();
    console.error(`Detected error ${message} -> reroute to login page`);
    this.brxApp.logOff();
    void this.brxRouter.setRoot([GeneralRoutes.login]);
  }
}
