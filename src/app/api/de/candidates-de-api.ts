/*
 * Combines the candidatesDE endpoints with a single operation picked from candidateIdCard, so
 * later additions to that group do not appear here.
 */
import { Injectable } from '@angular/core';
import { candidateIdCard } from '../endpoints/candidate-id-card';
import { candidatesDE } from '../endpoints/candidates-de';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidatesDEApi extends deServices({
  ...candidatesDE,
  candidatesIdCardGetIdCard: candidateIdCard.candidatesIdCardGetIdCard,
}) {}
