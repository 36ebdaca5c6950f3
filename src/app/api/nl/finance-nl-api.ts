/*
 * Offers the shared finance endpoints, without additions, on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { finance } from '../endpoints/finance';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class FinanceNLApi extends nlServices(finance) {}
