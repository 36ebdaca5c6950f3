import { Injectable } from '@angular/core';
import { marketingPromos } from '../endpoints/marketing-promos';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class MarketingPromosNLApi extends nlServices(marketingPromos) {}
