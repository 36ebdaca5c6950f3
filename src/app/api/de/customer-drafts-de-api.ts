/*
 * Offers the customerDrafts endpoints as a root-provided service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { customerDrafts } from '../endpoints/customer-drafts';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CustomerDraftsDEApi extends deServices(customerDrafts) {}
