/*
 * Makes the systemStatus endpoints injectable across the app, with coreServices building the base
 * class.
 */
import { Injectable } from '@angular/core';
import { systemStatus } from '../endpoints/system';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class SystemStatusCoreApi extends coreServices(systemStatus) {}
