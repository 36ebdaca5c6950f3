import type { ApiCreated } from '../core/models/shared';
import type {
  ApiEndorsementRequest,
  ApiFunctionRating,
  ApiQuality,
  ApiRatingRequest,
  ApiReviewTraitsRequest,
  ApiTraitsRequest,
} from '../core/models/skills';
import { answers, del, get, optional, post, put, unsent } from '../runtime/endpoint';

export const candidateQualities = {
  candidateStrikesFindStrikesByCandidate: get('/candidates/{id}/strikes'),
  candidateStrikesStruckStrike: put('/candidates/{id}/strikes/{strikeid}/struck'),
  candidateStrikesUnstruckStrike: put('/candidates/{id}/strikes/{strikeid}/unstruck', {
    body: { unstruckStrikeRequest: optional() },
  }),
  candidatesQualityFindCandidateQualitiesByType: get('/candidates/{id}/qualities', {
    query: { type: optional<string>() },
    answer: answers<ApiQuality[]>(),
  }),
  candidatesQualityUpdateCandidateTraits: put('/candidates/{id}/qualities/personaltraits', {
    body: { candidatesQualityUpdateCandidateTraitsRequest: optional<ApiTraitsRequest>() },
  }),
  candidatesQualityUpdateBackofficeTraits: put('/candidates/{id}/qualities/backofficetraits', {
    body: { candidatesQualityUpdateCandidateTraitsRequest: optional<ApiTraitsRequest>() },
  }),
  candidatesQualityCreateCandidateEndorsement: post('/candidates/{id}/qualities/endorsement', {
    body: { candidatesQualityCreateCandidateEndorsementRequest: optional<ApiEndorsementRequest>() },
    answer: answers<Partial<ApiCreated>>(),
  }),
  candidatesQualityPublishCandidateEndorsement: put('/candidates/{id}/qualities/endorsement/{endorsementid}/publish'),
  candidatesQualityUnPublishCandidateEndorsement: put(
    '/candidates/{id}/qualities/endorsement/{endorsementid}/unpublish',
  ),
  candidatesQualityCreateCandidateReview: post('/candidates/{id}/qualities/review', {
    body: { candidatesQualityCreateCandidateReviewRequest: optional<ApiReviewTraitsRequest>() },
  }),
  candidatesQualityPublishCandidateReviewQuality: put('/candidates/{id}/qualities/review/{reviewid}/publish'),
  candidatesQualityUnPublishCandidateReviewQuality: put('/candidates/{id}/qualities/review/{reviewid}/unpublish'),
  candidatesQualityGetEndorsementsLink: get('/candidates/{id}/qualities/link', {
    answer: answers<{ shortLink: string }>(),
  }),
  candidatesRatingFindByCandidate: get('/candidates/{id}/ratings', { answer: answers<ApiFunctionRating[]>() }),
  candidatesRatingDeleteCandidateAndFunction: del('/candidates/{id}/ratings', {
    body: { candidatesRatingDeleteCandidateAndFunctionRequest: unsent() },
  }),
  candidatesRatingFindByCandidateAndFunction: get('/candidates/{id}/ratings/functions/{fn}', {
    answer: answers<ApiFunctionRating>(),
  }),
  candidatesRatingUpdateByCandidateAndFunction: put('/candidates/{id}/ratings/functions/{fn}', {
    body: { candidatesRatingUpdateByCandidateAndFunctionRequest: optional<ApiRatingRequest>() },
  }),
};
