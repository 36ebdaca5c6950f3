/*
 * Gathers general contract endpoints, planning, settings and Dutch additions in one service.
 * `contractsNL` comes last, so it overrides equal keys before it.
 */
import { Injectable } from '@angular/core';
import { contracts } from '../endpoints/contracts';
import { contractPlanning, contractSettings } from '../endpoints/contracts-by-country';
import { contractsNL } from '../endpoints/customers-nl';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class ContractsNLApi extends nlServices({
  ...contracts,
  ...contractPlanning,
  ...contractSettings,
  ...contractsNL,
}) {}
