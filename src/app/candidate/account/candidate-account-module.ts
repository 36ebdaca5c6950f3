import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';

const contact = () => import('./personal-info/contact/candidate-contact-module').then((m) => m.CandidateContactModule);
const personalInfo = () =>
  import('./personal-info/candidate-account-personal-info-module').then((m) => m.CandidateAccountPersonalInfoModule);
const permits = () =>
  import('./personal-info/certificatesandpermits/candidate-permits-routing-module').then(
    (m) => m.CandidatePermitsRoutingModule,
  );
const workPreferences = () =>
  import('./work-preferences/candidate-account-work-preferences-module').then(
    (m) => m.CandidateAccountWorkPreferencesModule,
  );
const educationAndSkill = () =>
  import('./education-and-skill/candidate-account-education-and-skill-module').then(
    (m) => m.CandidateAccountEducationAndSkillModule,
  );
const settings = () =>
  import('./settings-privacy/candidate-account-settings-module').then((m) => m.CandidateAccountSettingsModule);
const settingsPrivacy = () =>
  import('./settings-privacy/candidate-account-settings-privacy-module').then(
    (m) => m.CandidateAccountSettingsPrivacyModule,
  );
const invoices = () =>
  import('./invoices/candidate-freelance-invoice-module').then((m) => m.CandidateFreelanceInvoiceModule);
const vehiclesAndEquipments = () =>
  import('./vehicles-and-equipments/candidate-account-vehicles-and-equipments-module').then(
    (m) => m.CandidateAccountVehiclesAndEquipmentsModule,
  );
const legalInformation = () =>
  import('./legal-information/candidate-account-legal-information-module').then(
    (m) => m.CandidateAccountLegalInformationModule,
  );

const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'main' },
  { path: 'main', loadComponent: () => import('./menu/candidate-account-page').then((m) => m.CandidateAccountPage) },
  { path: 'personal-info', loadChildren: contact },
  { path: 'personal-info', loadChildren: personalInfo },
  { path: 'work-preferences', loadChildren: workPreferences },
  { path: 'education-and-skill', loadChildren: educationAndSkill },
  { path: 'settings', loadChildren: settings },
  { path: 'settings-privacy', loadChildren: settingsPrivacy },
  { path: 'invoices', loadChildren: invoices },
  {
    path: 'support',
    loadComponent: () => import('./support/candidate-support-page').then((m) => m.CandidateSupportPage),
  },
  {
    path: 'reviews',
    loadComponent: () => import('./reviews/candidate-reviews-page').then((m) => m.CandidateReviewsPage),
  },
  {
    path: 'profile-picture',
    loadComponent: () =>
      import('./profile-picture/account-profile-picture-page').then((m) => m.AccountProfilePicturePage),
  },
  { path: 'vehicles-and-equipments', loadChildren: vehiclesAndEquipments },
  { path: 'legal-information', loadChildren: legalInformation },

  // Older links name a screen without its section.
  ...[educationAndSkill, vehiclesAndEquipments, settingsPrivacy, legalInformation, workPreferences, permits].map(
    (loadChildren) => ({ path: '', loadChildren }),
  ),
];

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class CandidateAccountModule {}
