import type { Routes } from '@angular/router';
import { galleryRoutes } from './app-gallery-routes';
import { withTexts } from './core/texts/later-texts';
import { StartPageModule } from './start/start-page-module';

/** Each area is loaded when it is first opened. */
const screens: Routes = [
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
];

export const routes: Routes = [
  { path: '', canActivateChild: [withTexts], children: screens },
  // An old address: the login leads on to the home of the person who is logged in.
  { path: '**', redirectTo: 'login' },
];
