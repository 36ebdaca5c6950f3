import { inject } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { BrxApp } from '../app-context/brx-app';
import { CandidateRoutes } from '../common/app/candidate-routes';
import { CustomerRoutes } from '../common/app/customer-routes';
import { BrxRouter } from '../navigation/brx-router';

/** Opens a route while a feature is on; else home opens. The guards above it have loaded the flags with the person. */
export function featureFlagGuard(name: string): CanActivateFn {
  return (_route, { url }) => {
    if (inject(BrxApp).features[name]) return true;
    void inject(BrxRouter).setRoot([url.startsWith('/customer') ? CustomerRoutes.home : CandidateRoutes.home]);
    return false;
  };
}
