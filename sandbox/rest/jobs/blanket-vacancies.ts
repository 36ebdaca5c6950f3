import type { ApiOpenVacancy } from '../../../src/app/api/core/models/vacancies';
import type { ApiBlanketWork, ApiBlanketWorkRequest } from '../../../src/app/api/fr/models/blanket-work';
import type {
  ApiBlanketVacancy,
  ApiStableVacancyRequest,
  ApiUnstableVacancyRequest,
} from '../../../src/app/api/fr/models/freelance-vacancies';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import { hoursPerWeek, workOf, type BlanketContract, type BlanketVacancy } from '../../world/blanket-vacancies';
import { find } from '../../world/find';
import type { Address } from '../../world/places';
import type { RestHandlers } from '../handlers';
import { addressOf } from './records';

type Id = number | string;
type FreelanceRequest = ApiStableVacancyRequest | ApiUnstableVacancyRequest;

const slotLimits = { minBreakDuration: 15, minSlotDuration: 60, maxSlotDuration: 660 };
const valid = { isValid: true, validationMessages: [] };

/** For vacancies and for direct offers. */
export const periodLimits = ({ sandbox }: Call) => ({
  minDate: sandbox.clock.day(1),
  maxDate: null,
  minFlexibleRosterHours: 4,
  maxRosterHours: 40,
  defaultFlexibleRosterHours: 20,
});

/** Vacancies for regular work. */
export const blanketVacancies: RestHandlers = {
  customersBlanketVacancyGetCreationConfiguration: (_, call) => periodLimits(call),
  customersBlanketVacancyValidationFRValidateVacancy: () => valid,
  customersBlanketVacancyValidationFRValidateVacancyForPool: ({ id }, { world }) => ({
    isJobValid: true,
    jobErrors: [],
    candidates: world.dossiers.customer(id).pool.map(({ candidateId }) => ({ candidateId, ...valid })),
  }),
  customersBlanketVacancyFRCreateVacancy: ({ customersBlanketVacancyFRGetPricingRequest: given }, call) =>
    create('interim', given, given?.candidateIds, call),
  customersBlanketVacancyFRFindById: ({ vacancy }, call) => {
    const { id, fields, isOpen } = own(vacancy, call);
    const work = fields as ApiBlanketWorkRequest & Pick<ApiBlanketWork, 'from' | 'to' | 'roster'>;
    return { ...work, id, status: isOpen ? 'Searching' : 'Closed', expires: work.to };
  },
  customersBlanketVacancyCloseVacancy: ({ vacancy }, call) => {
    own(vacancy, call).isOpen = false;
  },
  customersBlanketVacancyUpdateVacancy: ({ vacancy, customersBlanketVacancyUpdateVacancyRequest: change }, call) => {
    const found = own(vacancy, call);
    found.fields = { ...found.fields, ...change };
  },
  blanketVacancyInviteFindCandidatesForBlanketVacancy: ({ vacancyid }, call) => {
    invite(own(vacancyid, call), neighbours(call), call);
  },

  customerBlanketStableFreelanceVacancyCreationFRGetValidationConfig: () => ({ ...slotLimits, minDays: 7 }),
  customerBlanketStableFreelanceVacancyCreationFRValidate: () => valid,
  customerBlanketStableFreelanceVacancyCreationFRCreate: ({ blanketStableFreelanceVacancyCreationRequest }, call) =>
    create('stable', blanketStableFreelanceVacancyCreationRequest, undefined, call),
  customerBlanketStableFreelanceVacancyCreationFRCreateForCandidates: (
    { blanketStableFreelanceVacancyCreationForCandidatesRequest: given },
    call,
  ) => create('stable', given?.vacancy, given?.candidateIds, call),
  customerBlanketStableFreelanceVacanciesFRGet: ({ vacancyid }, call) => toFreelance(own(vacancyid, call)),
  customerBlanketStableFreelanceVacanciesFRGetRequirements: ({ vacancyid }, call) => needsOf(own(vacancyid, call)),
  customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancy: ({ vacancyid, ...given }, call) =>
    invite(own(vacancyid, call), [candidateOf(given)], call),

  customerBlanketUnstableFreelanceVacancyCreationFRGetValidationConfig: () => ({ minDays: 7, minMinutesPerWeek: 240 }),
  customerBlanketUnstableFreelanceVacancyCreationFRValidate: () => valid,
  customerBlanketUnstableFreelanceVacancyCreationFRCreate: ({ blanketUnstableFreelanceVacancyCreationRequest }, call) =>
    create('unstable', blanketUnstableFreelanceVacancyCreationRequest, undefined, call),
  customerBlanketUnstableFreelanceVacancyCreationFRCreateForCandidates: (
    { blanketUnstableFreelanceVacancyCreationForCandidatesRequest: given },
    call,
  ) => create('unstable', given?.vacancy, given?.candidateIds, call),
  customerBlanketUnstableFreelanceVacanciesFRGet: ({ vacancyid }, call) => toFreelance(own(vacancyid, call)),
  customerBlanketUnstableFreelanceVacanciesFRGetRequirements: ({ vacancyid }, call) => needsOf(own(vacancyid, call)),
  customerBlanketUnstableFreelanceInvitesFRInviteCandidateForVacancy: ({ vacancyid, ...given }, call) =>
    invite(own(vacancyid, call), [candidateOf(given)], call),
};

