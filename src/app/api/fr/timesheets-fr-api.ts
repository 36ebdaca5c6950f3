/*
 * Offers the shared timesheet endpoints as a service configured for France.
 */
import { Injectable } from '@angular/core';
import { timesheets } from '../endpoints/timesheets';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class TimesheetsFRApi extends frServices(timesheets) {}
