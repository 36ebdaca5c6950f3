/*
 * Offers the admin user endpoints as a service configured for the Netherlands.
 */
import { Injectable } from '@angular/core';
import { adminUsers } from '../endpoints/users';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class AdminUsersNLApi extends nlServices(adminUsers) {}
