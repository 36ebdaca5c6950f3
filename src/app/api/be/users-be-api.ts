import { Injectable } from '@angular/core';
import { users } from '../endpoints/users';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class UsersBEApi extends beServices(users) {}
