/*
 * Joins the integration endpoints and the separate group of removals in one /v1/de service.
 */
import { Injectable } from '@angular/core';
import { boomiIntegration, boomiRemovals } from '../endpoints/integrations';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class BoomiIntegrationDEApi extends deServices({ ...boomiIntegration, ...boomiRemovals }) {}
