import { Injectable } from '@angular/core';
import { adminUsers } from '../endpoints/users';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class AdminUsersCoreApi extends coreServices(adminUsers) {}
