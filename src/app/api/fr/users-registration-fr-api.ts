/*
 * Offers the user registration endpoints, kept apart from `users`, on the French configuration.
 */
import { Injectable } from '@angular/core';
import { usersRegistration } from '../endpoints/users';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class UsersRegistrationFRApi extends frServices(usersRegistration) {}
