/*
 * Offers the customer draft endpoints as a root-provided service on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { customerDrafts } from '../endpoints/customer-drafts';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerDraftsNLApi extends nlServices(customerDrafts) {}
