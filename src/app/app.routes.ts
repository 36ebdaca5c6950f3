import type { Routes } from '@angular/router';
import { galleryRoutes } from './app-gallery-routes';
import { StartPageModule } from './start/start-page-module';

/** Each area is loaded when it is first opened. */
export const routes: Routes = [
  ...StartPageModule,
  {
    path: 'candidate',
    loadChildren: () => import('./app-candidate-routes').then((m) => m.CandidateTabsModule),
  },
  {
    path: 'customer',
    loadChildren: () => import('./app-customer-routes').then((m) => m.CustomerTabsModule),
  },
  ...galleryRoutes,
  // An old address: the login leads on to the home of whoever is logged in.
  { path: '**', redirectTo: 'login' },
];
