/*
 * Declares the endpoints for safety documents on a hire and for customer contract settings. Unread
 * documents are fetched as ApiSafetyDocument[] and then marked as read through a separate PUT, so
 * fetching and marking are two distinct calls.
 */
import type { ApiSafetyDocument } from '../de/models/safety-documents';
import { answers, get, optional, put } from '../runtime/endpoint';

/**
 * Basic safety documents are marked as read for the whole hire, since that path carries just
 * hireid. Working risks are marked one at a time and also need workingriskid.
 */
export const contractsDE = {
  contractsBasicSafetyDocumentGetUnreadBasicSafetyDocuments: get('/contracts/{hireid}/documents/basicsafety/unread', {
    answer: answers<ApiSafetyDocument[]>(),
  }),
  contractsBasicSafetyDocumentReadBasicSafetyDocument: put('/contracts/{hireid}/documents/basicsafety/read'),
  contractsWorkingrisksDocumentsGetUnreadWorkingriskDocuments: get(
    '/contracts/{hireid}/documents/workingrisks/unread',
    {
      answer: answers<ApiSafetyDocument[]>(),
    },
  ),
  contractsWorkingrisksDocumentsReadWorkingriskDocument: put(
    '/contracts/{hireid}/documents/workingrisks/{workingriskid}/read',
  ),
  customerContractSettingsDEUpdateAdminSettings: put('/customers/{customerid}/contracts/settings/admin', {
    body: { customerContractSettingsAdminRequestDE: optional() },
  }),
};

/**
 * This writes the settings at /customers/{id}/contractsettings, not the /contracts/settings/admin
 * path used by the admin update above.
 */
export const customersDE = {
  customerContractSettingsDEUpdate: put('/customers/{id}/contractsettings', {
    body: { customerContractSettingsDEUpdateRequest: optional() },
  }),
};
