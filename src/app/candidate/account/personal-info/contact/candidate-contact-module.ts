import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateAddressPage } from './candidate-address-page';
import { CandidateEmailPage } from './candidate-email-page';
import { CandidateMobilePage } from './candidate-mobile-page';
import { CandidateNamePage } from './candidate-name-page';

/** How candidates are called, and how to reach them. */
@NgModule({
  imports: [
    RouterModule.forChild([
      { path: 'name', component: CandidateNamePage },
      { path: 'mobile', component: CandidateMobilePage },
      { path: 'email', component: CandidateEmailPage },
      { path: 'address', component: CandidateAddressPage },
    ]),
  ],
})
export class CandidateContactModule {}
