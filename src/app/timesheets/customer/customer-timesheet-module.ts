import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TimesheetEditPage } from '../review/timesheet-edit-page';
import { CustomerTimesheetCandidateReviewPage } from './customer-timesheet-candidate-review-page';
import { CustomerTimesheetDetailPage } from './customer-timesheet-detail-page';
import { CustomerTimesheetListPage } from './customer-timesheet-list-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: 'list', component: CustomerTimesheetListPage },
      { path: ':id', component: CustomerTimesheetDetailPage },
      { path: ':timesheetId/edit-hours', component: TimesheetEditPage },
      { path: ':timesheetId/candidate-review', component: CustomerTimesheetCandidateReviewPage },
      { path: '**', redirectTo: 'list' },
    ]),
  ],
})
export class CustomerTimesheetModule {}
