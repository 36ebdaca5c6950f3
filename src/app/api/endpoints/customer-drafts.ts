import type { ApiCancelledDays, ApiDayEdit, ApiDirectOffer } from '../fr/models/freelance-contracts';
import { del, get, optional, post, put } from '../runtime/endpoint';

export const customerDrafts = {
  customerDraftsGetDrafts: get('/customers/{customerid}/drafts'),
  customerDraftsPublishSpecifiedDrafts: put('/customers/{customerid}/drafts/publish', {
    body: { requestBody: optional<readonly number[]>() },
  }),
  customerDraftsRemoveDraft: del('/customers/{customerid}/drafts/{draftid}'),
  customerFixedFreelanceContractOfferDraftsCreateFixedFreelanceDirectOfferDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance',
    { body: { createFixedFreelanceDirectOfferRequestBody: optional<ApiDirectOffer>() } },
  ),
  customerFixedFreelanceContractOfferDraftsAddResendOfferDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/{componentid}/resend',
  ),
  customerFixedFreelanceContractOfferDraftsAddRevokeOfferDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/{componentid}/revoke',
  ),
  customerFixedFreelanceContractEditDraftsAddRequestEditDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/days/{contractdayid}/edit/request',
    { body: { contractDayEditRequestInput: optional<ApiDayEdit>() } },
  ),
  customerFixedFreelanceContractEditDraftsAddRevokeEditRequestDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/days/{contractdayid}/edit/request/revoke',
  ),
  customerFixedFreelanceContractCancelDraftsAddRequestCancelDraft: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/days/cancel/request',
    { body: { cancelFixedFreelanceContractDaysRequest: optional<ApiCancelledDays>() } },
  ),
  customerFixedFreelanceContractCancelDraftsRevokeCancelRequest: post(
    '/customers/{customerid}/drafts/contracts/fixed/freelance/days/cancel/request/{cancelrequestid}/revoke',
  ),
};
