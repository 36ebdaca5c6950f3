/*
 * Registers the common setting routes, and under "main" the settings page without the entry for
 * the terms.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateAccountSettingsPage } from './candidate-account-settings-page';
import { candidateSettingRoutes } from './candidate-setting-routes';

@NgModule({
  imports: [
    RouterModule.forChild([...candidateSettingRoutes, { path: 'main', component: CandidateAccountSettingsPage }]),
  ],
})
export class CandidateAccountSettingsModule {}
