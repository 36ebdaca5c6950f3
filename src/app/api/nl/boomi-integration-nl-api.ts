/*
 * Joins the Boomi integration and removal endpoints in one service on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { boomiIntegration, boomiRemovals } from '../endpoints/integrations';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class BoomiIntegrationNLApi extends nlServices({ ...boomiIntegration, ...boomiRemovals }) {}
