/*
 * Declares the fixed freelance endpoints for FR, split into contracts and vacancies. Both objects
 * hold a candidate side and a customer side, told apart by the start of the path, and a step begun
 * on one side is often answered on the other. Creation calls have validation counterparts that
 * take the same body, so a payload can be checked before it is sent for real. The types are
 * imported with import type and vanish at run time, which leaves the endpoint helpers as the sole
 * runtime dependency.
 */
import type { ApiFreelanceOffer, ApiFreelanceVacancy } from '../fr/models/candidate-freelance';
import type { ApiContractComponent } from '../core/models/contracts';
import type { ApiCreated, ApiPoolValidation, ApiValidation, ApiValidationMessage } from '../core/models/shared';
import type {
  ApiCancelledDays,
  ApiContractDays,
  ApiDayEdit,
  ApiDirectOffer,
  ApiNewComponent,
  ApiOfferedDays,
  ApiPendingEdit,
} from '../fr/models/freelance-contracts';
import type {
  ApiFixedVacancy,
  ApiFixedVacancyRequest,
  ApiFixedVacancyUpdate,
  ApiFreelanceApplication,
  ApiInvitedCandidate,
  ApiSlotLimits,
  ApiVacancyDays,
  ApiVacancyForCandidates,
} from '../fr/models/freelance-vacancies';
import { answers, get, optional, post, put } from '../runtime/endpoint';

/**
 * A customer asks to cancel days and may revoke that request, and the candidate accepts or
 * declines it by cancelrequestid; the candidate's own cancel is one direct PUT. Edit requests are
 * addressed by contractdayid instead, and either side can read the pending one. The same offer
 * component is typed ApiFreelanceOffer for the candidate and ApiContractComponent for the
 * customer. After /contracts/fixed/freelance/ the missing requirements path expects a
 * contractcomponentid, whereas prolong expects a contractid, so the ids must not be mixed. Resend,
 * direct offer and prolong answer with ApiNewComponent.
 */
export const fixedFreelanceContractsFR = {
  candidateFixedFreelanceContractCancelRequestFRAcceptCancelRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/cancel/request/{cancelrequestid}/accept',
  ),
  candidateFixedFreelanceContractCancelRequestFRDeclineCancelRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/cancel/request/{cancelrequestid}/decline',
  ),
  candidateFixedFreelanceContractComponentsFRAcceptOfferForFixedFreelanceContractComponent: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/components/{componentid}/accept',
  ),
  candidateFixedFreelanceContractComponentsFRDeclineOfferForFixedFreelanceContractComponent: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/components/{componentid}/decline',
  ),
  candidateFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: get(
    '/candidates/{candidateid}/contracts/fixed/freelance/components/{componentid}',
    { answer: answers<ApiFreelanceOffer>() },
  ),
  candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/cancel',
    { body: { cancelFixedFreelanceContractDaysRequest: optional<ApiCancelledDays>() } },
  ),
  candidateFixedFreelanceContractEditFRAcceptEditRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/accept',
  ),
  candidateFixedFreelanceContractEditFRDeclineEditRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/decline',
  ),
  candidateFixedFreelanceContractEditFRGetPendingEditRequest: get(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
    { answer: answers<ApiPendingEdit>() },
  ),
  candidateFixedFreelanceContractRequirementsGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/fixed/freelance/{contractcomponentid}/requirements/missing',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCandidate: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}/contracts/components',
  ),
  customerFixedFreelanceContractCancelRequestFRRevokeCancelRequest: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/cancel/request/{cancelrequestid}/revoke',
  ),
  customerFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: get(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}',
    { answer: answers<ApiContractComponent>() },
  ),
  customerFixedFreelanceContractComponentsFRResendFixedFreelanceOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}/resend',
    { body: { resendFixedFreelanceOfferBody: optional<ApiOfferedDays>() }, answer: answers<ApiNewComponent>() },
  ),
  customerFixedFreelanceContractComponentsFRRevokeFixedFreelanceOffer: put(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}/revoke',
  ),
  customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/cancel/request',
    { body: { cancelFixedFreelanceContractDaysRequest: optional<ApiCancelledDays>() } },
  ),
  customerFixedFreelanceContractEditFRGetPendingEditRequest: get(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
    { answer: answers<ApiPendingEdit>() },
  ),
  customerFixedFreelanceContractEditFRRequestEdit: post(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
    { body: { contractDayEditRequestInput: optional<ApiDayEdit>() } },
  ),
  customerFixedFreelanceContractEditFRRevokeEditRequest: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/revoke',
  ),
  customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance',
    {
      body: { createFixedFreelanceDirectOfferRequestBody: optional<ApiDirectOffer>() },
      answer: answers<ApiNewComponent>(),
    },
  ),
  customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong',
    {
      body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional<ApiContractDays>() },
      answer: answers<ApiNewComponent>(),
    },
  ),
  customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/validate',
    {
      body: { createFixedFreelanceDirectOfferRequestBody: optional<ApiDirectOffer>() },
      answer: answers<ApiValidation>(),
    },
  ),
  customerFixedFreelanceContractsCreatorFRValidateProlong: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong/validate',
    {
      body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional<ApiContractDays>() },
      answer: answers<ApiValidation>(),
    },
  ),
  customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/contracts/components',
    { answer: answers<ApiContractComponent[]>() },
  ),
};

