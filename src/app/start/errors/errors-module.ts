import type { Routes } from '@angular/router';
import { GoToFerrowaPage } from './go-to-ferrowa-page';
import { NoNetworkPage } from './no-network-page';
import { SomethingWentWrongPage } from './something-went-wrong-page';
import { UpdateAppPage } from './update-app-page';
import { UserExistsPage } from './user-exists-page';

/** The screens that open when nothing else can. */
export const ErrorsModule: Routes = [
  { path: 'no-network', component: NoNetworkPage },
  { path: 'something-went-wrong', component: SomethingWentWrongPage },
  { path: 'update', component: UpdateAppPage },
  { path: 'go-to-ferrowa-app', component: GoToFerrowaPage },
  { path: 'user-exists', component: UserExistsPage },
];
