import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { TimesheetEditPage } from '../review/timesheet-edit-page';
import { CandidateTimesheetDetailPage } from './candidate-timesheet-detail-page';
import { CandidateTimesheetDisputedDetailPage } from './candidate-timesheet-disputed-detail-page';
import { CandidateTimesheetDisputedListPage } from './candidate-timesheet-disputed-list-page';
import { CandidateTimesheetExpensePage } from './candidate-timesheet-expense-page';
import { CandidateTimesheetListPage } from './candidate-timesheet-list-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: 'list', component: CandidateTimesheetListPage },
      { path: 'dispute/list', component: CandidateTimesheetDisputedListPage },
      { path: 'dispute/:timesheetId', component: CandidateTimesheetDisputedDetailPage },
      { path: 'dispute/:timesheetId/edit-hours', component: TimesheetEditPage },
      { path: 'dispute', redirectTo: 'dispute/list' },
      { path: ':contractId/:contractDayId', component: CandidateTimesheetDetailPage },
      { path: ':contractId/:contractDayId/edit', component: TimesheetEditPage },
      { path: ':contractId/:contractDayId/expense', component: CandidateTimesheetExpensePage },
      { path: '**', redirectTo: 'list' },
    ]),
  ],
})
export class CandidateTimesheetModule {}
