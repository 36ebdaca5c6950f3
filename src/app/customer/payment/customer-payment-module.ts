import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/frame/later/later';
import { CustomerPaymentWithNegosComponent } from './confirm/customer-payment-with-negos-component';

/** The last page of each offer. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'withnegos' },
      { path: 'withnegos', component: CustomerPaymentWithNegosComponent },
      ...later,
    ]),
  ],
})
export class CustomerPaymentModule {}
