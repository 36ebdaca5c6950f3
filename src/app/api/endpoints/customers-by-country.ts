/*
 * Declares customer endpoints as two plain objects, where the helper gives the verb, the template
 * names its path parameters in braces, and the options add a body or an answer type. One object
 * reads and lists customer records, the other covers joint committees, pool invites, interim work
 * and profile status. No state is kept between entries.
 */
import type { ApiCustomer, ApiCustomerSummary, ApiPoolInviteLinks } from '../core/models/customers';
import type { ApiProfileStatus } from '../core/models/profiles';
import { answers, answersFile, get, optional, post, put } from '../runtime/endpoint';

/**
 * The list goes out as a POST because its ids travel in the body, under the name
 * listBasicCustomerRequest. It is typed as ApiCustomerSummary[], a different type from the
 * ApiCustomer of the single read, so the two results are not interchangeable.
 */
export const customerRecords = {
  customersGet: get('/customers/{id}', { answer: answers<ApiCustomer>() }),
  customersListByIds: post('/customers/list', {
    body: { listBasicCustomerRequest: optional<{ ids: readonly number[] }>() },
    answer: answers<ApiCustomerSummary[]>(),
  }),
  customersUpdateErpId: put('/customers/{id}/erpid', { body: { updateCustomerErpIdRequest: optional() } }),
};

/**
 * Parameter names follow each template: the pool invite paths want customer and source, while the
 * others that address one customer want id. The print page is declared with answersFile as a PDF,
 * unlike the typed answers around it.
 */
export const customerProfile = {
  customerContractSettingsGetDeprecated: get('/customers/{id}/contractsettings'),
  customerJointCommitteesAdminUpdate: put('/customers/{id}/jointcommittees/{customerjointcommitteeid}/admin', {
    body: { customerJointCommitteeAdminUpdateRequest: optional() },
  }),
  customerJointCommitteesGetByCustomerId: get('/customers/{id}/jointcommittees'),
  customerJointCommitteesGetByCustomerIdAndJointCommitteeId: get(
    '/customers/{id}/jointcommittees/{customerjointcommitteeid}',
  ),
  customerPoolInvitesGetInviteLinks: get('/customers/{customer}/pool/invite/links/{source}', {
    answer: answers<ApiPoolInviteLinks>(),
  }),
  customerPoolInvitesGetInvitePrintPage: get('/customers/{customer}/pool/invite/print/{source}', {
    answer: answersFile('application/pdf'),
  }),
  customersProfileDisableInterimIntention: put('/customers/{id}/workstatute/interim/disable'),
  customersProfileEnableInterimIntention: put('/customers/{id}/workstatute/interim/enable'),
  customersProfileGetCustomersProfileStatus: post('/customers/profile/status/list', {
    body: { candidatesBlanketInviteFindByIdsRequest: optional() },
  }),
  customersProfileGetProfileStatus: get('/customers/{id}/profile/status', { answer: answers<ApiProfileStatus>() }),
};
