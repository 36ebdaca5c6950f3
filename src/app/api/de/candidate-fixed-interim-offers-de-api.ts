/*
 * Joins the fixed interim offers and their details, two endpoint groups, in one service for
 * /v1/de.
 */
import { Injectable } from '@angular/core';
import { fixedInterimOfferDetails, fixedInterimOffers } from '../endpoints/offers';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedInterimOffersDEApi extends deServices({
  ...fixedInterimOffers,
  ...fixedInterimOfferDetails,
}) {}
