/*
 * Exposes the admin user endpoints as an injectable service for France.
 */
import { Injectable } from '@angular/core';
import { adminUsers } from '../endpoints/users';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class AdminUsersFRApi extends frServices(adminUsers) {}
