import type { ApiEditRequestState } from '../core/models/contracts';
import type { ApiCandidateContractSettings } from '../core/models/profiles';
import type { ApiAdminContractSettingsFR, ApiAutoBackupSetting, ApiContractSettingsFR } from '../fr/models/contracts';
import { answers, get, optional, put } from '../runtime/endpoint';

export const contractsFR = {
  candidateAutobackupContractKpisFRGetKpis: get('/candidates/{candidateid}/contracts/autobackup/kpis'),
  candidatesContractSettingsFRDisableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/disable'),
  candidatesContractSettingsFREnableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/enable'),
  candidatesContractSettingsFRGetContractSettings: get('/candidates/{candidateid}/contracts/settings', {
    answer: answers<ApiCandidateContractSettings>(),
  }),
  customerContractDayEditRequestsGetPendingEditRequestsForCustomer: get(
    '/customers/{customerid}/contracts/days/edit/requests',
    { answer: answers<ApiEditRequestState[]>() },
  ),
  customerContractSettingsFRDisableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/disable'),
  customerContractSettingsFREnableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/enable'),
  customerContractSettingsFRGet: get('/customers/{customerid}/contracts/settings', {
    answer: answers<ApiContractSettingsFR>(),
  }),
  customerContractSettingsFRGetAdminSettings: get('/customers/{customerid}/contracts/settings/admin', {
    answer: answers<ApiAdminContractSettingsFR>(),
  }),
  customerContractSettingsFRUpdate: put('/customers/{customerid}/contracts/settings', {
    body: { customerContractSettingsRequestFR: optional<{ isPublicTransportAvailable: boolean }>() },
  }),
  customerContractSettingsFRUpdateAdminSettings: put('/customers/{customerid}/contracts/settings/admin', {
    body: { customerContractAdminSettingsRequestFR: optional<ApiAdminContractSettingsFR>() },
  }),
  customerContractSettingsFRUpdateAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup', {
    body: { customerContractAutoBackupSettingRequest: optional<ApiAutoBackupSetting>() },
  }),
};
