import { Injectable } from '@angular/core';
import { legalValidations } from '../endpoints/legal-validations';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class LegalValidationsNLApi extends nlServices(legalValidations) {}
