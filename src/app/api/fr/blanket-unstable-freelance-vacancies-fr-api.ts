/*
 * Provides the unstable freelance blanket vacancy endpoints for France as a service shared through
 * the root injector.
 */
import { Injectable } from '@angular/core';
import { blanketUnstableFreelanceVacanciesFR } from '../endpoints/blanket-freelance-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketUnstableFreelanceVacanciesFRApi extends frServices(blanketUnstableFreelanceVacanciesFR) {}
