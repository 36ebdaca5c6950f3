/*
 * Offers the shared user endpoints as a service configured for France.
 */
import { Injectable } from '@angular/core';
import { users } from '../endpoints/users';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class UsersFRApi extends frServices(users) {}
