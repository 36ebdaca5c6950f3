import type { ApiPoolMember, ApiPoolSettings, ApiPoolSuggestion } from '../core/models/customers';
import type { ApiSocialAccount } from '../core/models/skills';
import { answers, del, get, optional, post, put } from '../runtime/endpoint';

export const customerPool = {
  customerBanBanCandidates: post('/customers/{customerid}/ban', { body: { customerBanRequest: optional() } }),
  customerCandidateSocialsGetCandidateSocials: get('/customers/{customerid}/candidates/{candidateid}/socials', {
    answer: answers<ApiSocialAccount[]>(),
  }),
  customerPoolGetPool: get('/customers/{id}/pool', { answer: answers<ApiPoolMember[]>() }),
  customerPoolGetPoolSuggestions: get('/customers/{id}/pool/suggestions', { answer: answers<ApiPoolSuggestion[]>() }),
  customerPoolAddFavoriteCandidateToPool: put('/customers/{id}/pool/favorite/{candidateid}'),
  customerPoolAddPotentialCandidateToPool: put('/customers/{id}/pool/potential/{candidateid}'),
  customerPoolAddPotentialCandidatesToPool: put('/customers/{id}/pool/potential', {
    body: { addMultiplePotentialPoolCandidatesRequest: optional<{ candidateIds: readonly number[] }>() },
  }),
  customerPoolConvertToFavorite: put('/customers/{id}/pool/potential/{candidateid}/convert'),
  customerPoolDeletePoolCandidate: del('/customers/{id}/pool/{candidateid}'),
  customerPoolImport: put('/customers/{id}/pool/import/{sourcecustomerid}'),
  customerPoolDoPoolAdvice: post('/customers/{id}/pool/advice'),
  customerPoolUpdatePoolCandidateSettings: put('/customers/{id}/pool/{candidateid}/settings', {
    body: { customerPoolUpdatePoolCandidateSettingsRequest: optional() },
  }),
  customerPoolUpdateExtendedPoolCandidateSettings: put('/customers/{id}/pool/{candidateid}/settings/admin', {
    body: { customerPoolUpdateExtendedPoolCandidateSettingsRequest: optional() },
  }),
  customerPoolSettingsGetPoolSettings: get('/customers/{customerid}/pool/settings', {
    answer: answers<ApiPoolSettings>(),
  }),
  customerPoolSettingsUpdatePoolSettings: put('/customers/{customerid}/pool/settings', {
    body: { customerPoolSettingsUpdatePoolSettingsRequest: optional<ApiPoolSettings>() },
  }),
  customerPoolSettingsEnableProactivePoolbuilding: put(
    '/customers/{customerid}/pool/settings/proactivepoolbuilding/enable',
  ),
  customerPoolSettingsDisableProactivePoolbuilding: put(
    '/customers/{customerid}/pool/settings/proactivepoolbuilding/disable',
  ),
  customerPoolSettingsAcknowledgeProactivePoolBuilding: put(
    '/customers/{customerid}/pool/settings/proactivepoolbuilding/acknowledge',
  ),
};
