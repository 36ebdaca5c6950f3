import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerPoolInvitePage } from './invite/customer-pool-invite-page';
import { CustomerPoolPage } from './main/customer-pool-page';

/** The people whom a customer likes to work with. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CustomerPoolPage },
      { path: 'invite', component: CustomerPoolInvitePage },
    ]),
  ],
})
export class CustomerPoolModule {}