export function own(id: Id, { customer, world }: Call): BlanketVacancy {
  const found = find(world.blanketVacancies, id);
  if (found.customer !== customer) throw new Refusal('There is no such vacancy.', 404);
  return found;
}

/** Without a choice everybody nearby is invited. */
function create(
  kind: BlanketVacancy['kind'],
  fields: object | null | undefined,
  candidates: readonly number[] | undefined,
  call: Call,
) {
  if (!fields) throw new Refusal('Describe the work first.');
  const { customer, world } = call;
  if (kind === 'interim') find(customer.company.subfunctions, (fields as ApiBlanketWork).customerSubfunctionId ?? 0);
  const vacancy = { id: world.newId(), customer, kind, fields: { ...fields }, isOpen: true, applications: [] };
  world.blanketVacancies.push(vacancy);
  invite(vacancy, candidates?.length ? candidates : neighbours(call), call);
  return { id: vacancy.id };
}

const neighbours = ({ country, world }: Call) =>
  world.candidates.filter((candidate) => candidate.country === country).map(({ id }) => id);

function invite({ applications }: BlanketVacancy, candidates: readonly Id[], { world }: Call): void {
  for (const candidate of new Set(candidates.map((id) => world.candidate(id))))
    if (!applications.some((one) => one.candidate === candidate))
      applications.push({ id: world.newId(), candidate, status: 'Invited' });
}

function candidateOf(given: {
  readonly customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest?: { candidateId: number } | null;
}): number {
  return given.customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest?.candidateId ?? 0;
}

/** As the customer's list of open vacancies has it. */
export function toOpenVacancy(vacancy: BlanketVacancy, call: Call): ApiOpenVacancy {
  const { id, kind, applications, customer, fields } = vacancy;
  const { title, address, requiredPeople = 1, customerSubfunctionId, from, to } = workOf(vacancy);
  const place = { ...customer.company.locations.find((one) => one.id === address.id), ...address } as Address;
  const common = { id, title, address: addressOf({ address: place }) };
  const interested = applications.filter(({ status }) => status === 'Interested').length;
  const contracts = call.world.blanketContracts.filter((one) => one.vacancy === vacancy);
  const count = (status: BlanketContract['status']) => contracts.filter((one) => one.status === status).length;
  if (kind !== 'interim') {
    const { subfunctionId, start, end, hoursPerWeek, amountOfPeople } = fields as unknown as ApiStableVacancyRequest;
    return {
      ...common,
      vacancyType: kind === 'stable' ? 'BlanketStableFreelance' : 'BlanketUnstableFreelance',
      ...{ subfunctionId, start: String(start), end: String(end), hoursPerWeek, amountOfPeople },
      currentInterested: interested,
      currentAccepted: count('Accepted'),
      currentOffered: count('Offered'),
    };
  }
  return {
    ...common,
    vacancyType: 'LegacyBlanketInterim',
    ...{ customerSubfunctionId, from, to, hoursPerWeek: hoursPerWeek(workOf(vacancy)) },
    amountCandidatesWanted: requiredPeople,
    amountCandidatesInterested: interested,
    amountCandidatesAccepted: count('Accepted'),
    amountCandidatesOffered: count('Offered'),
    amountCandidatesCancelled: count('Declined'),
  };
}

function toFreelance({ id, fields }: BlanketVacancy): ApiBlanketVacancy {
  return { ...(fields as unknown as ApiBlanketVacancy), id };
}

function needsOf({ fields }: BlanketVacancy) {
  const { languages, software, programmingLanguages, vehicles, equipments } = fields as unknown as FreelanceRequest;
  return { languages, software, programmingLanguages, vehicles, equipments };
}
