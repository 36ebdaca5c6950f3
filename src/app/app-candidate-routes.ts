import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';
import { runGuardsInOrder } from './shared/frame/run-guards-in-order';
import { CandidateActivitiesGuard } from './candidate/shell/candidate-activities-guard';
import { CandidateProfileGuard } from './candidate/shell/candidate-profile-guard';
import { CandidateRootGuard } from './candidate/shell/candidate-root-guard';
import { CandidateTabsComponent } from './candidate/shell/candidate-tabs';

const withProfile = [runGuardsInOrder([CandidateProfileGuard])];

export const candidateTabRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home' },
  {
    path: 'home',
    loadChildren: () => import('./candidate/home/candidate-home-module').then((m) => m.CandidateHomeModule),
    canActivate: withProfile,
  },
  {
    path: 'jobs',
    loadChildren: () => import('./candidate/jobs/candidate-jobs-module').then((m) => m.CandidateJobsModule),
    canActivate: withProfile,
  },
  {
    path: 'notifications',
    loadChildren: () => import('./messaging/notifications/notifications-module').then((m) => m.NotificationsModule),
    canActivate: [runGuardsInOrder([CandidateProfileGuard, CandidateActivitiesGuard])],
  },
  {
    path: 'account',
    loadChildren: () => import('./candidate/account/candidate-account-module').then((m) => m.CandidateAccountModule),
    canActivate: withProfile,
  },
  {
    path: 'referral',
    loadChildren: () => import('./candidate/referral/candidate-referral-module').then((m) => m.CandidateReferralModule),
    canActivate: withProfile,
  },
  {
    path: 'vacancies',
    loadChildren: () =>
      import('./candidate/vacancies/vacancies-candidate-module').then((m) => m.VacanciesCandidateModule),
    canActivate: withProfile,
  },
  {
    path: 'applications',
    loadChildren: () =>
      import('./candidate/applications/candidate-applications-module').then((m) => m.CandidateApplicationsModule),
    canActivate: withProfile,
  },
  {
    path: 'planning',
    loadChildren: () => import('./candidate/planning/candidate-planning-module').then((m) => m.CandidatePlanningModule),
    canActivate: withProfile,
  },
  {
    path: 'chat',
    loadChildren: () => import('./messaging/chat/chat-module').then((m) => m.ChatModule),
    canActivate: withProfile,
  },
  {
    path: 'meetings',
    loadChildren: () => import('./candidate/meetings/candidate-meeting-module').then((m) => m.CandidateMeetingModule),
  },
  {
    path: 'interviews',
    loadChildren: () =>
      import('./candidate/interviews/candidate-interview-module').then((m) => m.CandidateInterviewModule),
  },
  {
    path: 'clockinout',
    loadChildren: () =>
      import('./candidate/clockinout/candidate-clock-in-out-module').then((m) => m.CandidateIClockinOutModule),
  },
  {
    path: 'checkins',
    loadChildren: () => import('./candidate/checkins/candidate-check-in-module').then((m) => m.CandidateCheckInModule),
  },
  {
    path: 'follow',
    loadComponent: () => import('./candidate/links/follow-customer-page').then((m) => m.FollowCustomerPage),
    canActivate: withProfile,
  },
  {
    path: 'invitepool',
    loadComponent: () => import('./candidate/links/invite-pool-page').then((m) => m.InvitePoolPage),
    canActivate: withProfile,
  },
  { path: 'success', loadComponent: () => import('./shared/frame/success/success-page').then((m) => m.SuccessPage) },
  {
    path: 'timesheet',
    loadChildren: () =>
      import('./timesheets/candidate/candidate-timesheet-module').then((m) => m.CandidateTimesheetModule),
    canActivate: withProfile,
  },
  {
    path: 'todos',
    loadChildren: () => import('./candidate/todos/candidate-todo-module').then((m) => m.CandidateTodoModule),
  },
];

@NgModule({
  imports: [
    RouterModule.forChild([
      {
        path: '',
        component: CandidateTabsComponent,
        canActivate: [runGuardsInOrder([CandidateRootGuard])],
        children: candidateTabRoutes,
      },
    ]),
  ],
})
export class CandidateTabsModule {}
