import type { ApiExtension } from '../be/models/work';
import type { ApiCandidateContractSettings } from '../core/models/profiles';
import type { ApiAdminContractSettings, ApiAutoBackupSetting, ApiContractSettings } from '../fr/models/contracts';
import { type ApiDate, answers, get, optional, post, put, required } from '../runtime/endpoint';

export const contractsBE = {
  candidateAutobackupContractKpisBEGetKpis: get('/candidates/{candidateid}/contracts/autobackup/kpis'),
  candidateOffersBEGetOpenOffers: get('/candidates/{candidateid}/contracts/offers/open'),
  candidatesContractSettingsBEDisableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/disable'),
  candidatesContractSettingsBEEnableAutoBackup: put('/candidates/{candidateid}/contracts/settings/autobackup/enable'),
  candidatesContractSettingsBEGetContractSettings: get('/candidates/{candidateid}/contracts/settings', {
    answer: answers<ApiCandidateContractSettings>(),
  }),
  contractsPlanningBEGetCustomerContractPlanning: get('/contracts/customers/{id}/contracts/planning', {
    query: {
      from: required<ApiDate>(),
      to: required<ApiDate>(),
      companyUnit: optional<number>(),
      limitNegotiationStatus: optional<string>(),
    },
  }),
  customerContractSettingsBEDisableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/disable'),
  customerContractSettingsBEEnableAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup/enable'),
  customerContractSettingsBEGet: get('/customers/{customerid}/contracts/settings', {
    answer: answers<ApiContractSettings>(),
  }),
  customerContractSettingsBEGetAdminSettings: get('/customers/{customerid}/contracts/settings/admin', {
    answer: answers<ApiAdminContractSettings>(),
  }),
  customerContractSettingsBEUpdateAdminSettings: put('/customers/{customerid}/contracts/settings/admin', {
    body: { customerContractSettingsAdminRequestBE: optional<ApiAdminContractSettings>() },
  }),
  customerContractSettingsBEUpdateAutoBackup: put('/customers/{customerid}/contracts/settings/autobackup', {
    body: { customerContractAutoBackupSettingRequest: optional<ApiAutoBackupSetting>() },
  }),
  fixedContractBEExtend: post('/customers/{customerid}/contracts/fixed/{hireid}/extend', {
    body: { fixedContractBEExtendRequest: optional<ApiExtension>() },
  }),
};
