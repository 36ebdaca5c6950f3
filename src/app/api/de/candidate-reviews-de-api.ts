/*
 * Makes the candidateReviews endpoints injectable across the app, bound to the /v1/de path.
 */
import { Injectable } from '@angular/core';
import { candidateReviews } from '../endpoints/candidate-reviews';
import { deServices } from './generated-de-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateReviewsDEApi extends deServices(candidateReviews) {}
