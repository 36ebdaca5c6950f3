import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/later/later';

/** The screens behind the customer's things to do. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'overview' },
      { path: 'overview', children: later },
      { path: 'commercialagreement', children: later },
      { path: 'identity-validation', children: later },
      { path: 'job-cancelled', children: later },
      { path: 'meeting-declined', children: later },
    ]),
  ],
})
export class CustomerTodoModule {}
