import { inject, Injectable } from '@angular/core';
import { type Observable, map } from 'rxjs';
import { CandidatesCoreApi } from '#api/core/candidates-core-api';

/** Changes a candidate's e-mail address: it counts once the code that was mailed there is right. */
@Injectable({ providedIn: 'root' })
export class CandidateEmailService {
  private readonly api = inject(CandidatesCoreApi);

  startEmailVerification(id: number, email: string): Observable<boolean> {
    return this.api
      .candidatesEmailStartEmailVerificationUser({ id, candidatesEmailStartEmailVerificationUserRequest: { email } })
      .pipe(map(({ success }) => success));
  }

  resendEmailVerification(id: number): Observable<unknown> {
    return this.api.candidatesEmailResendEmailVerification({ id });
  }

  updateEmail(id: number, code: string, email: string): Observable<boolean> {
    return this.api
      .candidatesEmailUpdateEmail({ id, customerEmailVerifyCustomerEmailChangeRequest: { code, email } })
      .pipe(map(({ success }) => success));
  }
}
