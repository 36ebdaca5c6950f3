import { Injectable } from '@angular/core';
import { pricingBE } from '../endpoints/finance-be';
import { timesheetsPricing } from '../endpoints/timesheets';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class PricingBEApi extends beServices({ ...timesheetsPricing, ...pricingBE }) {}
