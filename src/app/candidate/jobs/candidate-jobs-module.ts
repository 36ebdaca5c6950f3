import { NgModule } from '@angular/core';
import { mapToCanDeactivate, RouterModule } from '@angular/router';
import { cancelContractRoute } from '#shared/work/cancellation/cancel-contract-route';
import { VacanciesCandidateLeaveGuard } from '../vacancies/vacancies-candidate-leave-guard';
import { AcceptInformationDocumentPage } from './accept/accept-information-document-page';
import { JobSafetyShoesPage } from './accept/job-safety-shoes-page';
import { JobShiftsCandPage } from './accept/job-shifts-cand-page';
import { ViewInformationDocumentPage } from './accept/view-information-document-page';
import { ChangedShiftPage } from './changes/changed-shift-page';
import { HandleFixedFreelanceContractDayEditRequestPage } from './changes/handle-fixed-freelance-contract-day-edit-request-page';
import { JobDetailComponent } from './detail/job-detail-component';

const canDeactivate = mapToCanDeactivate([VacanciesCandidateLeaveGuard]);

/** One job, from its detail to the contract and its changes. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'details' },
      { path: 'details', component: JobDetailComponent },
      { path: 'shifts', component: JobShiftsCandPage, canDeactivate },
      cancelContractRoute,
      { path: 'changed-shift', component: ChangedShiftPage },
      { path: 'fixed-freelance-change-request', component: HandleFixedFreelanceContractDayEditRequestPage },
      { path: 'safety-shoes', component: JobSafetyShoesPage },
      { path: 'view-information-document', component: ViewInformationDocumentPage },
      { path: 'accept-information-document', component: AcceptInformationDocumentPage },
    ]),
  ],
})
export class CandidateJobsModule {}
