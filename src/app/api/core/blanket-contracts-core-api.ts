import { Injectable } from '@angular/core';
import { blanketContracts } from '../endpoints/blanket-contracts';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketContractsCoreApi extends coreServices(blanketContracts) {}
