import type { Routes } from '@angular/router';

/** The routes of an area that is still to come. */
export const later: Routes = [{ path: '**', loadComponent: () => import('./later-page').then((m) => m.LaterPage) }];
