import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TodoIdentityValidationPage } from './identity-validation/todo-identity-validation-page';
import { TodoJobCanceledPage } from './job-cancelled/todo-job-canceled-page';
import { TodoMeetingDeclinedPage } from './meeting-declined/todo-meeting-declined-page';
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
      { path: 'identity-validation', component: TodoIdentityValidationPage },
      { path: 'job-cancelled', component: TodoJobCanceledPage },
      { path: 'meeting-declined', component: TodoMeetingDeclinedPage },
    ]),
  ],
})
export class CustomerTodoModule {}
