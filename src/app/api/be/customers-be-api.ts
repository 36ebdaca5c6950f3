import { Injectable } from '@angular/core';
import { customers } from '../endpoints/customers';
import { customerContractSettings } from '../endpoints/contracts-by-country';
import { customersBE } from '../endpoints/customers-be';
import { customerProfile } from '../endpoints/customers-by-country';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CustomersBEApi extends beServices({
  ...customers,
  ...customerProfile,
  ...customersBE,
  ...customerContractSettings,
}) {}
