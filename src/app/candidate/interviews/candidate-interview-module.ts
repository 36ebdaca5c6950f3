import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { InterviewCalendarPage } from './interview-calendar-page';
import { InterviewConfirmationPage } from './interview-confirmation-page';
import { InterviewDetailPage } from './interview-detail-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'calendar' },
      { path: 'calendar', component: InterviewCalendarPage },
      { path: 'detail', component: InterviewDetailPage },
      { path: 'confirmation', component: InterviewConfirmationPage },
    ]),
  ],
})
export class CandidateInterviewModule {}
