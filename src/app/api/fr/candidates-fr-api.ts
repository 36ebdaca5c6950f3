/*
 * Combines interim intention, permit and French candidate endpoints in one service.
 */
import { Injectable } from '@angular/core';
import { interimIntention } from '../endpoints/candidate-account';
import { candidatePermits } from '../endpoints/candidate-permits';
import { candidatesFR } from '../endpoints/candidates-fr';
import { frServices } from './generated-fr-api-module';

/**
 * candidatesFR is spread last, so its entries override equal names.
 */
@Injectable({ providedIn: 'root' })
export class CandidatesFRApi extends frServices({ ...interimIntention, ...candidatePermits, ...candidatesFR }) {}
