/*
 * Gathers permit, identity card and Dutch candidate endpoints in one service. `candidatesNL` is
 * spread last, so its entries win on equal keys.
 */
import { Injectable } from '@angular/core';
import { candidateIdCard } from '../endpoints/candidate-id-card';
import { candidatePermits } from '../endpoints/candidate-permits';
import { candidatesNL } from '../endpoints/candidates-nl';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidatesNLApi extends nlServices({ ...candidatePermits, ...candidateIdCard, ...candidatesNL }) {}
