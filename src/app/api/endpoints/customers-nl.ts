/*
 * Declares the admin contract settings, commercial agreement and registration endpoints under keys
 * used for NL.
 */
import { get, optional, post, put } from '../runtime/endpoint';

/**
 * The DE admin update has the same verb and path but names its body differently, so a caller
 * cannot swap one entry for the other unchanged.
 */
export const contractsNL = {
  customerContractSettingsUpdateAdminSettings: put('/customers/{customerid}/contracts/settings/admin', {
    body: { customerContractSettingsAdminCoreRequest: optional() },
  }),
};

/**
 * One PUT both creates and replaces the agreement, so no separate POST is declared. Registration
 * shares its path with the FR entry and differs in the body name.
 */
export const customersNL = {
  customerCommercialAgreementNLGetCommercialAgreement: get('/customers/{id}/commercialagreement'),
  customerCommercialAgreementNLUpsertCommercialAgreement: put('/customers/{id}/commercialagreement', {
    body: { customerCommercialAgreementNLUpsertCommercialAgreementRequest: optional() },
  }),
  customersRegistrationNLRegisterCustomerNL: post('/customers/register', {
    body: { customerRegistrationRequestNL: optional() },
  }),
};
