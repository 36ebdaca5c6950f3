import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../../shared/frame/later/later';
import { SettingsCreateSfxPage } from './job-sheets/settings-create-sfx-page';
import { CustomerCompanyInfoPage } from './menu/customer-company-info-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerCompanyInfoPage },
      { path: 'create-sfx', component: SettingsCreateSfxPage },
      ...later,
    ]),
  ],
})
export class CustomerAccountCompanyInfoModule {}
