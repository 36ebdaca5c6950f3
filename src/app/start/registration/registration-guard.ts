import { inject } from '@angular/core';
import type { CanActivateFn } from '@angular/router';
import { GeneralRoutes } from '#core/common/app/general-routes';
import { BrxRouter } from '#core/navigation/brx-router';
import type { StartLoginResult } from '#domain/start/start-answers';
import { RegisterController } from './register-controller';
import { readBankUser } from './saved-registration';

/**
 * Opens a question only as a part of a registration. After a reload the saved one goes on. People who had signed in
 * before registering go by the login page: only its guard finds out who they are.
 */
export const registrationGuard: CanActivateFn = async ({ params, url: [page] }) => {
  const ctrl = inject(RegisterController);
  const isOfBank = page.path === 'registerravolastep' && !ctrl.steps.length;
  const bankUser =
    inject(BrxRouter).getCurrentState<{ user?: StartLoginResult['user'] }>()?.user ??
    (isOfBank ? readBankUser() : undefined);
  if (bankUser) await ctrl.startRavolaRegistrationFlow(bankUser);
  else if (ctrl.steps.at(Number(params['nr'] ?? 0))) return true;
  else if (!(await ctrl.resume())) await ctrl.setRoot([GeneralRoutes.login]);
  return false;
};
