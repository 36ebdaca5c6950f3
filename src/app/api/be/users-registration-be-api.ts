import { Injectable } from '@angular/core';
import { usersRegistration } from '../endpoints/users';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class UsersRegistrationBEApi extends beServices(usersRegistration) {}
