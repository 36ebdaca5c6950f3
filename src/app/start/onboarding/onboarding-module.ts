import type { Routes } from '@angular/router';
import { CountryLanguageSelectorPage } from './country-language-selector-page';
import { DomainSelectorPage } from './domain-selector-page';
import { InfoSlidesPage } from './info-slides-page';

/** What a device shows before its first login. */
export const OnboardingModule: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'country-language' },
  { path: 'country-language', component: CountryLanguageSelectorPage },
  { path: 'domain', component: DomainSelectorPage },
  { path: 'slides', component: InfoSlidesPage },
];
