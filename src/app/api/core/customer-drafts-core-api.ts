import { Injectable } from '@angular/core';
import { customerDrafts } from '../endpoints/customer-drafts';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerDraftsCoreApi extends coreServices(customerDrafts) {}
