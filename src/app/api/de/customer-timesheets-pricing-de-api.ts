/*
 * Serves the timesheetsPricing endpoints for /v1/de, apart from those in TimesheetsDEApi.
 */
import { Injectable } from '@angular/core';
import { timesheetsPricing } from '../endpoints/timesheets';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerTimesheetsPricingDEApi extends deServices(timesheetsPricing) {}
