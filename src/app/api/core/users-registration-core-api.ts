/*
 * Provides the usersRegistration endpoints as a service of their own, apart from UsersCoreApi.
 */
import { Injectable } from '@angular/core';
import { usersRegistration } from '../endpoints/users';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class UsersRegistrationCoreApi extends coreServices(usersRegistration) {}
