import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { later } from '../../shared/frame/later/later';
import { cancelContractRoute } from '../../shared/work/cancellation/cancel-contract-route';
import { JobDetailComponent } from './detail/job-detail-component';

/** One job, from its detail to the contract and its changes. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'details' },
      { path: 'details', component: JobDetailComponent },
      cancelContractRoute,
      ...later,
    ]),
  ],
})
export class CandidateJobsModule {}
