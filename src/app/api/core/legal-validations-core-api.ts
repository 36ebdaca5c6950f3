import { Injectable } from '@angular/core';
import { legalValidations } from '../endpoints/legal-validations';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class LegalValidationsCoreApi extends coreServices(legalValidations) {}
