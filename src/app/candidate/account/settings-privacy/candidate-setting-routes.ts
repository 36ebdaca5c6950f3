import type { Routes } from '@angular/router';
import { CandidateAppLanguagePage } from './candidate-app-language-page';
import { CandidateForgetMePage } from './candidate-forget-me-page';
import { CandidateNotificationsPage } from './candidate-notifications-page';
import { CandidatePasswordPage } from './candidate-password-page';

/** The screens to which both menus of the candidate's settings lead. */
export const candidateSettingRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'main' },
  { path: 'applanguage', component: CandidateAppLanguagePage },
  { path: 'forgetaboutme', component: CandidateForgetMePage },
  { path: 'notifications', component: CandidateNotificationsPage },
  { path: 'password', component: CandidatePasswordPage },
];
