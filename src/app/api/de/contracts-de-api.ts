/*
 * Merges four groups of contract endpoints into one /v1/de service; contractsDE is spread last, so
 * its definition wins on an equal name.
 */
import { Injectable } from '@angular/core';
import { contracts } from '../endpoints/contracts';
import { contractPlanning, contractSettings } from '../endpoints/contracts-by-country';
import { contractsDE } from '../endpoints/customers-de';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class ContractsDEApi extends deServices({
  ...contracts,
  ...contractPlanning,
  ...contractSettings,
  ...contractsDE,
}) {}
