/*
 * Provides the stable freelance blanket contract endpoints for France as a service shared through
 * the root injector.
 */
import { Injectable } from '@angular/core';
import { blanketStableFreelanceContractsFR } from '../endpoints/blanket-freelance-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketStableFreelanceContractsFRApi extends frServices(blanketStableFreelanceContractsFR) {}
