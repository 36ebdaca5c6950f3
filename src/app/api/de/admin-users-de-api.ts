/*
 * Offers the adminUsers endpoints as a root-provided service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { adminUsers } from '../endpoints/users';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class AdminUsersDEApi extends deServices(adminUsers) {}
