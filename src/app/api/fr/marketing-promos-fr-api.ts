/*
 * Offers the marketing promo endpoints as a root-provided service under the French configuration.
 */
import { Injectable } from '@angular/core';
import { marketingPromos } from '../endpoints/marketing-promos';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class MarketingPromosFRApi extends frServices(marketingPromos) {}
