import { Injectable } from '@angular/core';
import { marketingPromos } from '../endpoints/marketing-promos';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class MarketingPromosCoreApi extends coreServices(marketingPromos) {}
