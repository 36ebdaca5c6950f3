/*
 * Offers the fixedFreelanceOffers endpoints, a single group without separate details, for /v1/de.
 */
import { Injectable } from '@angular/core';
import { fixedFreelanceOffers } from '../endpoints/offers';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedFreelanceOffersDEApi extends deServices(fixedFreelanceOffers) {}
