import { inject, Injectable } from '@angular/core';
import type { CanActivate, RouterStateSnapshot } from '@angular/router';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { SessionStorageKey } from '#core/common/app/storage-keys';
import { UserDomain } from '#core/common/identity/user-domain';
import { BrxRouter } from '#core/navigation/brx-router';
import { AuthenticationService } from '#core/session/authentication-service';

/** Lets logged-in candidates into the shell, and puts their home below whatever they open. */
@Injectable({ providedIn: 'root' })
export class CandidateRootGuard implements CanActivate {
  private readonly authenticationService = inject(AuthenticationService);
  private readonly brxRouter = inject(BrxRouter);

  canActivate(_: unknown, { url }: RouterStateSnapshot): boolean {
    const isCandidate = this.authenticationService.userState === UserDomain.candidate;
    if (isCandidate) this.brxRouter.newRootwasTriggered([CandidateRoutes.home]);
    else this.logIn(url);
    return isCandidate;
  }

  /** The login forgets the address. The home opens the form for endorsing a friend by what is kept here. */
  private logIn(url: string): void {
    const friend = /^\/candidate\/referral\/(\d+)\/endorse/.exec(url)?.[1];
    if (friend) sessionStorage.setItem(SessionStorageKey.candidateIdToEndorse, friend);
    void this.brxRouter.setRoot([GeneralRoutes.login]);
  }
}
