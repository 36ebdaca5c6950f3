import type { Route } from '@angular/router';

/** Stands among the jobs of candidates and the shifts of customers. */
export const cancelContractRoute: Route = {
  path: 'cancel-contract',
  loadComponent: () => import('./cancel-contract-page').then((m) => m.CancelContractPage),
};
