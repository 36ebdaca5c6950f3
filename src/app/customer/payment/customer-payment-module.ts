import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { Create4BlanketContractOverviewPage } from './blanket-overview/create-4-blanket-contract-overview-page';
import { CustomerPaymentFixedFreelanceModal } from './confirm/customer-payment-fixed-freelance-modal';
import { CustomerPaymentWithNegosComponent } from './confirm/customer-payment-with-negos-component';
import { CustomerPaymentWithoutNegosComponent } from './confirm/customer-payment-without-negos-component';

/** The last page of each offer. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'withnegos' },
      { path: 'withnegos', component: CustomerPaymentWithNegosComponent },
      { path: 'withoutnegos', component: CustomerPaymentWithoutNegosComponent },
      { path: 'freelance', component: CustomerPaymentFixedFreelanceModal },
      { path: 'blanket', component: Create4BlanketContractOverviewPage },
    ]),
  ],
})
export class CustomerPaymentModule {}
