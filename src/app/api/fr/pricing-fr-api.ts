/*
 * Joins timesheet pricing with French pricing in one service; `pricingFR` wins where keys
 * coincide.
 */
import { Injectable } from '@angular/core';
import { pricingFR } from '../endpoints/finance-fr';
import { timesheetsPricing } from '../endpoints/timesheets';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class PricingFRApi extends frServices({ ...timesheetsPricing, ...pricingFR }) {}
