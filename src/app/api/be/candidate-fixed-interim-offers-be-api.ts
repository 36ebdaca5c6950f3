import { Injectable } from '@angular/core';
import { fixedInterimOffers } from '../endpoints/offers';
import { fixedInterimOfferDetailsBE } from '../endpoints/vacancies-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateFixedInterimOffersBEApi extends beServices({
  ...fixedInterimOffers,
  ...fixedInterimOfferDetailsBE,
}) {}
