import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerHomePage } from './customer-home-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: CustomerHomePage },
      {
        path: 'missing-information',
        loadComponent: () =>
          import('./customer-missing-information-page').then((m) => m.CustomerMissingInformationPage),
      },
    ]),
  ],
})
export class CustomerHomeModule {}
