import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerEmailPage } from './customer-email-page';
import { CustomerMobilePage } from './customer-mobile-page';
import { CustomerNamePage } from './customer-name-page';
import { CustomerPersonalInfoPage } from './customer-personal-info-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerPersonalInfoPage },
      { path: 'name', component: CustomerNamePage },
      { path: 'mobile', component: CustomerMobilePage },
      { path: 'email', component: CustomerEmailPage },
    ]),
  ],
})
export class CustomerAccountPersonalInfoModule {}
