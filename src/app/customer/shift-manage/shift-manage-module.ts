import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { cancelContractRoute } from '#shared/work/cancellation/cancel-contract-route';
import { ShiftListPage } from './calendar/shift-list-page';
import { CancelEmploymentShiftsPage } from './cancel-employment-shifts/cancel-employment-shifts-page';
import { ShiftManageCandidatesPage } from './candidates/shift-manage-candidates-page';
import { ShiftManageDetail } from './confirm-hours/shift-manage-detail';
import { EndJobdayPage } from './end-jobday/end-jobday-page';
import { CustFeedBackOverview } from './rating/cust-feedback-overview';
import { ShiftManageRating } from './rating/shift-manage-rating';

/** Who works for the customer, day by day, and how each day ends. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: ShiftListPage },
      { path: 'candidates', component: ShiftManageCandidatesPage },
      { path: 'cancel-employment-shifts', component: CancelEmploymentShiftsPage },
      cancelContractRoute,
      { path: 'confirm-hours', component: ShiftManageDetail },
      { path: 'end-jobday', component: EndJobdayPage },
      { path: 'feedback-overview', component: CustFeedBackOverview },
      { path: 'feedback-rating', component: ShiftManageRating },
    ]),
  ],
})
export class ShiftManageModule {}
