import { Injectable } from '@angular/core';
import { timesheetsPricing } from '../endpoints/timesheets';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerTimesheetsPricingCoreApi extends coreServices(timesheetsPricing) {}
