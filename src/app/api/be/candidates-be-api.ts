import { Injectable } from '@angular/core';
import { candidateIdCard } from '../endpoints/candidate-id-card';
import { candidatePermits } from '../endpoints/candidate-permits';
import { candidatesBE } from '../endpoints/candidates-be';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidatesBEApi extends beServices({ ...candidatePermits, ...candidateIdCard, ...candidatesBE }) {}
