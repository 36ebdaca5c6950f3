import { del, get, optional, post, put } from '../runtime/endpoint';

export const customerLocations = {
  customerLocationsDeleteWorkLocation: del('/customers/{customerid}/locations/worklocations/{worklocationid}'),
  customerLocationsGetOfficialLocation: get('/customers/{customerid}/locations/official'),
  customerLocationsGetWorkLocations: get('/customers/{customerid}/locations/worklocations'),
  customerLocationsInsertWorkLocation: post('/customers/{customerid}/locations/worklocations', {
    body: { customerLocationRequest: optional() },
  }),
  customerLocationsUpdateOfficialLocation: put('/customers/{customerid}/locations/official', {
    body: { customerLocationRequest: optional() },
  }),
  customerLocationsUpdateWorkLocation: put('/customers/{customerid}/locations/worklocations/{worklocationid}', {
    body: { customerLocationRequest: optional() },
  }),
};
