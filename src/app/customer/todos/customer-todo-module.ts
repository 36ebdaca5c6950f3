import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/later/later';
import { CustomerTodoOverviewPage } from './overview/customer-todo-overview-page';

/** The screens behind the customer's things to do. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'overview' },
      { path: 'overview', component: CustomerTodoOverviewPage },
      {
        path: 'commercialagreement',
        loadComponent: () =>
          import('./commercial-agreement/todo-sign-commercial-agreement-page').then(
            (m) => m.TodoSignCommercialAgreementPage,
          ),
      },
      { path: 'identity-validation', children: later },
      { path: 'job-cancelled', children: later },
      { path: 'meeting-declined', children: later },
    ]),
  ],
})
export class CustomerTodoModule {}
