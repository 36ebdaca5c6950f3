/*
 * Wraps the timesheets endpoints in a root-provided service whose base comes from coreServices.
 */
import { Injectable } from '@angular/core';
import { timesheets } from '../endpoints/timesheets';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class TimesheetsCoreApi extends coreServices(timesheets) {}
