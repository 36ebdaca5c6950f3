/*
 * Offers the timesheets endpoints for /v1/de, with pricing kept elsewhere.
 */
import { Injectable } from '@angular/core';
import { timesheets } from '../endpoints/timesheets';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class TimesheetsDEApi extends deServices(timesheets) {}
