/*
 * Puts fixed freelance offers and French contract endpoints behind one injectable service. If both
 * define a key, the contract set's entry stays.
 */
import { Injectable } from '@angular/core';
import { fixedFreelanceContractsFR } from '../endpoints/fixed-freelance-fr';
import { fixedFreelanceOffers } from '../endpoints/offers';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class FixedFreelanceContractsFRApi extends frServices({
  ...fixedFreelanceOffers,
  ...fixedFreelanceContractsFR,
}) {}
