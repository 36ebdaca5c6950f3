import { optional, post } from '../runtime/endpoint';

export const geoLocation = {
  geoLocationGetCoordinates: post('/geolocation/coordinates', {
    body: { geoLocationGetCoordinatesRequest: optional() },
  }),
  geoLocationGetSuggestionDetails: post('/geolocation/suggestiondetails/{placeid}', {
    body: { geoLocationGetSuggestionDetailsRequest: optional() },
  }),
  geoLocationGetSuggestions: post('/geolocation/suggestions', {
    body: { geoLocationGetSuggestionsRequest: optional() },
  }),
  geoLocationValidate: post('/geolocation/validate', { body: { geoLocationValidateRequest: optional() } }),
};
