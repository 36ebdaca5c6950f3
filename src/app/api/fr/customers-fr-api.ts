/*
 * Merges three endpoint sets into one root-provided French customer service. On a shared key the
 * later spread wins, so `customersFR` comes last.
 */
import { Injectable } from '@angular/core';
import { customers } from '../endpoints/customers';
import { customerRecords } from '../endpoints/customers-by-country';
import { customersFR } from '../endpoints/customers-fr';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CustomersFRApi extends frServices({
  ...customers,
  ...customerRecords,
  ...customersFR,
}) {}
