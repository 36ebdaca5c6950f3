/*
 * Offers the French testing endpoints as a root-provided injectable service.
 */
import { Injectable } from '@angular/core';
import { testingFR } from '../endpoints/testing-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class TestingFRApi extends frServices(testingFR) {}
