import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidatePlanningPage } from './candidate-planning-page';
import { NewFeedBack } from './new-feedback';

/** The candidate's weeks, and what there is to say of worked days. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: CandidatePlanningPage },
      { path: 'feedback', component: NewFeedBack },
    ]),
  ],
})
export class CandidatePlanningModule {}
