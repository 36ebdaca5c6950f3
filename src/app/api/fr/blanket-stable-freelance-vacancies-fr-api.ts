/*
 * Provides the stable freelance blanket vacancy endpoints for France as a service shared through
 * the root injector.
 */
import { Injectable } from '@angular/core';
import { blanketStableFreelanceVacanciesFR } from '../endpoints/blanket-freelance-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketStableFreelanceVacanciesFRApi extends frServices(blanketStableFreelanceVacanciesFR) {}
