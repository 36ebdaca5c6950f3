/*
 * Exposes the systemStatus endpoints for /v1/de as a root-provided service.
 */
import { Injectable } from '@angular/core';
import { systemStatus } from '../endpoints/system';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class SystemStatusDEApi extends deServices(systemStatus) {}
