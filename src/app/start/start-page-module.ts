import { inject } from '@angular/core';
import type { Routes } from '@angular/router';
import { LoginGuard } from './login/login-guard';

/** The screens before anybody is inside the app of their role. */
export const StartPageModule: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'login' },
  {
    path: 'login',
    canActivate: [(route) => inject(LoginGuard).canActivate(route)],
    loadComponent: async () => (await import('./login/login-page')).LoginPage,
  },
];
