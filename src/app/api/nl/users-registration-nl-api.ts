import { Injectable } from '@angular/core';
import { usersRegistration } from '../endpoints/users';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class UsersRegistrationNLApi extends nlServices(usersRegistration) {}
