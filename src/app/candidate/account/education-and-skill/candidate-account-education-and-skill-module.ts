import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { CertificateDeniedNotificationPage } from './certificates/certificate-denied-notification-page';
import { CertificatesListPage } from './certificates/certificates-list-page';
import { EducationAndSkillPage } from './education-and-skill-page';
import { EditEducationPage } from './educations/edit-education-page';
import { EducationsListPage } from './educations/educations-list-page';
import { AccountHardSkillsPage } from './skills/account-hard-skills-page';
import { AccountLanguagesPage } from './skills/account-languages-page';
import { AccountChooseSoftSkillsPage } from './soft-skills/account-choose-soft-skills-page';
import { AccountEndorsementNotificationPage } from './soft-skills/account-endorsement-notification-page';
import { CandidateQualitiesReviewsEditorPage } from './soft-skills/candidate-qualities-reviews-editor-page';
import { SoftSkillsPage } from './soft-skills/soft-skills-page';
import { AccountWorkExperiencePage } from './work-experience/account-work-experience-page';

@NgModule({
  imports: [
    RouterModule.forChild([
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      { path: 'main', component: EducationAndSkillPage },
      { path: 'languages', component: AccountLanguagesPage },
      { path: 'hard-skills', component: AccountHardSkillsPage },
      { path: 'education', pathMatch: 'full', component: EducationsListPage },
      { path: 'education/edit', component: EditEducationPage },
      { path: 'professional-certifications', component: CertificatesListPage },
      { path: 'certificate-denied-notification', component: CertificateDeniedNotificationPage },
      { path: 'work-experience', component: AccountWorkExperiencePage },
      { path: 'soft-skills', pathMatch: 'full', redirectTo: 'soft-skills/main' },
      { path: 'soft-skills/main', component: SoftSkillsPage },
      { path: 'soft-skills/choose', component: AccountChooseSoftSkillsPage },
      { path: 'soft-skills/reviews', component: CandidateQualitiesReviewsEditorPage },
      { path: 'endorsement-notification', component: AccountEndorsementNotificationPage },
    ]),
  ],
})
export class CandidateAccountEducationAndSkillModule {}
