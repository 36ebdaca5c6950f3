/*
 * Declares the location lookups: suggestions, the details of one suggestion, coordinates and
 * validation. They are POSTs, so the input travels in a body, and each names the type of its
 * answer.
 */
import type {
  ApiLocationSeal,
  ApiPosition,
  ApiSuggestionDetails,
  ApiSuggestions,
  ApiSuggestionsRequest,
} from '../core/models/locations';
import { answers, optional, post } from '../runtime/endpoint';

/**
 * The details call needs placeid in the path and a sessionToken in the body. Coordinates and
 * validation accept optional<object>(), so the compiler rejects primitives but checks no field
 * names.
 */
export const geoLocation = {
  geoLocationGetCoordinates: post('/geolocation/coordinates', {
    body: { geoLocationGetCoordinatesRequest: optional<object>() },
    answer: answers<ApiPosition>(),
  }),
  geoLocationGetSuggestionDetails: post('/geolocation/suggestiondetails/{placeid}', {
    body: { geoLocationGetSuggestionDetailsRequest: optional<{ sessionToken: string }>() },
    answer: answers<ApiSuggestionDetails>(),
  }),
  geoLocationGetSuggestions: post('/geolocation/suggestions', {
    body: { geoLocationGetSuggestionsRequest: optional<ApiSuggestionsRequest>() },
    answer: answers<ApiSuggestions>(),
  }),
  geoLocationValidate: post('/geolocation/validate', {
    body: { geoLocationValidateRequest: optional<object>() },
    answer: answers<ApiLocationSeal>(),
  }),
};
