import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CustomerAutobackupJobManagePage } from './autobackup/customer-autobackup-job-manage-page';
import { BlanketJobCandidatesPage } from './blanket-candidates/blanket-job-candidates-page';
import { BlanketResendContractPage } from './blanket-send-contract/blanket-resend-contract-page';
import { BlanketSendContractFromApplicationPage } from './blanket-send-contract/blanket-send-contract-from-application-page';
import { BlanketJobDetailComponent } from './blanket-vacancy-detail/blanket-job-detail-component';
import { CandidateJobsPage } from './candidate-jobs/candidate-jobs-page';
import { ShiftCandsPage } from './candidates/shift-cands-page';
import { JobOverviewPage } from './overview/job-overview-page';
import { ShiftDetailComponent } from './shift-detail/shift-detail-component';
import { JobShiftsPage } from './shifts/job-shifts-page';

/** The customer's jobs, and who has to do with them. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: JobOverviewPage },
      { path: 'shifts', component: JobShiftsPage },
      { path: 'candidates', component: ShiftCandsPage },
      { path: 'shift-detail', component: ShiftDetailComponent },
      { path: 'candidate-jobs', component: CandidateJobsPage },
      { path: 'blanket-vacancy-detail', component: BlanketJobDetailComponent },
      { path: 'blanket-candidates', component: BlanketJobCandidatesPage },
      { path: 'blanket-send-contract-from-application', component: BlanketSendContractFromApplicationPage },
      { path: 'blanket-resend-contract', component: BlanketResendContractPage },
      { path: 'autobackup', component: CustomerAutobackupJobManagePage },
    ]),
  ],
})
export class JobManageModule {}
