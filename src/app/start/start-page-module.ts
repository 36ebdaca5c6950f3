import { inject, Injector } from '@angular/core';
import { Network } from '@capacitor/network';
import type { CanActivateFn, Routes } from '@angular/router';
import { quietly } from '#core/errors/quietly';
import { isFirstVisit } from './login/first-visit';

const loginPage = () => import('./login/login-page').then((m) => m.LoginPage);

const onboarding = () => import('./onboarding/onboarding-module').then((m) => m.OnboardingModule);

/** The screen where the guard will probably lead travels together with it. */
const firstScreen = () => Promise.all([import('./login/login-guard'), isFirstVisit() ? onboarding() : loginPage()]);

/** Puts the first screen on its way while the app gets ready. */
export function fetchFirstScreen(): void {
  if (['/', '/login'].includes(location.pathname)) void firstScreen();
}

const loginGuard: CanActivateFn = async (route) => {
  const injector = inject(Injector);
  const [{ LoginGuard }] = await firstScreen();
  return injector.get(LoginGuard).canActivate(route);
};

/** They come early, together with what watches the network: without a connection none of it can be fetched. */
async function errorScreens(): Promise<Routes> {
  const [{ ErrorsModule }] = await Promise.all([import('./errors/errors-module'), Network.getStatus()]);
  return ErrorsModule;
}

/** The screens before anybody is inside the app of their role. */
export const StartPageModule: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'login' },
  { path: 'login', canActivate: [loginGuard], loadComponent: loginPage },
  {
    matcher: ([first]) => (first?.path.startsWith('register') ? { consumed: [] } : null),
    loadChildren: () => {
      // A new company goes there once its account is made, and the line may break by then.
      void quietly(firstScreen());
      return import('./registration/registration-module').then((m) => m.RegistrationModule);
    },
  },
  {
    path: 'welcomecandidate',
    loadComponent: () => import('./welcome/welcome-candidate-page').then((m) => m.WelcomeCandidatePage),
  },
  {
    path: 'welcomecustomer',
    loadComponent: () => import('./welcome/welcome-customer-page').then((m) => m.WelcomeCustomerPage),
  },
  { path: 'onboarding', loadChildren: onboarding },
  {
    path: 'errors',
    loadChildren: errorScreens,
    data: { preload: true },
  },
];
