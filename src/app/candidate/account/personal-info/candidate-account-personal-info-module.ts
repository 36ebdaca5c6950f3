import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';
import { ResidencePermitDEService } from '#domain/documents/residence-permit-de-service';
import { ResidencePermitService } from '#domain/documents/residence-permit-service';
import { WorkPermitDEService } from '#domain/documents/work-permit-de-service';
import { WorkPermitService } from '#domain/documents/work-permit-service';

const routes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: 'main' },
  {
    path: 'main',
    loadComponent: () => import('./menu/candidate-personal-info-page').then((m) => m.CandidatePersonalInfoPage),
  },
  {
    path: 'identity',
    loadComponent: () => import('./identity/candidate-identity-page').then((m) => m.CandidateIdentityPage),
  },
  {
    path: 'biography',
    loadComponent: () => import('./socials/candidate-biography-page').then((m) => m.CandidateBiographyPage),
  },
  {
    path: 'socialnetwork',
    loadComponent: () => import('./socials/candidate-social-network-page').then((m) => m.CandidateSocialNetworkPage),
  },
  {
    path: 'bsn-declaration',
    loadComponent: () => import('./documents/bsn-declaration-page').then((m) => m.BsnDeclarationPage),
  },
  {
    path: 'social-security',
    loadComponent: () =>
      import('./documents/candidate-social-security-page').then((m) => m.CandidateSocialSecurityPage),
  },
  {
    path: 'certificatesandpermits',
    loadChildren: () =>
      import('./certificatesandpermits/candidate-permits-routing-module').then((m) => m.CandidatePermitsRoutingModule),
  },
];

/** The way to an identity document also leads to the permits. */
@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [WorkPermitService, WorkPermitDEService, ResidencePermitService, ResidencePermitDEService],
})
export class CandidateAccountPersonalInfoModule {}
