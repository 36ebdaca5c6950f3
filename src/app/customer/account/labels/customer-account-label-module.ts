import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { LabelsAddPage } from './labels-add-page';
import { SettingsLabelsPage } from './settings-labels-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: SettingsLabelsPage },
      { path: 'add', component: LabelsAddPage },
    ]),
  ],
})
export class CustomerAccountLabelModule {}
