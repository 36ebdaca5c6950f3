import { Injectable } from '@angular/core';
import { candidateReviews } from '../endpoints/candidate-reviews';
import { beServices } from './generated-be-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateReviewsBEApi extends beServices(candidateReviews) {}
