import { Injectable } from '@angular/core';
import { boomiIntegration } from '../endpoints/integrations';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class BoomiIntegrationCoreApi extends coreServices(boomiIntegration) {}
