/*
 * Offers the legal validation endpoints as an injectable service bound to the French
 * configuration.
 */
import { Injectable } from '@angular/core';
import { legalValidations } from '../endpoints/legal-validations';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class LegalValidationsFRApi extends frServices(legalValidations) {}
