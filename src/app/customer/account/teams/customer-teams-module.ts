import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { SettingsTeamsNamePage } from './settings-teams-name-page';
import { SettingsTeamsPage } from './settings-teams-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: SettingsTeamsPage },
      { path: 'add', component: SettingsTeamsNamePage },
    ]),
  ],
})
export class CustomerTeamsModule {}
