import { Injectable } from '@angular/core';
import { timesheets } from '../endpoints/timesheets';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class TimesheetsNLApi extends nlServices(timesheets) {}
