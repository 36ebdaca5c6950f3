import { inject, Injectable } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';

/** Changes a customer's e-mail address: it counts once the code that was mailed there is right. */
@Injectable({ providedIn: 'root' })
export class AccountEmailService {
  private readonly api = inject(CustomersCoreApi);

  startChangeEmailFlow(id: number, email: string): Observable<unknown> {
    return this.api.customerEmailStartCustomerEmailChange({
      id,
      candidatesEmailStartEmailVerificationUserRequest: { email },
    });
  }

  resendVerificationCode(id: number): Observable<unknown> {
    return this.api.customerEmailResendCustomerEmailVerification({ id });
  }

  validateVerificationCode(id: number, code: string, email: string): Observable<boolean> {
    return this.api
      .customerEmailVerifyCustomerEmailChange({ id, customerEmailVerifyCustomerEmailChangeRequest: { code, email } })
      .pipe(map(({ isValid }) => isValid));
  }
}
