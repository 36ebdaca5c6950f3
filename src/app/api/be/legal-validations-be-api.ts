import { Injectable } from '@angular/core';
import { legalValidations } from '../endpoints/legal-validations';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class LegalValidationsBEApi extends beServices(legalValidations) {}
