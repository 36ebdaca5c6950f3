import { Injectable } from '@angular/core';
import { fixedInterimOffers } from '../endpoints/offers';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedInterimOffersCoreApi extends coreServices(fixedInterimOffers) {}
