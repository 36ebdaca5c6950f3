/*
 * Combines the shared blanket contract endpoints with the `blanketContractsBE` set, used here too;
 * the latter wins on equal keys.
 */
import { Injectable } from '@angular/core';
import { blanketContracts } from '../endpoints/blanket-contracts';
import { blanketContractsBE } from '../endpoints/blanket-contracts-be';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketContractsNLApi extends nlServices({ ...blanketContracts, ...blanketContractsBE }) {}
