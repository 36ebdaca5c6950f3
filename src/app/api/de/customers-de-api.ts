/*
 * Merges four groups of customer endpoints into one /v1/de service; customersDE is spread last, so
 * its definition wins on an equal name.
 */
import { Injectable } from '@angular/core';
import { customers } from '../endpoints/customers';
import { customerProfile, customerRecords } from '../endpoints/customers-by-country';
import { customersDE } from '../endpoints/customers-de';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CustomersDEApi extends deServices({
  ...customers,
  ...customerRecords,
  ...customerProfile,
  ...customersDE,
}) {}
