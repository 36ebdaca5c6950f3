import type { ApiCreated, ApiPoolValidation, ApiValidation } from '../core/models/shared';
import type {
  ApiBlanketVacancy,
  ApiInvitedCandidate,
  ApiStableLimits,
  ApiStableVacancyRequest,
  ApiUnstableLimits,
  ApiUnstableVacancyRequest,
  ApiVacancyForCandidates,
} from '../fr/models/freelance-vacancies';
import { answers, get, optional, post, put } from '../runtime/endpoint';

export const blanketStableFreelanceContractsFR = {
  customerBlanketStableFreelanceContractComponentsFRGetComponent: get(
    '/customers/{customerid}/contracts/blanket/stable/freelance/components/{componentid}',
  ),
  customerBlanketStableFreelanceContractsCreationFRCreateDirectOffer: post(
    '/customers/{customerid}/contracts/blanket/stable/freelance',
    { body: { blanketStableFreelanceDirectOfferRequest: optional() } },
  ),
  customerBlanketStableFreelanceContractsCreationFRValidateDirectOffer: post(
    '/customers/{customerid}/contracts/blanket/stable/freelance/validate',
    { body: { blanketStableFreelanceDirectOfferRequest: optional() } },
  ),
  customerBlanketStableFreelanceContractsFRPauseContract: put(
    '/customers/{customerid}/contracts/blanket/stable/freelance/{contractid}/pause',
  ),
  customerBlanketStableFreelanceContractsFRUnpauseContract: put(
    '/customers/{customerid}/contracts/blanket/stable/freelance/{contractid}/unpause',
  ),
};

export const blanketStableFreelanceVacanciesFR = {
  candidateBlanketStableFreelanceApplicationsFRRevoke: put(
    '/candidates/{candidateid}/vacancies/blanket/stable/freelance/applications/{applicationid}/revoke',
  ),
  candidateBlanketStableFreelanceInvitesFRApply: post(
    '/candidates/{candidateid}/vacancies/blanket/stable/freelance/invites/{inviteid}/apply',
  ),
  candidateBlanketStableFreelanceInvitesFRReject: post(
    '/candidates/{candidateid}/vacancies/blanket/stable/freelance/invites/{inviteid}/reject',
  ),
  candidateBlanketStableFreelanceVacanciesFRGet: get(
    '/candidates/{candidateid}/vacancies/blanket/stable/freelance/{vacancyid}',
  ),
  customerBlanketStableFreelanceApplicationsFRAccept: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/applications/{applicationid}/accept',
  ),
  customerBlanketStableFreelanceApplicationsFRReject: put(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/applications/{applicationid}/reject',
  ),
  customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancy: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/{vacancyid}/invites/candidates',
    {
      body: {
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: optional<ApiInvitedCandidate>(),
      },
    },
  ),
  customerBlanketStableFreelanceVacanciesFRClose: put(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/{vacancyid}/close',
  ),
  customerBlanketStableFreelanceVacanciesFRGet: get(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/{vacancyid}',
    { answer: answers<ApiBlanketVacancy>() },
  ),
  customerBlanketStableFreelanceVacanciesFRGetRequirements: get(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/{vacancyid}/requirements',
  ),
  customerBlanketStableFreelanceVacancyCreationFRCreate: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance',
    {
      body: { blanketStableFreelanceVacancyCreationRequest: optional<ApiStableVacancyRequest>() },
      answer: answers<ApiCreated>(),
    },
  ),
  customerBlanketStableFreelanceVacancyCreationFRCreateForCandidates: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/candidates',
    {
      body: {
        blanketStableFreelanceVacancyCreationForCandidatesRequest:
          optional<ApiVacancyForCandidates<ApiStableVacancyRequest>>(),
      },
      answer: answers<ApiCreated>(),
    },
  ),
  customerBlanketStableFreelanceVacancyCreationFRGetValidationConfig: get(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/validate/config',
    { answer: answers<ApiStableLimits>() },
  ),
  customerBlanketStableFreelanceVacancyCreationFRValidate: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/validate',
    {
      body: { blanketStableFreelanceVacancyCreationRequest: optional<ApiStableVacancyRequest>() },
      answer: answers<ApiValidation>(),
    },
  ),
  customerBlanketStableFreelanceVacancyCreationFRValidateForCandidates: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/validate/candidates',
    {
      body: {
        blanketStableFreelanceVacancyCreationForCandidatesRequest:
          optional<ApiVacancyForCandidates<ApiStableVacancyRequest>>(),
      },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customerBlanketStableFreelanceVacancyCreationFRValidateForPool: post(
    '/customers/{customerid}/vacancies/blanket/stable/freelance/validate/pool',
    {
      body: { blanketStableFreelanceVacancyCreationRequest: optional<ApiStableVacancyRequest>() },
      answer: answers<ApiPoolValidation>(),
    },
  ),
};

