/*
 * Wraps the marketingPromos endpoints in a root-provided service for /v1/de.
 */
import { Injectable } from '@angular/core';
import { marketingPromos } from '../endpoints/marketing-promos';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class MarketingPromosDEApi extends deServices(marketingPromos) {}
