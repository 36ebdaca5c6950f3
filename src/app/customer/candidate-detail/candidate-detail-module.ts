import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateDetailPage } from './detail/candidate-detail-page';
import { CandidateCertificatesListPage } from './lists/candidate-certificates-list-page';
import { CandidateEducationsListPage } from './lists/candidate-educations-list-page';
import { CandidateQualitiesReviewsPage } from './lists/candidate-qualities-reviews-page';

/** One candidate as customers see them, and the long lists of their profile. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', component: CandidateDetailPage },
      { path: 'qualities-reviews', component: CandidateQualitiesReviewsPage },
      { path: 'educations', component: CandidateEducationsListPage },
      { path: 'certificates', component: CandidateCertificatesListPage },
    ]),
  ],
})
export class CandidateDetailModule {}
