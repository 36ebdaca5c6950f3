import { Injectable } from '@angular/core';
import { GeneralRoutes } from '../../core/common/general-routes';
import { BaseController } from '../../core/pages/base-controller';

/** Leads a newcomer from the first question to an account. */
@Injectable({ providedIn: 'root' })
export class RegisterController extends BaseController {
  /** The person has chosen country and role already. */
  userDidOnboarding = false;

  async openRegisterScreen(): Promise<void> {
    await this.navManager.general.goTo(GeneralRoutes.registerdomainselect);
  }

  goToLogin(): Promise<void> {
    return this.setRoot([GeneralRoutes.login]);
  }
}
