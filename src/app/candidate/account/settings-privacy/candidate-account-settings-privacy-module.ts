/*
 * Registers the common setting routes, under "main" the settings page whose menu includes the
 * terms, and a route for the page with the terms themselves.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateAccountSettingsPrivacyPage } from './candidate-account-settings-privacy-page';
import { CandidateGeneralTermsAndPoliciesPage } from './candidate-general-terms-and-policies-page';
import { candidateSettingRoutes } from './candidate-setting-routes';

@NgModule({
  imports: [
    RouterModule.forChild([
      ...candidateSettingRoutes,
      { path: 'main', component: CandidateAccountSettingsPrivacyPage },
      { path: 'generaltermsandpolicies', component: CandidateGeneralTermsAndPoliciesPage },
    ]),
  ],
})
export class CandidateAccountSettingsPrivacyModule {}
