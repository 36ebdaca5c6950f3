import { Injectable } from '@angular/core';
import { customers } from '../endpoints/customers';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CustomersCoreApi extends coreServices({
  ...customers,
}) {}
