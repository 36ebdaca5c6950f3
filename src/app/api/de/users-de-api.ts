/*
 * Gives the app one injectable users service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { users } from '../endpoints/users';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class UsersDEApi extends deServices(users) {}
