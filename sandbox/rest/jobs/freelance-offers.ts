import type { ApiContractDays } from '#api/fr/models/freelance-contracts';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import { termsOf } from '#sandbox/world/jobs';
import { netPay } from '#sandbox/world/pay';
import { offer, offerNewJob, reject, revoke } from '#sandbox/world/work/offers';
import { demand, demandPlan } from '#sandbox/world/work/states';
import type { RestHandlers } from '../handlers';
import { ownVacancy } from './customer-vacancies';
import { groupOf, groupsOfJob, isApplied, isOffered, toParts } from './records';
import { readVacancy } from './vacancy-creation';
import { judgeForJob } from './vacancy-validation';

/** What customers offer to freelancers, and what they answer to applications. */
export const freelanceOffers: RestHandlers = {
  customerFixedFreelanceContractsCreatorFRCreateFixedFreelanceDirectOffer: (
    { createFixedFreelanceDirectOfferRequestBody: given },
    call,
  ) => {
    const days = given!.contract.contractDays.map((day) => ({ ...day, numberOfPeople: 1, practical: '' }));
    const job = readVacancy({ ...given!.contract, days }, call);
    const [first] = offerNewJob(call.world, job, [call.world.candidate(given!.candidateId)]);
    return { contractComponentId: first.id };
  },
  customerFixedFreelanceContractsCreatorFRValidateProlong: (
    { contractid, createFixedFreelanceDirectOfferContractDaysRequestBody: given },
    call,
  ) => {
    const [{ job, candidate }] = groupOf(contractid, call);
    const [verdict] = judgeForJob([candidate.id], { ...job, shifts: readDays(given) }, call).candidates;
    return verdict;
  },
  customerFixedFreelanceContractsCreatorFRProlongFixedFreelanceContract: (
    { contractid, createFixedFreelanceDirectOfferContractDaysRequestBody: given },
    call,
  ) => {
    const [{ job, candidate }] = groupOf(contractid, call);
    const shifts = readDays(given);
    demandPlan(shifts, call.world);
    const [first] = offerNewJob(call.world, { ...job, shifts }, [candidate]);
    return { contractComponentId: first.id };
  },

  customerFixedFreelanceApplicationFRGetInterestedCandidatesForFixedFreelance: ({ vacancyid }, call) =>
    groupsOfJob(ownVacancy(vacancyid, call), call, isApplied).map((group) => ({
      id: group[0].id,
      candidateId: group[0].candidate.id,
      status: 'Interested',
      matchLevel: null,
      days: group.map((nego) => ({ vacancyDay: nego.shift.id, fee: netPay(termsOf(nego)) })),
    })),
  /** Without a choice all days that the freelancer has applied for. */
  customerFixedFreelanceApplicationFRCustomerAcceptFixedFreelanceApplication: (
    { applicationid, fixedVacancyApplyOrAcceptRequest: given },
    call,
  ) => {
    const days = given?.vacancyDayIds;
    const wanted = groupOf(applicationid, call).filter((nego) =>
      days ? days.includes(nego.shift.id) : isApplied(nego),
    );
    // A day may have been taken back since the customer has read of it.
    demand(wanted, NegoStatus.Interested);
    offer(call.world, wanted);
    return { contractComponentId: wanted[0].id };
  },
  customerFixedFreelanceApplicationFRCustomerRejectFixedFreelanceApplication: ({ applicationid }, call) =>
    reject(call.world, groupOf(applicationid, call).filter(isApplied)),

  customerFixedFreelanceContractComponentsFRRevokeFixedFreelanceOffer: ({ componentid }, call) =>
    revoke(call.world, groupOf(componentid, call).filter(isOffered)),
  customerFixedFreelanceContractComponentsFRResendFixedFreelanceOffer: (
    { componentid, resendFixedFreelanceOfferBody: given },
    call,
  ) => {
    const wanted = groupOf(componentid, call).filter(({ id }) => !given || given.contractDays.includes(id));
    offer(call.world, wanted);
    return { contractComponentId: wanted[0].id };
  },
};

const readDays = (given: ApiContractDays | null | undefined) =>
  (given?.contractDays ?? []).map(({ at, slots }) => ({
    at: dateTimeToDateString(at),
    parts: toParts(slots),
    nr: 1,
  }));
