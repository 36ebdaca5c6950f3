/*
 * Describes the French vacancy endpoints for candidate settings, customer settings and a
 * customer's vacancy templates.
 */
import type { ApiCandidateVacancySettings } from '../core/models/profiles';
import type { ApiVacancySettings } from '../fr/models/contracts';
import type { ApiVacancyTemplate } from '../core/models/vacancy-templates';
import { answers, get, put } from '../runtime/endpoint';

/**
 * Instant contracts are switched on or off by separate PUT paths without a body, and the resulting
 * state is read back through the settings GET. The templates path names its customer placeholder
 * id, not customerid.
 */
export const vacanciesFR = {
  candidatesVacancySettingsFRGetVacancySettings: get('/candidates/{candidateid}/vacancies/settings', {
    answer: answers<ApiCandidateVacancySettings>(),
  }),
  customerVacancySettingsFRDisableInstantContract: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/disable',
  ),
  customerVacancySettingsFREnableInstantContract: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/enable',
  ),
  customerVacancySettingsFRGetCustomerVacancySettings: get('/customers/{customerid}/vacancies/settings', {
    answer: answers<ApiVacancySettings>(),
  }),
  customersVacancyTemplateFRGetCustomerVacancyTemplates: get('/customers/{id}/vacancies/templates', {
    answer: answers<ApiVacancyTemplate[]>(),
  }),
};
