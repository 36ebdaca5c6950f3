import { type ApiDate, get, optional, put, required } from '../runtime/endpoint';

export const contractPlanning = {
  candidateOffersGetOpenOffers: get('/candidates/{candidateid}/contracts/offers/open'),
  contractsPlanningGetCustomerContractPlanning: get('/contracts/customers/{id}/contracts/planning', {
    query: {
      from: required<ApiDate>(),
      to: required<ApiDate>(),
      companyUnit: optional<number>(),
      limitNegotiationStatus: optional<string>(),
    },
  }),
};

export const contractSettings = {
  customerContractSettingsGet: get('/customers/{customerid}/contracts/settings'),
  customerContractSettingsGetAdminSettings: get('/customers/{customerid}/contracts/settings/admin'),
};

export const customerContractSettings = {
  customerContractSettingsUpdate: put('/customers/{id}/contractsettings', {
    body: { customerContractSettingsUpdateRequest: optional() },
  }),
};
