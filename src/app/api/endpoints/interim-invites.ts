/*
 * Declares the candidate's side of interim work, for availability vacancies and for fixed
 * vacancies. An invite is read, then applied to, accepted or rejected by inviteid, and a resulting
 * application is read or revoked by applicationid. The detail reads sit in objects of their own,
 * so taking in the actions does not bring the reads along.
 */
import type { ApiValidationMessage } from '../core/models/shared';
import type { ApiVacancyDays } from '../fr/models/freelance-vacancies';
import { answers, get, optional, post, put, unsent } from '../runtime/endpoint';

/**
 * Availability invites can be applied to or rejected here, with no accept step as fixed invites
 * have. The apply body carries no type argument, unlike the fixed one with ApiVacancyDays.
 */
export const availabilityInvites = {
  candidateAvailabilityInterimInvitesApply: post(
    '/candidates/{candidateid}/vacancies/availability/interim/invites/{inviteid}/apply',
    { body: { fixedVacancyApplyOrAcceptRequest: optional() } },
  ),
  candidateAvailabilityInterimInvitesReject: post(
    '/candidates/{candidateid}/vacancies/availability/interim/invites/{inviteid}/reject',
  ),
};

/**
 * The two /requirements GETs name a body but mark it unsent(), whereas the missing requirements
 * reads declare a message list as their answer and no body. Rejecting several invites takes a
 * plain array of numbers under requestBody, and rejecting one takes its inviteid from the path.
 * Revoking an availability application is declared here too, not in availabilityInvites, so code
 * that needs it has to use this object.
 */
export const interimVacancies = {
  candidateFixedInterimInvitesApply: post(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/apply',
    { body: { fixedVacancyApplyOrAcceptRequest: optional<ApiVacancyDays>() } },
  ),
  candidateFixedInterimInviteRequirementsApply: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/apply/requirements',
    { body: { fixedVacancyApplyOrAcceptRequest: unsent() } },
  ),
  candidateFixedInterimInvitesAccept: post(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/accept',
    { body: { fixedInterimInviteAcceptRequest: optional() } },
  ),
  candidateFixedInterimInviteRequirementsAccept: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/accept/requirements',
    { body: { fixedVacancyApplyOrAcceptRequest: unsent() } },
  ),
  candidateFixedInterimInvitesReject: post(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/reject',
  ),
  candidateFixedInterimInvitesRejectMultiple: post('/candidates/{candidateid}/vacancies/fixed/interim/invites/reject', {
    body: { requestBody: optional<readonly number[]>() },
  }),
  candidateVacancyRequirementsGetMissingRequirementsForAccept: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/requirements/missing/accept',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateVacancyRequirementsGetMissingRequirementsForInterest: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}/requirements/missing/interest',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateFixedInterimApplicationRevoke: put(
    '/candidates/{candidateid}/vacancies/fixed/interim/applications/{applicationid}/revoke',
  ),
  candidateAvailabilityInterimApplicationRevoke: put(
    '/candidates/{candidateid}/vacancies/availability/interim/applications/{applicationid}/revoke',
  ),
};

/**
 * Shares its path up to inviteid with the apply and reject calls, so the same id serves all three.
 */
export const availabilityInviteDetails = {
  candidateAvailabilityInterimInvitesGet: get(
    '/candidates/{candidateid}/vacancies/availability/interim/invites/{inviteid}',
  ),
};

/**
 * Applications and invites have separate ids: the first two reads need applicationid, the last one
 * inviteid. The availability invite read is kept in availabilityInviteDetails, though the
 * availability application read is here.
 */
export const interimVacancyDetails = {
  candidateAvailabilityInterimApplicationGetAvailabilityDetail: get(
    '/candidates/{candidateid}/vacancies/availability/interim/applications/{applicationid}',
  ),
  candidateFixedInterimApplicationGetDetail: get(
    '/candidates/{candidateid}/vacancies/fixed/interim/applications/{applicationid}',
  ),
  candidateFixedInterimInvitesGet: get('/candidates/{candidateid}/vacancies/fixed/interim/invites/{inviteid}'),
};
