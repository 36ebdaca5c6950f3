import { Injectable } from '@angular/core';
import { contracts } from '../endpoints/contracts';
import { contractsBE } from '../endpoints/contracts-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class ContractsBEApi extends beServices({ ...contracts, ...contractsBE }) {}
