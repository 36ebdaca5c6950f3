import { inject, Injectable } from '@angular/core';
import { Router, type CanActivate, type UrlTree } from '@angular/router';
import { BrxApp } from '#core/app-context/brx-app';
import { CandidateRoutes } from '#core/common/app/candidate-routes';

/** Leads a candidate home who may not do anything for now. */
@Injectable({ providedIn: 'root' })
export class CandidateActivitiesGuard implements CanActivate {
  private readonly brxApp = inject(BrxApp);
  private readonly router = inject(Router);

  canActivate(): true | UrlTree {
    const { candidate } = this.brxApp;
    return candidate && !candidate.allActivitiesDisallowed ? true : this.router.parseUrl(`/${CandidateRoutes.home}`);
  }
}
