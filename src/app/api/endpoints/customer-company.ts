import type { ApiNewNamed, ApiOpeningHours } from '../core/models/customers';
import type { ApiNamed } from '../core/models/shared';
import { answers, del, get, optional, post, put, requiredFile, textPart } from '../runtime/endpoint';

export const customerCompany = {
  customerCompanyUnitsDelete: del('/customers/{customerid}/companyunits/{companyunitid}'),
  customerCompanyUnitsGet: get('/customers/{customerid}/companyunits', {
    query: { includeDeleted: optional<boolean>() },
  }),
  customerCompanyUnitsGetForCustomers: post('/customers/companyunits', { body: { requestBody: optional() } }),
  customerCompanyUnitsInsert: post('/customers/{customerid}/companyunits', {
    body: { customerCompanyUnitsUpdateRequest: optional() },
  }),
  customerCompanyUnitsUpdate: put('/customers/{customerid}/companyunits/{companyunitid}', {
    body: { customerCompanyUnitsUpdateRequest: optional() },
  }),
  customerCompanyUnitsUpdateExternalReference: put(
    '/customers/{customerid}/companyunits/{companyunitid}/externalreference',
    { body: { customerCompanyUnitsUpdateExternalReferenceRequest: optional() } },
  ),
  customerContactsCreateContact: post('/customers/{customerid}/contacts', {
    body: { createContactRequest: optional() },
  }),
  customerContactsDeleteContact: del('/customers/{customerid}/contacts/{contactid}'),
  customerContactsGetContacts: get('/customers/{customerid}/contacts'),
  customerContactsGetOwners: get('/customers/{customerid}/contacts/owners'),
  customerContactsReferenceGetDepartments: get('/customers/contacts/departments'),
  customerContactsReferenceGetRoles: get('/customers/contacts/roles'),
  customerContactsUpdateContact: put('/customers/{customerid}/contacts/{contactid}', {
    body: { updateContactRequest: optional() },
  }),
  customerJobCapabilitiesGetByCustomer: get('/customers/{id}/jobcapabilities', { answer: answers<string[]>() }),
  customerJobCapabilitiesSaveCustomerJobCapabilities: put('/customers/{id}/jobcapabilities', {
    body: { customerJobCapabilitiesSaveCustomerJobCapabilitiesRequest: optional() },
  }),
  customerJointCommitteeLargeFlexibilityDeleteLargeFlexibilityWorkDocument: del(
    '/customers/{id}/jointcommittee/{jc}/largeflexibility',
  ),
  customerJointCommitteeLargeFlexibilityGetCustomerJointCommitteeLargeFlexiWork: get(
    '/customers/{id}/jointcommittee/{jc}/largeflexibility',
  ),
  customerJointCommitteeLargeFlexibilityUpdateLargeFlexibilityDocument: put(
    '/customers/{id}/jointcommittee/{jc}/largeflexibility',
    { form: { largeFlexiWorkDocument: requiredFile(), body: textPart() } },
  ),
  customerJointCommitteeLargeFlexibilityUpdateLargeFlexibilityWithoutDocument: put(
    '/customers/{id}/jointcommittee/{jc}/largeflexibility/updatewithoutfile',
    { body: { customerJointCommitteeLargeFlexibilityUpdateLargeFlexibilityWithoutDocumentRequest: optional() } },
  ),
  customerJointCommitteeSaturdayWorkDeleteWorkOnSaturdayDocument: del(
    '/customers/{id}/jointcommittee/{jc}/files/saturdaywork',
  ),
  customerJointCommitteeSaturdayWorkGetCustomerJointCommitteeSaturdayWorkDocument: get(
    '/customers/{id}/jointcommittee/{jc}/files/saturdaywork',
  ),
  customerJointCommitteeSaturdayWorkUpdateWorkOnSaturdayDocument: put(
    '/customers/{id}/jointcommittee/{jc}/files/saturdaywork',
    { form: { saturdayWorkDocument: requiredFile(), body: textPart() } },
  ),
  customerLabelsDeleteLabels: post('/customers/{customerid}/labels/delete', {
    body: { requestBody: optional<readonly number[]>() },
  }),
  customerLabelsGetLabelsByCustomerId: get('/customers/{customerid}/labels', { answer: answers<ApiNamed[]>() }),
  customerLabelsInsertLabels: post('/customers/{customerid}/labels', {
    body: { customerLabelsInsertLabelsRequestInner: optional<readonly ApiNewNamed[]>() },
  }),
  customerLabelsUpdateLabels: put('/customers/{customerid}/labels', {
    body: { adminUsersGetByIds200ResponseInner: optional<readonly ApiNamed[]>() },
  }),
  customerOpeningHoursFindByCustomer: get('/customers/{id}/openinghours', {
    answer: answers<Partial<ApiOpeningHours>>(),
  }),
  customerOpeningHoursUpdateByCustomer: put('/customers/{id}/openinghours', {
    body: { weekOpeningHours: optional<ApiOpeningHours>() },
  }),
  customerTeamsGetTeamsByCustomerId: get('/customers/{customerid}/teams', { answer: answers<ApiNamed[]>() }),
  customerTeamsInsertTeams: post('/customers/{customerid}/teams', {
    body: { customerTeamsInsertTeamsRequestInner: optional<readonly ApiNewNamed[]>() },
  }),
  customerTeamsUpdateTeams: put('/customers/{customerid}/teams', {
    body: { customerTeamsUpdateTeamsRequestInner: optional<readonly ApiNamed[]>() },
  }),
  customerTeamsDeleteTeams: post('/customers/{customerid}/teams/delete', {
    body: { requestBody: optional<readonly number[]>() },
  }),
  customerTimesheetsSettingsGetCustomerTimesheetsSettings: get('/customers/{customerid}/timesheets/settings'),
  customerTimesheetsSettingsUpdateCustomerTimesheetsSettings: put('/customers/{customerid}/timesheets/settings', {
    body: { customerTimesheetsSettingsUpdateCustomerTimesheetsSettingsRequest: optional() },
  }),
  customerWagesGetHasIndexatedWages: get('/customers/{id}/wages/indexatedwages'),
};
