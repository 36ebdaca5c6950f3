import { Injectable } from '@angular/core';
import { customerDrafts } from '../endpoints/customer-drafts';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerDraftsBEApi extends beServices(customerDrafts) {}
