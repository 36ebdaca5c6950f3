import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { ClockInOutComponent } from './clock-in-out-component';
import { ClockOutDetailComponent } from './clock-out-detail-component';
import { ClockOutSuccessComponent } from './clock-out-success-component';
import { FeedbackRatingComponent } from './feedback-rating-component';

/** From the running shift to the pay. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: ClockInOutComponent },
      { path: 'detail', component: ClockOutDetailComponent },
      { path: 'confirm', component: ClockOutDetailComponent },
      { path: 'feedback', component: FeedbackRatingComponent },
      { path: 'success', component: ClockOutSuccessComponent },
    ]),
  ],
})
export class CandidateIClockinOutModule {}
