/*
 * Combines general contract, planning and French contract endpoints in one service.
 */
import { Injectable } from '@angular/core';
import { contracts } from '../endpoints/contracts';
import { contractPlanning } from '../endpoints/contracts-by-country';
import { contractsFR } from '../endpoints/contracts-fr';
import { frServices } from './generated-fr-api-module';

/**
 * Spread order matters: contractsFR comes last and wins on equal names.
 */
@Injectable({ providedIn: 'root' })
export class ContractsFRApi extends frServices({ ...contracts, ...contractPlanning, ...contractsFR }) {}
