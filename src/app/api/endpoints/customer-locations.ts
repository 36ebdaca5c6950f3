import type { ApiCustomerLocation, ApiCustomerLocationRequest } from '../core/models/locations';
import type { ApiCreated } from '../core/models/shared';
import { answers, del, get, optional, post, put } from '../runtime/endpoint';

export const customerLocations = {
  customerLocationsDeleteWorkLocation: del('/customers/{customerid}/locations/worklocations/{worklocationid}'),
  customerLocationsGetOfficialLocation: get('/customers/{customerid}/locations/official', {
    answer: answers<ApiCustomerLocation>(),
  }),
  customerLocationsGetWorkLocations: get('/customers/{customerid}/locations/worklocations', {
    answer: answers<ApiCustomerLocation[]>(),
  }),
  customerLocationsInsertWorkLocation: post('/customers/{customerid}/locations/worklocations', {
    body: { customerLocationRequest: optional<ApiCustomerLocationRequest>() },
    answer: answers<ApiCreated>(),
  }),
  customerLocationsUpdateOfficialLocation: put('/customers/{customerid}/locations/official', {
    body: { customerLocationRequest: optional<ApiCustomerLocationRequest>() },
  }),
  customerLocationsUpdateWorkLocation: put('/customers/{customerid}/locations/worklocations/{worklocationid}', {
    body: { customerLocationRequest: optional<ApiCustomerLocationRequest>() },
  }),
};