export const blanketUnstableFreelanceContractsFR = {
  customerBlanketUnstableFreelanceContractComponentsFRGetComponent: get(
    '/customers/{customerid}/contracts/blanket/unstable/freelance/components/{componentid}',
  ),
  customerBlanketUnstableFreelanceContractsCreationFRCreateDirectOffer: post(
    '/customers/{customerid}/contracts/blanket/unstable/freelance',
    { body: { blanketUnstableFreelanceDirectOfferRequest: optional() } },
  ),
  customerBlanketUnstableFreelanceContractsCreationFRValidateDirectOffer: post(
    '/customers/{customerid}/contracts/blanket/unstable/freelance/validate',
    { body: { blanketUnstableFreelanceDirectOfferRequest: optional() } },
  ),
  customerBlanketUnstableFreelanceContractsFRPauseContract: put(
    '/customers/{customerid}/contracts/blanket/unstable/freelance/{contractid}/pause',
  ),
  customerBlanketUnstableFreelanceContractsFRUnpauseContract: put(
    '/customers/{customerid}/contracts/blanket/unstable/freelance/{contractid}/unpause',
  ),
};

export const blanketUnstableFreelanceVacanciesFR = {
  candidateBlanketUnstableFreelanceApplicationsFRRevoke: put(
    '/candidates/{candidateid}/vacancies/blanket/unstable/freelance/applications/{applicationid}/revoke',
  ),
  candidateBlanketUnstableFreelanceInvitesFRApply: post(
    '/candidates/{candidateid}/vacancies/blanket/unstable/freelance/invites/{inviteid}/apply',
  ),
  candidateBlanketUnstableFreelanceInvitesFRReject: post(
    '/candidates/{candidateid}/vacancies/blanket/unstable/freelance/invites/{inviteid}/reject',
  ),
  candidateBlanketUnstableFreelanceVacanciesFRGet: get(
    '/candidates/{candidateid}/vacancies/blanket/unstable/freelance/{vacancyid}',
  ),
  customerBlanketUnstableFreelanceApplicationsFRAccept: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/applications/{applicationid}/accept',
  ),
  customerBlanketUnstableFreelanceApplicationsFRReject: put(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/applications/{applicationid}/reject',
  ),
  customerBlanketUnstableFreelanceInvitesFRInviteCandidateForVacancy: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/{vacancyid}/invites/candidates',
    {
      body: {
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: optional<ApiInvitedCandidate>(),
      },
    },
  ),
  customerBlanketUnstableFreelanceVacanciesFRClose: put(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/{vacancyid}/close',
  ),
  customerBlanketUnstableFreelanceVacanciesFRGet: get(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/{vacancyid}',
    { answer: answers<ApiBlanketVacancy>() },
  ),
  customerBlanketUnstableFreelanceVacanciesFRGetRequirements: get(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/{vacancyid}/requirements',
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRCreate: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance',
    {
      body: { blanketUnstableFreelanceVacancyCreationRequest: optional<ApiUnstableVacancyRequest>() },
      answer: answers<ApiCreated>(),
    },
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRCreateForCandidates: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/candidates',
    {
      body: {
        blanketUnstableFreelanceVacancyCreationForCandidatesRequest:
          optional<ApiVacancyForCandidates<ApiUnstableVacancyRequest>>(),
      },
      answer: answers<ApiCreated>(),
    },
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRGetValidationConfig: get(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/validate/config',
    { answer: answers<ApiUnstableLimits>() },
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRValidate: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/validate',
    {
      body: { blanketUnstableFreelanceVacancyCreationRequest: optional<ApiUnstableVacancyRequest>() },
      answer: answers<ApiValidation>(),
    },
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRValidateForCandidates: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/validate/candidates',
    {
      body: {
        blanketUnstableFreelanceVacancyCreationForCandidatesRequest:
          optional<ApiVacancyForCandidates<ApiUnstableVacancyRequest>>(),
      },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customerBlanketUnstableFreelanceVacancyCreationFRValidateForPool: post(
    '/customers/{customerid}/vacancies/blanket/unstable/freelance/validate/pool',
    {
      body: { blanketUnstableFreelanceVacancyCreationRequest: optional<ApiUnstableVacancyRequest>() },
      answer: answers<ApiPoolValidation>(),
    },
  ),
};
