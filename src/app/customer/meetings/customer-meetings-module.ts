import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { MeetingFeedbackPage } from './feedback/meeting-feedback-page';
import { ScheduleInterviewPage } from './schedule/schedule-interview-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: 'schedule', component: ScheduleInterviewPage },
      { path: 'feedback', component: MeetingFeedbackPage },
    ]),
  ],
})
export class CustomerMeetingsModule {}
