/*
 * Merges the blanketContracts and blanketContractsBE endpoints into one service for /v1/de; on
 * equal names the latter wins.
 */
import { Injectable } from '@angular/core';
import { blanketContracts } from '../endpoints/blanket-contracts';
import { blanketContractsBE } from '../endpoints/blanket-contracts-be';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketContractsDEApi extends deServices({ ...blanketContracts, ...blanketContractsBE }) {}
