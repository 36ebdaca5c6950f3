/*
 * Joins answering interim offers and reading their details, which are separate tables, in one
 * French service.
 */
import { Injectable } from '@angular/core';
import { fixedInterimOfferDetails, fixedInterimOffers } from '../endpoints/offers';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedInterimOffersFRApi extends frServices({
  ...fixedInterimOffers,
  ...fixedInterimOfferDetails,
}) {}
