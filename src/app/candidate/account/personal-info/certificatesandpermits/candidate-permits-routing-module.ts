/*
 * Routes the permits menu, the licences page and the certificate of good conduct. The pages are
 * imported directly, so they arrive together with this module, unlike the sibling routes of
 * personal information that load page by page.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CandidateCertificateOfGoodConductPage } from '#candidate/account/legal-information/good-conduct/candidate-certificate-of-good-conduct-page';
import { AccountDriversLicencePage } from './account-drivers-licence-page';
import { CandidatePermitsMenuPage } from './candidate-permits-menu-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: CandidatePermitsMenuPage },
      { path: 'drivers-licence', component: AccountDriversLicencePage },
      { path: 'goodconduct-certificate', component: CandidateCertificateOfGoodConductPage },
    ]),
  ],
})
export class CandidatePermitsRoutingModule {}
