/*
 * Offers the authentication endpoints on the general configuration, whose base path names no
 * country.
 */
import { Injectable } from '@angular/core';
import { authentication } from '../endpoints/system';
import { generalServices } from './generated-general-api-module';

@Injectable({ providedIn: 'root' })
export class AuthenticationGeneralApi extends generalServices(authentication) {}
