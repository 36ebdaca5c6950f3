import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/frame/later/later';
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
      ...later,
    ]),
  ],
})
export class JobManageModule {}
