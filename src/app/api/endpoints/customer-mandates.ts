import { del, get, optional, post, put } from '../runtime/endpoint';

export const customerMandates = {
  mandatesGiveMandateToUser: post('/customers/{id}/mandates', { body: { giveMandateToUser: optional() } }),
  mandatesGetGivenMandatesForCurrentUser: get('/customers/{id}/mandates/given'),
  mandatesGetReceivedMandatesForCurrentUser: get('/customers/{id}/mandates/received'),
  mandatesRevokeMandateOfUser: del('/customers/{id}/mandates/{mandateid}'),
  mandatesCreateOffer: put('/customers/{id}/mandates/offer', { body: { mandateOfferRequest: optional() } }),
  mandatesGetByCode: get('/customers/mandates/offers/{code}'),
  mandatesRevokeMandateOffer: del('/customers/{id}/mandates/offers/{mandateofferid}'),
};
