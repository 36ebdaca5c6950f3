/*
 * Offers the fixed freelance offer endpoints as a service on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { fixedFreelanceOffers } from '../endpoints/offers';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedFreelanceOffersNLApi extends nlServices(fixedFreelanceOffers) {}
