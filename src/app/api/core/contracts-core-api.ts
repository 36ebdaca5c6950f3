import { Injectable } from '@angular/core';
import { contracts } from '../endpoints/contracts';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class ContractsCoreApi extends coreServices(contracts) {}
