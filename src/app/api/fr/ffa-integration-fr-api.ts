/*
 * Joins the two shared integration sets with the French one in a single service; a key in a later
 * spread replaces an earlier one.
 */
import { Injectable } from '@angular/core';
import { boomiIntegration, boomiRemovals } from '../endpoints/integrations';
import { ffaIntegrationFR } from '../endpoints/integrations-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class FfaIntegrationFRApi extends frServices({ ...boomiIntegration, ...boomiRemovals, ...ffaIntegrationFR }) {}
