import { get, optional, put } from '../runtime/endpoint';

export const contractsFR = {
  candidateAutobackupContractKpisFRGetKpis: get('/candidates/{candidateid}/contracts/autobackup/kpis'),
  candidatesContractSettingsFRDisableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/disable'),
  candidatesContractSettingsFREnableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/enable'),
  candidatesContractSettingsFRGetContractSettings: get('/candidates/{candidateid}/contracts/settings'),
  customerContractDayEditRequestsGetPendingEditRequestsForCustomer: get(
    '/customers/{customerid}/contracts/days/edit/requests',
  ),
  customerContractSettingsFRDisableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/disable'),
  customerContractSettingsFREnableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/enable'),
  customerContractSettingsFRGet: get('/customers/{customerid}/contracts/settings'),
  customerContractSettingsFRGetAdminSettings: get('/customers/{customerid}/contracts/settings/admin'),
  customerContractSettingsFRUpdate: put('/customers/{customerid}/contracts/settings', {
    body: { customerContractSettingsRequestFR: optional() },
  }),
  customerContractSettingsFRUpdateAdminSettings: put('/customers/{customerid}/contracts/settings/admin', {
    body: { customerContractAdminSettingsRequestFR: optional() },
  }),
  customerContractSettingsFRUpdateAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup', {
    body: { customerContractAutoBackupSettingRequest: optional() },
  }),
};
