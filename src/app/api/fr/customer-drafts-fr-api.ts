/*
 * Offers the customer draft endpoints as a root-provided service on the French configuration.
 */
import { Injectable } from '@angular/core';
import { customerDrafts } from '../endpoints/customer-drafts';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerDraftsFRApi extends frServices(customerDrafts) {}
