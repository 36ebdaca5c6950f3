import { LegalValidationError } from '#core/common/wire/legal-validation-error';
import { weekDaysFromMonday } from '#core/common/dates/weekdays';
import type { Call } from '#sandbox/call';
import type { BlanketVacancy, BlanketWork } from '#sandbox/world/blanket-vacancies';
import type { NewJob } from '#sandbox/world/jobs';
import { isBlocked, type Candidate } from '#sandbox/world/people';
import type { Words } from '#sandbox/world/places';
import { notAllowed, obstacleFor, works } from '#sandbox/world/work/obstacles';
import { isTaken } from '#sandbox/world/work/regular';
import { lackOfRest } from '#sandbox/world/work/rest';
import { hasSimilarWork, similarShifts } from '#sandbox/world/work/similar-work';
import { aboutDays } from '#sandbox/world/work/states';
import type { RestHandlers } from '../handlers';
import { valid, type Id } from './records';
import { readVacancy, type GivenVacancy } from './vacancy-creation';

/** What speaks against a vacancy or an offer before it goes out, and against whom. */
export const vacancyValidation: RestHandlers = {
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreation: (
    { fixedFreelanceVacancyCreationData: given },
    call,
  ) => {
    const similar = given?.acknowledgedSimilarWork ? [] : similarShifts(call.world, readVacancy(given, call));
    return similar.length ? similarWorkExists : valid;
  },
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForCandidates: (
    { fixedFreelanceVacancyForCandidatesCreationData: given },
    call,
  ) => judgeForDays(given?.candidateIds, given?.vacancy, call),
  customerFixedFreelanceVacancyCreatorFRValidateFixedFreelanceVacancyCreationForPool: (
    { customerid, fixedFreelanceVacancyCreationData: given },
    call,
  ) => judgeForDays(poolOf(customerid, call), given, call),
  customerFixedFreelanceContractsCreatorFRValidateFixedFreelanceDirectOffer: (
    { createFixedFreelanceDirectOfferRequestBody: given },
    call,
  ) => {
    const days = given!.contract.contractDays.map((day) => ({ ...day, numberOfPeople: 1, practical: '' }));
    const [verdict] = judgeForDays([given!.candidateId], { ...given!.contract, days }, call).candidates;
    return verdict;
  },

  customersBlanketVacancyValidationFRValidateVacancy: (
    { customersBlanketVacancyValidationFRValidateVacancyForPoolRequest: given },
    call,
  ) => judgeRegular('interim', given, call),
  customersBlanketVacancyValidationFRValidateVacancyForCandidates: (
    { customersBlanketVacancyValidationFRValidateVacancyForCandidatesRequest: given },
    call,
  ) => judge(given?.candidateIds, call),
  customersBlanketVacancyValidationFRValidateVacancyForPool: ({ id }, call) => judge(poolOf(id, call), call),
  customerBlanketContractValidationFRValidateContract: ({ customerBlanketContractsFRCreateRequest: given }, call) => {
    const jobErrors = restMessages(given, call);
    const work = given as unknown as BlanketWork;
    const isBusy = (candidate: Candidate) => isTaken({ ...work, work, candidate }, call.world);
    return { ...judge(given?.candidateIds, call, isBusy), isJobValid: !jobErrors.length, jobErrors };
  },

  customerBlanketStableFreelanceVacancyCreationFRValidate: (
    { blanketStableFreelanceVacancyCreationRequest: given },
    call,
  ) => judgeRegular('stable', given, call),
  customerBlanketStableFreelanceVacancyCreationFRValidateForPool: ({ customerid }, call) =>
    judge(poolOf(customerid, call), call),
  customerBlanketUnstableFreelanceVacancyCreationFRValidate: (
    { blanketUnstableFreelanceVacancyCreationRequest: given },
    call,
  ) => judgeRegular('unstable', given, call),
  customerBlanketUnstableFreelanceVacancyCreationFRValidateForPool: ({ customerid }, call) =>
    judge(poolOf(customerid, call), call),
};

const similarWorkExists = { isValid: false, validationMessages: [{ code: LegalValidationError.SimilarWorkExists }] };

type Given = (object & { readonly acknowledgedSimilarWork?: boolean }) | null | undefined;

function judgeRegular(kind: BlanketVacancy['kind'], given: Given, call: Call) {
  const { customer, world } = call;
  const [lack] = restMessages(given, call);
  if (lack) return { isValid: false, validationMessages: [lack] };
  if (!given || given.acknowledgedSimilarWork) return valid;
  return hasSimilarWork(world, { customer, kind, fields: { ...given } }) ? similarWorkExists : valid;
}

/** Only temps have a weekly roster that the law looks at. */
function restMessages(given: object | null | undefined, call: Call) {
  const { roster } = (given ?? {}) as Partial<BlanketWork>;
  const lack = roster?.type === 'fixed' ? lackOfRest(weekDaysFromMonday.map((day) => roster[day]?.parts)) : undefined;
  return lack ? [{ code: call.say(lack), message: call.say(lack) }] : [];
}

const poolOf = (customer: Id, { world }: Call) =>
  world.dossiers.customer(customer).pool.map(({ candidateId }) => candidateId);

/** Single days don't speak against work over a period: its own are planned around them. */
const judge = (ids: readonly number[] | undefined, call: Call, isBusy = (_: Candidate) => false) =>
  verdicts(ids, call, (candidate) => {
    if (isBlocked(candidate)) return notAllowed;
    return isBusy(candidate) ? works : undefined;
  });

const judgeForDays = (ids: readonly number[] | undefined, given: GivenVacancy, call: Call) =>
  judgeForJob(ids, readVacancy(given, call), call);

/** Of several days it says which. */
export function judgeForJob(ids: readonly number[] | undefined, job: NewJob, call: Call) {
  return verdicts(ids, call, (candidate) => {
    const obstacles = job.shifts.map((shift) => obstacleFor(candidate, job, shift, call.world)?.reason);
    const first = obstacles.find((one) => one !== undefined);
    const barred = job.shifts.filter((_, index) => obstacles[index] === first);
    return first && aboutDays(barred, job.shifts, first);
  });
}

function verdicts(ids: readonly number[] = [], call: Call, objection: (candidate: Candidate) => Words | undefined) {
  const candidates = ids.map((candidateId) => {
    const reason = objection(call.world.candidate(candidateId));
    if (!reason) return { candidateId, ...valid };
    const message = call.say(reason);
    return { candidateId, isValid: false, validationMessages: [{ code: message, message }] };
  });
  return { isJobValid: true, jobErrors: [], candidates };
}
