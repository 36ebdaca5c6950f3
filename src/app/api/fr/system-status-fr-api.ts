/*
 * Offers the system status endpoints as a root-provided service on the French configuration.
 */
import { Injectable } from '@angular/core';
import { systemStatus } from '../endpoints/system';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class SystemStatusFRApi extends frServices(systemStatus) {}
