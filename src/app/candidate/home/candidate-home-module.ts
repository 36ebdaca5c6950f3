import { type Injector, NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandJobService } from '#domain/jobs/cand-job-service';
import { CandidateHomePage } from './candidate-home-page';

const availabilityRequest = () =>
  import('./availability-request/availability-request-page').then((m) => m.AvailabilityRequestPage);

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: CandidateHomePage },
      {
        path: 'todo-contract-proposal',
        loadComponent: () =>
          import('./contract-proposal/contract-proposal-todo-page').then((m) => m.ContractProposalTodoPage),
      },
      { path: 'availability-request/:id', loadComponent: availabilityRequest },
      { path: 'availability-request', loadComponent: availabilityRequest },
      {
        path: 'availability-weekly',
        loadComponent: () =>
          import('./weekly-availability/weekly-availability-page').then((m) => m.WeeklyAvailabilityPage),
      },
      {
        path: 'missing-information',
        loadComponent: () =>
          import('./missing-information/candidate-missing-information-page').then(
            (m) => m.CandidateMissingInformationPage,
          ),
      },
    ]),
  ],
})
export class CandidateHomeModule {}

/** The files of the home come before its person does. */
export const askTodosAhead = (injector: Injector, id: number) => injector.get(CandJobService).askTodosAhead(id);
