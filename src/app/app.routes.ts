import type { Routes } from '@angular/router';
import { galleryRoutes } from './app-gallery-routes';

export const routes: Routes = [
  {
    path: 'candidate',
    loadChildren: () => import('./candidate/shell/candidate-tabs-module').then((m) => m.CandidateTabsModule),
  },
  {
    path: 'customer',
    loadChildren: () => import('./customer/shell/customer-tabs-module').then((m) => m.CustomerTabsModule),
  },
  ...galleryRoutes,
];
