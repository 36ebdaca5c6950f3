/*
 * Offers the system message endpoints as a root-provided service on the general configuration.
 */
import { Injectable } from '@angular/core';
import { systemMessages } from '../endpoints/system';
import { generalServices } from './generated-general-api-module';

@Injectable({ providedIn: 'root' })
export class SystemMessagesGeneralApi extends generalServices(systemMessages) {}
