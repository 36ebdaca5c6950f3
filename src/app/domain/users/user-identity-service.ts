import { Injectable } from '@angular/core';
import { EMPTY, type Observable } from 'rxjs';
import type { LoggedInUser } from './logged-in-user';

/** Who is behind the session. It knows nobody until a module provides `UserIdentityApiService` for it. */
@Injectable({ providedIn: 'root' })
export class UserIdentityService {
  authoriseUser(): Observable<LoggedInUser> {
    return EMPTY;
  }

  /** What the backend says about somebody who may not have registered yet. */
  identifyUser(): Observable<unknown> {
    return EMPTY;
  }

  getLinkedCustomers(_userId: number): Observable<unknown> {
    return EMPTY;
  }
}
