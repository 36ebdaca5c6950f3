import { inject, Injectable } from '@angular/core';
import { map, type Observable } from 'rxjs';
import { CustomersCoreApi } from '#api/core/customers-core-api';
import { UsersRegistrationCoreApi } from '#api/core/users-registration-core-api';
import { AuthenticationGeneralApi } from '#api/general/authentication-general-api';
import { mapLoggedInUser, type LoggedInUser } from './logged-in-user';
import { UserIdentityService } from './user-identity-service';

@Injectable()
export class UserIdentityApiService extends UserIdentityService {
  private readonly authenticationGeneralAPIService = inject(AuthenticationGeneralApi);
  private readonly authenticationCoreAPIService = inject(UsersRegistrationCoreApi);
  private readonly customersCoreAPI = inject(CustomersCoreApi);

  override authoriseUser(): Observable<LoggedInUser> {
    return this.authenticationGeneralAPIService.authenticationGetLoggedInUser().pipe(map(mapLoggedInUser));
  }

  override identifyUser(): Observable<unknown> {
    return this.authenticationCoreAPIService.usersRegistrationGetUserInfo();
  }

  override getLinkedCustomers(userid: number): Observable<unknown> {
    return this.customersCoreAPI.customerUsersGetLinkedCustomers({ userid });
  }
}
