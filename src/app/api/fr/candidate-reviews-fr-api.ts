/*
 * Makes the candidate review endpoints, a table without country suffix, injectable for France.
 */
import { Injectable } from '@angular/core';
import { candidateReviews } from '../endpoints/candidate-reviews';
import { frServices } from './generated-fr-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateReviewsFRApi extends frServices(candidateReviews) {}
