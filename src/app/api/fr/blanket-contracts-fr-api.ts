/*
 * Merges general and French blanket contract endpoints into one service; on equal names the French
 * entry wins.
 */
import { Injectable } from '@angular/core';
import { blanketContracts } from '../endpoints/blanket-contracts';
import { blanketContractsFR } from '../endpoints/blanket-contracts-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class BlanketContractsFRApi extends frServices({ ...blanketContracts, ...blanketContractsFR }) {}
