import { get, optional, post, put } from '../runtime/endpoint';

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
  ),
  candidateFixedFreelanceContractDaysFRCancelFixedFreelanceContractDays: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/cancel',
    { body: { cancelFixedFreelanceContractDaysRequest: optional() } },
  ),
  candidateFixedFreelanceContractEditFRAcceptEditRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/accept',
  ),
  candidateFixedFreelanceContractEditFRDeclineEditRequest: put(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/decline',
  ),
  candidateFixedFreelanceContractEditFRGetPendingEditRequest: get(
    '/candidates/{candidateid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
  ),
  candidateFixedFreelanceContractRequirementsGetMissingRequirements: get(
    '/candidates/{candidateid}/contracts/fixed/freelance/{contractcomponentid}/requirements/missing',
  ),
  candidateFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCandidate: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}/contracts/components',
  ),
  customerFixedFreelanceContractCancelRequestFRRevokeCancelRequest: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/cancel/request/{cancelrequestid}/revoke',
  ),
  customerFixedFreelanceContractComponentsFRGetFixedFreelanceOfferForContractComponent: get(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}',
  ),
  customerFixedFreelanceContractComponentsFRResendFixedFreelanceOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}/resend',
    { body: { resendFixedFreelanceOfferBody: optional() } },
  ),
  customerFixedFreelanceContractComponentsFRRevokeFixedFreelanceOffer: put(
    '/customers/{customerid}/contracts/fixed/freelance/components/{componentid}/revoke',
  ),
  customerFixedFreelanceContractDaysFRRequestCancelFixedFreelanceContractDays: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/cancel/request',
    { body: { cancelFixedFreelanceContractDaysRequest: optional() } },
  ),
  customerFixedFreelanceContractEditFRGetPendingEditRequest: get(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
  ),
  customerFixedFreelanceContractEditFRRequestEdit: post(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request',
    { body: { contractDayEditRequestInput: optional() } },
  ),
  customerFixedFreelanceContractEditFRRevokeEditRequest: put(
    '/customers/{customerid}/contracts/fixed/freelance/days/{contractdayid}/edit/request/revoke',
  ),
  customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance',
    { body: { createFixedFreelanceDirectOfferRequestBody: optional() } },
  ),
  customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong',
    { body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional() } },
  ),
  customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer: post(
    '/customers/{customerid}/contracts/fixed/freelance/validate',
    { body: { createFixedFreelanceDirectOfferRequestBody: optional() } },
  ),
  customerFixedFreelanceContractsCreatorFRValidateProlong: post(
    '/customers/{customerid}/contracts/fixed/freelance/{contractid}/prolong/validate',
    { body: { createFixedFreelanceDirectOfferContractDaysRequestBody: optional() } },
  ),
  customerFixedFreelanceVacancyContractComponentFRGetFixedFreelanceContractComponentFromVacancyIdForCustomer: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/contracts/components',
  ),
};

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
    { body: { fixedVacancyApplyOrAcceptRequest: optional() } },
  ),
  candidateFixedFreelanceInvitesFRApply: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/apply',
    { body: { fixedVacancyApplyOrAcceptRequest: optional() } },
  ),
  candidateFixedFreelanceInvitesFRGet: get('/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}'),
  candidateFixedFreelanceInvitesFRInviteSelf: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}/invites/self',
  ),
  candidateFixedFreelanceInvitesFRReject: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/reject',
  ),
  candidateFixedFreelanceInvitesFRRejectMultiple: post(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/reject',
    { body: { requestBody: optional() } },
  ),
  candidateFixedFreelanceVacancyFRGetFixedFreelanceVacancy: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/{vacancyid}',
  ),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForAccept: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/requirements/missing/accept',
  ),
  candidateFixedFreelanceVacancyRequirementsGetMissingRequirementsForInterest: get(
    '/candidates/{candidateid}/vacancies/fixed/freelance/invites/{inviteid}/requirements/missing/interest',
  ),
  customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication: post(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/accept',
    { body: { fixedVacancyApplyOrAcceptRequest: optional() } },
  ),
  customerFixedFreelanceApplicationFRCustomerRejectFixedFreelanceApplication: put(
    '/customers/{customerid}/vacancies/fixed/freelance/applications/{applicationid}/reject',
  ),
  customerFixedFreelanceApplicationFRGetInterestedCandidatesForFixedFreelance: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/applications',
  ),
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForAll: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/invites/all',
  ),
  customerFixedFreelanceInvitesFRCreateFixedFreelanceInviteForCandidate: post(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/invites/candidates',
    { body: { customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancy: post(
    '/customers/{customerid}/vacancies/fixed/freelance',
    { body: { fixedFreelanceVacancyCreationData: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorFRCreateFixedFreelanceVacancyForCandidates: post(
    '/customers/{customerid}/vacancies/fixed/freelance/candidates',
    { body: { fixedFreelanceVacancyForCandidatesCreationData: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorFRGetValidationConfig: get(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/config',
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreation: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate',
    { body: { fixedFreelanceVacancyCreationData: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForCandidates: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/candidates',
    { body: { fixedFreelanceVacancyForCandidatesCreationData: optional() } },
  ),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForPool: post(
    '/customers/{customerid}/vacancies/fixed/freelance/validate/pool',
    { body: { fixedFreelanceVacancyCreationData: optional() } },
  ),
  customerFixedFreelanceVacancyFRCloseFixedFreelanceVacancy: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/close',
  ),
  customerFixedFreelanceVacancyFRDisableApplyToAllDays: put(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/applytoalldays/disable',
  ),
  customerFixedFreelanceVacancyFRGetFixedFreelanceVacancy: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}',
  ),
  customerFixedFreelanceVacancyFRGetRequirements: get(
    '/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}/requirements',
  ),
  customerFixedFreelanceVacancyFRUpdateVacancy: put('/customers/{customerid}/vacancies/fixed/freelance/{vacancyid}', {
    body: { fixedFreelanceVacancyUpdateData: optional() },
  }),
};
