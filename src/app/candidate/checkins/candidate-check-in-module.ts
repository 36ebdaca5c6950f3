import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CheckinHistoryPage } from './checkin-history-page';
import { CheckinPossibilitiesPage } from './checkin-possibilities-page';

/** Working time as it passes: what can be registered, and what was. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: 'possibilities/:timestamp', component: CheckinPossibilitiesPage },
      { path: 'history', component: CheckinHistoryPage },
    ]),
  ],
})
export class CandidateCheckInModule {}
