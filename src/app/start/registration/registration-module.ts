import type { Routes } from '@angular/router';
import { registrationGuard } from './registration-guard';
import { RegisterCountrySelectPage } from './selection/register-country-select-page';
import { RegisterDomainSelectPage } from './selection/register-domain-select-page';
import { RegisterStepComponent } from './step/register-step';
import { RegisterStepRavolaComponent } from './step/register-step-ravola';

const canActivate = [registrationGuard];

/** From the first question to the last. All of it loads together, so that each next question shows at once. */
export const RegistrationModule: Routes = [
  { path: 'registerdomainselect', component: RegisterDomainSelectPage },
  { path: 'registercountryselect', component: RegisterCountrySelectPage },
  { path: 'registerstep', canActivate, component: RegisterStepComponent },
  { path: 'registerstep/:nr', canActivate, component: RegisterStepComponent },
  { path: 'registerravolastep', canActivate, component: RegisterStepRavolaComponent },
  { path: 'registerravolastep/:nr', canActivate, component: RegisterStepRavolaComponent },
];