/**
 * Invite steps use inviteid, but inviting oneself starts from vacancyid and answers with
 * ApiCreated. Apply and accept take the same ApiVacancyDays body, so just the path separates them.
 * The /requirements/missing/ reads are typed as message lists, unlike the older-style
 * /accept/requirements and /apply/requirements reads. Creating a vacancy answers with ApiCreated,
 * while creating one for chosen candidates answers with an object holding vacancyId. Validation
 * for the pool takes the plain vacancy request yet returns ApiPoolValidation, as the check for
 * candidates does. Rejecting an invite is a POST, rejecting an application a PUT.
 */
export const fixedFreelanceVacanciesFR = {
  candidateFixedFreelanceApplicationFRCandidateRevokeFixedFreelanceApplication: put(
    '/candidates/{candidateid}/vacancies/fixed/freelance/applications/{applicationid}/revoke',
  ),
  candidateFixedFreelanceInviteRequirementsFRAccept: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/accept/requirements',
  ),
  candidateFixedFreelanceInviteRequirementsFRApply: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/apply/requirements',
  ),
  candidateFixedFreelanceInvitesFRAccept: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/accept',
    { body: { fixedVacancyApplyOrAcceptRequest: optional<ApiVacancyDays>() } },
  ),
  candidateFixedFreelanceInvitesFRApply: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/apply',
    { body: { fixedVacancyApplyOrAcceptRequest: optional<ApiVacancyDays>() } },
  ),
  candidateFixedFreelanceInvitesFRGet: get('/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}'),
  candidateFixedFreelanceInvitesFRInviteSelf: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}/invites/self',
    { answer: answers<ApiCreated>() },
  ),
  candidateFixedFreelanceInvitesFRReject: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/reject',
  ),
  candidateFixedFreelanceInvitesFRRejectMultiple: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/reject',
    { body: { requestBody: optional<readonly number[]>() } },
  ),
  candidateFixedFreelanceVacancyFRGetFixedFreelanceVacancy: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}',
    { answer: answers<ApiFreelanceVacancy>() },
  ),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForAccept: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/requirements/missing/accept',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForInterest: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/requirements/missing/interest',
    { answer: answers<ApiValidationMessage[]>() },
  ),
  customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication: post(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/accept',
    { body: { fixedVacancyApplyOrAcceptRequest: optional<ApiVacancyDays>() }, answer: answers<ApiNewComponent>() },
  ),
  customerFixedFreelanceApplicationFRCustomerRejectFixedFreelanceApplication: put(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/reject',
  ),
  customerFixedFreelanceApplicationFRGetInterestedCandidatesForFixedFreelance: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/applications',
    { answer: answers<ApiFreelanceApplication[]>() },
  ),
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForAll: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/invites/all',
  ),
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForCandidate: post(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/invites/candidates',
    {
      body: {
        customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: optional<ApiInvitedCandidate>(),
      },
    },
  ),
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy: post(
    '/customers/{customerid}/vacancies/fixed/freelance',
    { body: { fixedFreelanceVacancyCreationData: optional<ApiFixedVacancyRequest>() }, answer: answers<ApiCreated>() },
  ),
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates: post(
    '/customers/{customerid}/vacancies/fixed/freelance/candidates',
    {
      body: {
        fixedFreelanceVacancyForCandidatesCreationData: optional<ApiVacancyForCandidates<ApiFixedVacancyRequest>>(),
      },
      answer: answers<{ vacancyId: number }>(),
    },
  ),
  customerFixedFreelanceVacancyCreatorFRGetValidationConfig: get(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/config',
    { answer: answers<ApiSlotLimits>() },
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreation: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate',
    {
      body: { fixedFreelanceVacancyCreationData: optional<ApiFixedVacancyRequest>() },
      answer: answers<ApiValidation>(),
    },
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForCandidates: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/candidates',
    {
      body: {
        fixedFreelanceVacancyForCandidatesCreationData: optional<ApiVacancyForCandidates<ApiFixedVacancyRequest>>(),
      },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForPool: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/pool',
    {
      body: { fixedFreelanceVacancyCreationData: optional<ApiFixedVacancyRequest>() },
      answer: answers<ApiPoolValidation>(),
    },
  ),
  customerFixedFreelanceVacancyFRCloseFixedFreelanceVacancy: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/close',
  ),
  customerFixedFreelanceVacancyFRDisableApplyToAllDays: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/applytoalldays/disable',
  ),
  customerFixedFreelanceVacancyFRGetFixedFreelanceVacancy: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}',
    { answer: answers<ApiFixedVacancy>() },
  ),
  customerFixedFreelanceVacancyFRGetRequirements: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/requirements',
  ),
  customerFixedFreelanceVacancyFRUpdateVacancy: put('/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}', {
    body: { fixedFreelanceVacancyUpdateData: optional<ApiFixedVacancyUpdate>() },
  }),
};
