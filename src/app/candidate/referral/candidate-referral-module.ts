import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateInviteFriendsPage } from './candidate-invite-friends-page';
import { EndorseCandidatePage } from './endorse-candidate-page';
import { EndorseSuccessCandidatePage } from './endorse-success-candidate-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', component: CandidateInviteFriendsPage },
      { path: ':candidate_id/endorse', component: EndorseCandidatePage },
      { path: 'success', component: EndorseSuccessCandidatePage },
    ]),
  ],
})
export class CandidateReferralModule {}
