import { Injectable } from '@angular/core';
import { fixedFreelanceOffers } from '../endpoints/offers';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedFreelanceOffersBEApi extends beServices(fixedFreelanceOffers) {}
