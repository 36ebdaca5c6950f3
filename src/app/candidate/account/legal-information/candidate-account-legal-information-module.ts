import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';

const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'main' },
  {
    path: 'main',
    loadComponent: () => import('./menu/account-legal-information-page').then((m) => m.AccountLegalInformationPage),
  },
  { path: 'statute', loadComponent: () => import('./statute/account-statute-page').then((m) => m.AccountStatutePage) },
  {
    path: 'statute-fr',
    loadComponent: () => import('./statute-fr/account-statute-fr-page').then((m) => m.AccountStatuteFrPage),
  },
  {
    path: 'proof-of-registration-education',
    loadComponent: () =>
      import('./registration-education/proof-of-registration-education-page').then(
        (m) => m.ProofOfRegistrationEducationPage,
      ),
  },
  {
    path: 'tax-information',
    loadComponent: () =>
      import('./tax-information/candidate-tax-information-page').then((m) => m.CandidateTaxInformationPage),
  },
  {
    path: 'experience-and-pension',
    loadComponent: () =>
      import('./experience-and-pension/candidate-experience-and-pension-page').then(
        (m) => m.CandidateExperienceAndPensionPage,
      ),
  },
  {
    path: 'your-contract',
    loadComponent: () =>
      import('./your-contract/candidate-your-contract-page').then((m) => m.CandidateYourContractPage),
  },
  {
    path: 'certificate-of-good-conduct',
    loadComponent: () =>
      import('./good-conduct/candidate-certificate-of-good-conduct-page').then(
        (m) => m.CandidateCertificateOfGoodConductPage,
      ),
  },
  { path: 'bank', loadComponent: () => import('./bank/account-bank-page').then((m) => m.AccountBankPage) },
  {
    path: 'permits',
    loadComponent: () => import('./permits/candidate-permits-page').then((m) => m.CandidatePermitsPage),
  },
];

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class CandidateAccountLegalInformationModule {}
