/*
 * Declares the customer endpoints under keys marked FR: contract settings, joint committees, pool
 * invites, work statute intentions, profile status and registration. Several entries repeat a verb
 * and path found in customerProfile under another key, so a change to such a path has to be made
 * in both places. Answer types are given for the invite links, the print page and the single
 * profile status; the other entries declare none.
 */
import type { ApiPoolInviteLinks } from '../core/models/customers';
import type { ApiProfileStatus } from '../core/models/profiles';
import { answers, answersFile, get, optional, post, put } from '../runtime/endpoint';

/**
 * Reading and writing often share one path and differ by verb, as with contractsettings and
 * jointcommittees. The literal primaryactivities stands where the single read has
 * {customerjointcommitteeid}, so that word cannot double as an id. Interim and freelance
 * intentions are switched separately, each by its own enable and disable PUT without a body.
 */
export const customersFR = {
  customerContractSettingsFRGetDeprecated: get('/customers/{id}/contractsettings'),
  customerContractSettingsFRUpdateDeprecated: put('/customers/{id}/contractsettings', {
    body: { customerContractSettingsFRUpdateDeprecatedRequest: optional() },
  }),
  customerJointCommitteesFRAdminUpdate: put('/customers/{id}/jointcommittees/{customerjointcommitteeid}/admin', {
    body: { customerJointCommitteeAdminUpdateRequest: optional() },
  }),
  customerJointCommitteesFRGetByCustomerIdAndJointCommitteeId: get(
    '/customers/{id}/jointcommittees/{customerjointcommitteeid}',
  ),
  customerJointCommitteesFRGetCustomerJointCommitteeByCustomerId: get('/customers/{id}/jointcommittees'),
  customerJointCommitteesFRGetPrimaryActivities: get('/customers/{id}/jointcommittees/primaryactivities'),
  customerJointCommitteesFRUpdateCustomerJointCommittee: put('/customers/{id}/jointcommittees', {
    body: { customerJointCommitteesFRUpdateCustomerJointCommitteeRequest: optional() },
  }),
  customerPoolInvitesFRGetInviteLinks: get('/customers/{customer}/pool/invite/links/{source}', {
    answer: answers<ApiPoolInviteLinks>(),
  }),
  customerPoolInvitesFRGetInvitePrintPage: get('/customers/{customer}/pool/invite/print/{source}', {
    answer: answersFile('application/pdf'),
  }),
  customersProfileFRDisableFreelanceIntention: put('/customers/{id}/workstatute/freelance/disable'),
  customersProfileFRDisableInterimIntention: put('/customers/{id}/workstatute/interim/disable'),
  customersProfileFREnableFreelanceIntention: put('/customers/{id}/workstatute/freelance/enable'),
  customersProfileFREnableInterimIntention: put('/customers/{id}/workstatute/interim/enable'),
  customersProfileFRGetCustomersProfileStatus: post('/customers/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  customersProfileFRGetProfileStatus: get('/customers/{id}/profile/status', { answer: answers<ApiProfileStatus>() }),
  customersRegistrationFRRegisterCustomerFR: post('/customers/register', {
    body: { customerRegistrationRequestFR: optional() },
  }),
};
