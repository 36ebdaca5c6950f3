import { Injectable } from '@angular/core';
import { blanketContracts } from '../endpoints/blanket-contracts';
import { blanketContractsBE } from '../endpoints/blanket-contracts-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketContractsBEApi extends beServices({ ...blanketContracts, ...blanketContractsBE }) {}
