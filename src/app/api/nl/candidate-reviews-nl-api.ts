/*
 * Offers the candidate review endpoints as a root-provided service on the Dutch configuration.
 */
import { Injectable } from '@angular/core';
import { candidateReviews } from '../endpoints/candidate-reviews';
import { nlServices } from './generated-nl-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateReviewsNLApi extends nlServices(candidateReviews) {}
