import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CancelMeetingPage } from './cancel-meeting-page';
import { MeetingDetailPage } from './meeting-detail-page';
import { MeetingFeedbackOverviewPage } from './meeting-feedback-overview-page';

/** Interviews to which companies invite: the answer, and what came of it. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'detail' },
      { path: 'detail', component: MeetingDetailPage },
      { path: 'cancel', component: CancelMeetingPage },
      { path: 'feedback', component: MeetingFeedbackOverviewPage },
    ]),
  ],
})
export class CandidateMeetingModule {}
