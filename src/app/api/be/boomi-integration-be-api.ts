import { Injectable } from '@angular/core';
import { boomiIntegration, boomiRemovals } from '../endpoints/integrations';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class BoomiIntegrationBEApi extends beServices({ ...boomiIntegration, ...boomiRemovals }) {}
