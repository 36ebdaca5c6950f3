/*
 * Builds the French finance service from shared and French endpoints; `financeFR` wins on equal
 * keys.
 */
import { Injectable } from '@angular/core';
import { finance } from '../endpoints/finance';
import { financeFR } from '../endpoints/finance-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class FinanceFRApi extends frServices({ ...finance, ...financeFR }) {}
