import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';
import { runGuardsInOrder } from './shared/frame/run-guards-in-order';
import { CustomerProfileGuard } from './customer/shell/customer-profile-guard';
import { CustomerRootGuard } from './customer/shell/customer-root-guard';
import { CustomerTabsComponent } from './customer/shell/customer-tabs';

const withProfile = [runGuardsInOrder([CustomerProfileGuard])];

const customerTabRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'home' },
  {
    path: 'home',
    loadChildren: () => import('./customer/home/customer-home-module').then((m) => m.CustomerHomeModule),
    canActivate: withProfile,
  },
  {
    path: 'account',
    canActivate: withProfile,
    children: [
      { path: '', pathMatch: 'full', redirectTo: 'main' },
      {
        path: 'main',
        loadComponent: () => import('./customer/account/menu/customer-account-page').then((m) => m.CustomerAccountPage),
      },
      {
        path: 'reviews',
        loadChildren: () =>
          import('./customer/account/reviews/customer-account-review-module').then(
            (m) => m.CustomerAccountReviewModule,
          ),
      },
      {
        path: 'labels',
        loadChildren: () =>
          import('./customer/account/labels/customer-account-label-module').then((m) => m.CustomerAccountLabelModule),
      },
      {
        path: 'teams',
        loadChildren: () => import('./customer/account/teams/customer-teams-module').then((m) => m.CustomerTeamsModule),
      },
      {
        path: 'personal-info',
        loadChildren: () =>
          import('./customer/account/personal-info/customer-account-personal-info-module').then(
            (m) => m.CustomerAccountPersonalInfoModule,
          ),
      },
      {
        path: 'company-info',
        loadChildren: () =>
          import('./customer/account/company-info/customer-account-company-info-module').then(
            (m) => m.CustomerAccountCompanyInfoModule,
          ),
      },
      {
        path: 'settings',
        loadChildren: () =>
          import('./customer/account/settings/customer-account-settings-module').then(
            (m) => m.CustomerAccountSettingsModule,
          ),
      },
      {
        path: 'support-terms',
        loadChildren: () =>
          import('./customer/account/support-terms/customer-account-support-terms-module').then(
            (m) => m.CustomerAccountSupportTermsModule,
          ),
      },
    ],
  },
  {
    path: 'notifications',
    loadChildren: () => import('./messaging/notifications/notifications-module').then((m) => m.NotificationsModule),
    canActivate: withProfile,
  },
  {
    path: 'job-manage',
    loadChildren: () => import('./customer/job-manage/job-manage-module').then((m) => m.JobManageModule),
    canActivate: withProfile,
  },
  {
    path: 'shift-manage',
    loadChildren: () => import('./customer/shift-manage/shift-manage-module').then((m) => m.ShiftManageModule),
    canActivate: withProfile,
  },
  {
    path: 'payment',
    loadChildren: () => import('./customer/payment/customer-payment-module').then((m) => m.CustomerPaymentModule),
    canActivate: withProfile,
  },
  {
    path: 'todos',
    loadChildren: () => import('./customer/todos/customer-todo-module').then((m) => m.CustomerTodoModule),
    canActivate: withProfile,
  },
  {
    path: 'pool',
    loadChildren: () => import('./customer/pool/customer-pool-module').then((m) => m.CustomerPoolModule),
    canActivate: withProfile,
  },
  {
    path: 'job-create',
    loadChildren: () => import('./customer/job-create/job-create-module').then((m) => m.JobCreateModule),
    canActivate: withProfile,
  },
  { path: 'job-create-v2', redirectTo: 'job-create' },
  {
    path: 'chat',
    loadChildren: () => import('./messaging/chat/chat-module').then((m) => m.ChatModule),
    canActivate: withProfile,
  },
  {
    path: 'candidate-detail',
    loadChildren: () =>
      import('./customer/candidate-detail/candidate-detail-module').then((m) => m.CandidateDetailModule),
    canActivate: withProfile,
  },
  { path: 'success', loadComponent: () => import('./shared/frame/success/success-page').then((m) => m.SuccessPage) },
  {
    path: 'referral',
    loadComponent: () =>
      import('./customer/referral/customer-invite-friends-page').then((m) => m.CustomerInviteFriendsPage),
    canActivate: withProfile,
  },
  {
    path: 'meetings',
    loadChildren: () => import('./customer/meetings/customer-meetings-module').then((m) => m.CustomerMeetingsModule),
    canActivate: withProfile,
  },
  // Weeks are planned in a dialog over the home.
  { path: 'blanket-planning', redirectTo: 'home' },
  { path: 'validate', redirectTo: 'home' },
  {
    path: 'timesheet',
    loadChildren: () =>
      import('./timesheets/customer/customer-timesheet-module').then((m) => m.CustomerTimesheetModule),
    canActivate: withProfile,
  },
];

@NgModule({
  imports: [
    RouterModule.forChild([
      {
        path: '',
        component: CustomerTabsComponent,
        canActivate: [runGuardsInOrder([CustomerRootGuard])],
        children: customerTabRoutes,
      },
    ]),
  ],
})
export class CustomerTabsModule {}
