/*
 * Joins fixed interim offers and their details, exported as separate sets, in one Dutch service.
 */
import { Injectable } from '@angular/core';
import { fixedInterimOfferDetails, fixedInterimOffers } from '../endpoints/offers';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedInterimOffersNLApi extends nlServices({
  ...fixedInterimOffers,
  ...fixedInterimOfferDetails,
}) {}
