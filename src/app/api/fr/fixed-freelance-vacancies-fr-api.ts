/*
 * Offers the fixed freelance vacancy endpoints, which come from a French set alone, as one
 * service.
 */
import { Injectable } from '@angular/core';
import { fixedFreelanceVacanciesFR } from '../endpoints/fixed-freelance-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class FixedFreelanceVacanciesFRApi extends frServices(fixedFreelanceVacanciesFR) {}
