import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ContractDefaultsPage } from './contract-defaults-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: ContractDefaultsPage },
      // Links may name the country.
      { path: 'main/:country', redirectTo: 'main' },
    ]),
  ],
})
export class ContractDefaultsModule {}
