import { Injectable } from '@angular/core';
import { timesheets } from '../endpoints/timesheets';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class TimesheetsBEApi extends beServices(timesheets) {}
