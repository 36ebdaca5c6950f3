import type { Routes } from '@angular/router';
import { CountryLanguageSelectorPage } from './country-language-selector-page';

/** What a device shows before its first login. The later pages come while somebody reads the first. */
export const OnboardingModule: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'country-language' },
  { path: 'country-language', component: CountryLanguageSelectorPage },
  {
    path: 'domain',
    loadComponent: () => import('./domain-selector-page').then((m) => m.DomainSelectorPage),
    data: { preload: true },
  },
  {
    path: 'slides',
    loadComponent: () => import('./info-slides-page').then((m) => m.InfoSlidesPage),
    data: { preload: true },
  },
];
