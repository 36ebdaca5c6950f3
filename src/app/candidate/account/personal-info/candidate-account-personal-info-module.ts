/*
 * Maps the paths of a candidate's personal information to their pages. Each page is brought in by
 * a dynamic import, so its code is fetched when the router needs it and not along with this
 * module.
 */
import { NgModule } from '@angular/core';
import { RouterModule, type Routes } from '@angular/router';

/**
 * An empty path is a prefix of every address, so without pathMatch 'full' the redirect would catch
 * the other paths as well.
 */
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
    // These child routes continue the path, as in certificatesandpermits/drivers-licence.
    loadChildren: () =>
      import('./certificatesandpermits/candidate-permits-routing-module').then((m) => m.CandidatePermitsRoutingModule),
  },
];

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class CandidateAccountPersonalInfoModule {}
