import { inject, Injectable } from '@angular/core';
import { AuthenticationService } from '#core/session/authentication-service';

/** The last step of a customer's login: there has to be a token to go on with. */
@Injectable({ providedIn: 'root' })
export class CustomerLoginRedirectService {
  private readonly authenticationService = inject(AuthenticationService);

  async handleCustomer0AuthLogin(_code: string): Promise<{ success: boolean }> {
    return { success: !!(await this.authenticationService.getTokenAsync()) };
  }
}
