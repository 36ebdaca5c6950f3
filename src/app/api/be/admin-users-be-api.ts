import { Injectable } from '@angular/core';
import { adminUsers } from '../endpoints/users';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class AdminUsersBEApi extends beServices(adminUsers) {}
