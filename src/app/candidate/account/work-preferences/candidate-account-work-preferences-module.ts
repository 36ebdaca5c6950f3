import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { featureFlagGuard } from '#core/features/feature-flag-guard';
import { CandidateAvailabilityPage } from './availability/candidate-availability-page';
import { CandidateWorkPreferencesPage } from './candidate-work-preferences-page';
import { PreferencesEmployersPage } from './employers/preferences-employers-page';
import { CandidateLastMinuteJobsPage } from './last-minute-jobs/candidate-last-minute-jobs-page';
import { AccountRadiusLocationPage } from './radius/account-radius-location-page';
import { RadiusLocationDetailsPage } from './radius/radius-location-details-page';
import { SafetyShoesSettingsPage } from './safety-shoes/safety-shoes-settings-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CandidateWorkPreferencesPage },
      { path: 'occupancies', component: CandidateAvailabilityPage },
      { path: 'employers', component: PreferencesEmployersPage },
      { path: 'radius', component: AccountRadiusLocationPage },
      { path: 'radius/:id', component: RadiusLocationDetailsPage },
      {
        path: 'last-minute-jobs',
        component: CandidateLastMinuteJobsPage,
        canActivate: [featureFlagGuard('autobackup')],
      },
      { path: 'safety-shoes', component: SafetyShoesSettingsPage },
    ]),
  ],
})
export class CandidateAccountWorkPreferencesModule {}
