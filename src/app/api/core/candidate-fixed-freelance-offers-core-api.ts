import { Injectable } from '@angular/core';
import { fixedFreelanceOffers } from '../endpoints/offers';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedFreelanceOffersCoreApi extends coreServices(fixedFreelanceOffers) {}
