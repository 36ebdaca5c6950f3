import type { ApiNewReview, ApiReview } from '../core/models/reviews';
import type { ApiCreated } from '../core/models/shared';
import { answers, get, optional, post, put } from '../runtime/endpoint';

export const candidateReviews = {
  candidatesDisallowedGetCandidateDisallowedReasons: get('/candidates/{id}/disallowedinformation'),
  candidatesDisallowedUpdateCandidateDisallowedReasonsToAllow: put('/candidates/{id}/allow'),
  candidatesDisallowedUpdateCandidateDisallowedReasonsToDisallow: put('/candidates/{id}/disallow', {
    body: { candidatesDisallowedUpdateCandidateDisallowedReasonsToDisallowRequest: optional() },
  }),
  candidatesReviewsCreatorCreateReview: post('/candidates/{candidateid}/reviews', {
    body: { candidateReviewCreationRequest: optional<ApiNewReview>() },
    answer: answers<Partial<ApiCreated>>(),
  }),
  candidatesReviewsGetReview: get('/candidates/{id}/reviews', { answer: answers<ApiReview[]>() }),
  candidatesReviewsGetReviewByCustomerAndFunction: get(
    '/candidates/{id}/reviews/customers/{customerid}/functions/{functionid}',
  ),
  candidatesReviewsGetReviewByNegotiation: get('/candidates/{id}/reviews/negotiations/{negotiationid}', {
    answer: answers<ApiReview>(),
  }),
};
