import { inject, Injectable } from '@angular/core';
import type { CanActivate } from '@angular/router';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxRouter } from '#core/navigation/brx-router';
import { AuthenticationService } from '#core/session/authentication-service';

/** Lets logged-in candidates into the shell, and puts their home below whatever they open. */
@Injectable({ providedIn: 'root' })
export class CandidateRootGuard implements CanActivate {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);

  canActivate(): boolean {
    const isCandidate = this.authenticationService.userState === UserDomain.candidate;
    if (isCandidate) this.brxRouter.newRootwasTriggered([CandidateRoutes.home]);
    else void this.brxRouter.setRoot([GeneralRoutes.login]);
    return isCandidate;
  }
}
