import { Injectable } from '@angular/core';
import { users } from '../endpoints/users';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class UsersNLApi extends nlServices(users) {}
