/*
 * Merges five endpoint sets, among them the customer's contract settings, into one Dutch service.
 * Keep `customersNL` last if its entries are to win on equal keys.
 */
import { Injectable } from '@angular/core';
import { customers } from '../endpoints/customers';
import { customerContractSettings } from '../endpoints/contracts-by-country';
import { customerProfile, customerRecords } from '../endpoints/customers-by-country';
import { customersNL } from '../endpoints/customers-nl';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CustomersNLApi extends nlServices({
  ...customers,
  ...customerRecords,
  ...customerProfile,
  ...customerContractSettings,
  ...customersNL,
}) {}
