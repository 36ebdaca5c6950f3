/*
 * Makes the legalValidations endpoints injectable across the app, bound to the /v1/de path.
 */
import { Injectable } from '@angular/core';
import { legalValidations } from '../endpoints/legal-validations';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class LegalValidationsDEApi extends deServices(legalValidations) {}
