/*
 * Offers the timesheet pricing endpoints by themselves, as a service on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { timesheetsPricing } from '../endpoints/timesheets';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerTimesheetsPricingNLApi extends nlServices(timesheetsPricing) {}
