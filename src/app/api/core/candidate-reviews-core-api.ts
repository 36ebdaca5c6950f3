import { Injectable } from '@angular/core';
import { candidateReviews } from '../endpoints/candidate-reviews';
import { coreServices } from './generated-core-api-module';

@Injectable({ providedIn: 'root' })
export class CandidateReviewsCoreApi extends coreServices(candidateReviews) {}
