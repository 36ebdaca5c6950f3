import { get, optional, post, put } from '../runtime/endpoint';

export const candidateReviews = {
  candidatesDisallowedGetCandidateDisallowedReasons: get('/candidates/{id}/disallowedinformation'),
  candidatesDisallowedUpdateCandidateDisallowedReasonsToAllow: put('/candidates/{id}/allow'),
  candidatesDisallowedUpdateCandidateDisallowedReasonsToDisallow: put('/candidates/{id}/disallow', {
    body: { candidatesDisallowedUpdateCandidateDisallowedReasonsToDisallowRequest: optional() },
  }),
  candidatesReviewsCreatorCreateReview: post('/candidates/{candidateid}/reviews', {
    body: { candidateReviewCreationRequest: optional() },
  }),
  candidatesReviewsGetReview: get('/candidates/{id}/reviews'),
  candidatesReviewsGetReviewByCustomerAndFunction: get(
    '/candidates/{id}/reviews/customers/{customerid}/functions/{functionid}',
  ),
  candidatesReviewsGetReviewByNegotiation: get('/candidates/{id}/reviews/negotiations/{negotiationid}'),
};
