/*
 * Makes the finance endpoints injectable across the app for /v1/de.
 */
import { Injectable } from '@angular/core';
import { finance } from '../endpoints/finance';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class FinanceDEApi extends deServices(finance) {}
