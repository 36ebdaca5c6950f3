/*
 * Provides the usersRegistration endpoints for /v1/de, apart from those in UsersDEApi.
 */
import { Injectable } from '@angular/core';
import { usersRegistration } from '../endpoints/users';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class UsersRegistrationDEApi extends deServices(usersRegistration) {}
