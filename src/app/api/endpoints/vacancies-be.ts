/*
 * Describes the Belgian vacancy endpoints: a candidate's invites, applications and offers, and the
 * vacancy settings of candidates and customers. Detail reads are split into small tables, apart
 * from the list and settings calls. The customer settings type comes from the fr models, so
 * editing it there affects this table too.
 */
import type { ApiCandidateVacancySettings } from '../core/models/profiles';
import type { ApiApplication, ApiGroupedInvite, ApiInvite } from '../core/models/vacancies';
import type { ApiVacancySettings } from '../fr/models/contracts';
import { type ApiDate, answers, get, optional, put } from '../runtime/endpoint';

/**
 * Reads one availability invite; the fixed counterpart sits in interimVacancyDetailsBE.
 */
export const availabilityInviteDetailsBE = {
  candidateAvailabilityInterimInvitesBEGet: get(
    '/candidates/{candidateid}/vacancies/availability/interim/invites/{inviteid}',
  ),
};

/**
 * Applications are addressed by applicationid and invites by inviteid, under either an
 * availability or a fixed path.
 */
export const interimVacancyDetailsBE = {
  candidateAvailabilityInterimApplicationBEGetAvailabilityDetail: get(
    '/candidates/{candidateid}/vacancies/availability/interim/applications/{applicationid}',
  ),
  candidateFixedInterimApplicationBEGetDetail: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/applications/{applicationid}',
  ),
  candidateFixedInterimInvitesBEGet: get('/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}'),
};

/**
 * Uses the same path as fixedInterimOfferDetails, under a name with the BE suffix.
 */
export const fixedInterimOfferDetailsBE = {
  candidateFixedInterimOffersBEGetDetails: get('/candidates/{candidateid}/contracts/offers/fixed/interim/{offerid}'),
};

/**
 * Settings are switched by body-less PUT calls whose last segment is enable or disable, so each
 * switch needs a pair of entries. The allowallstatutes switch is nested under instantcontract in
 * the path. Ungrouped invites can be narrowed by from, to and limit, grouped ones by limit alone.
 */
export const vacanciesBE = {
  candidateApplicationsBEGetOpenApplications: get('/candidates/{candidateid}/vacancies/applications', {
    answer: answers<ApiApplication[]>(),
  }),
  candidateInvitesBEGetGroupedInvites: get('/candidates/{candidateid}/vacancies/invites/grouped', {
    query: { limit: optional<number>() },
    answer: answers<ApiGroupedInvite[]>(),
  }),
  candidateInvitesBEGetInvites: get('/candidates/{candidateid}/vacancies/invites', {
    query: { from: optional<ApiDate>(), to: optional<ApiDate>(), limit: optional<number>() },
    answer: answers<ApiInvite[]>(),
  }),
  candidatesVacancySettingsBEGetVacancySettings: get('/candidates/{candidateid}/vacancies/settings', {
    answer: answers<ApiCandidateVacancySettings>(),
  }),
  customerVacancySettingsBEDisableAllowAllStatutes: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/allowallstatutes/disable',
  ),
  customerVacancySettingsBEDisableInstantContract: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/disable',
  ),
  customerVacancySettingsBEEnableAllowAllStatutes: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/allowallstatutes/enable',
  ),
  customerVacancySettingsBEEnableInstantContract: put(
    '/customers/{customerid}/vacancies/settings/instantcontract/enable',
  ),
  customerVacancySettingsBEGetCustomerVacancySettings: get('/customers/{customerid}/vacancies/settings', {
    answer: answers<ApiVacancySettings>(),
  }),
};
