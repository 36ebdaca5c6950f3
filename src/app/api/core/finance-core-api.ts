import { Injectable } from '@angular/core';
import { finance } from '../endpoints/finance';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class FinanceCoreApi extends coreServices(finance) {}
