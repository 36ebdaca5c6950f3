import { inject, Injectable } from '@angular/core';
import { BrxApp } from '../app-context/brx-app';
import { GeneralRoutes } from '../common/app/general-routes';
import { BrxRouter } from '../navigation/brx-router';
import { BrxPlatformService } from '../platform/brx-platform-service';
import { SessionOwner } from '../session/session-owner';
import { isSessionOver } from './request-failure';

/** Leads to the login page when the session is over. Both request roads call it, so that no screen has to. */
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
    // Another tab has signed somebody else in: the refusal says nothing about that session.
    if (this.owner.hasChanged()) return this.owner.beginAnew();
    if (this.brxPlatformService.isRavola()) this.brxApp.getRavolaSenderService().closeOurApp();
    console.error(`Detected error ${message} -> reroute to login page`);
    this.owner.rememberInterruption();
    this.brxApp.logOff();
    void this.brxRouter.setRoot([GeneralRoutes.login]);
  }
}
