import { Injectable } from '@angular/core';
import { marketingPromos } from '../endpoints/marketing-promos';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class MarketingPromosBEApi extends beServices(marketingPromos) {}
