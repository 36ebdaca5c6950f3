/*
 * Offers the Lokalise webhook endpoints as a root-provided service on the general configuration.
 */
import { Injectable } from '@angular/core';
import { lokaliseWebhook } from '../endpoints/system';
import { generalServices } from './generated-general-api-module';

@Injectable({ providedIn: 'root' })
export class LokaliseWebhookGeneralApi extends generalServices(lokaliseWebhook) {}
