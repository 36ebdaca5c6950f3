/*
 * Gives the app one injectable service for the users endpoints.
 */
import { Injectable } from '@angular/core';
import { users } from '../endpoints/users';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class UsersCoreApi extends coreServices(users) {}
