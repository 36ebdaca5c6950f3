import type { ApiOpenVacancy } from '#api/core/models/vacancies';
import type {
  ApiBlanketVacancy,
  ApiStableVacancyRequest,
  ApiUnstableVacancyRequest,
} from '#api/fr/models/freelance-vacancies';
import { hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { placeOf, workOf, type BlanketContract, type BlanketVacancy } from '#sandbox/world/blanket-vacancies';
import { find } from '#sandbox/world/find';
import type { Candidate } from '#sandbox/world/people';
import { closeRegularVacancy, hiredFor, inviteToRegularWork, isFilled } from '#sandbox/world/work/regular';
import type { World } from '#sandbox/world/world';
import type { RestHandlers } from '../handlers';
import { addressOf, toRegularWork, type Id } from './records';

type FreelanceRequest = ApiStableVacancyRequest | ApiUnstableVacancyRequest;

/** The customer's vacancies for regular work. */
export const blanketVacancies: RestHandlers = {
  customersBlanketVacancyFRFindById: ({ vacancy }, call) => {
    const found = own(vacancy, call);
    if (found.kind !== 'interim') throw new Refusal('There is no such vacancy.', 404);
    const work = toRegularWork(call.customer, workOf(found));
    return { ...work, id: found.id, status: statusOf(found, call.world), expires: work.to };
  },
  customersBlanketVacancyCloseVacancy: ({ vacancy }, call) => closeRegularVacancy(call.world, own(vacancy, call)),
  customersBlanketVacancyUpdateVacancy: ({ vacancy, customersBlanketVacancyUpdateVacancyRequest: change }, call) => {
    const found = own(vacancy, call);
    found.fields = { ...found.fields, ...change };
  },
  blanketVacancyInviteFindCandidatesForBlanketVacancy: ({ vacancyid }, call) =>
    inviteToRegularWork(call.world, own(vacancyid, call)),

  customerBlanketStableFreelanceVacanciesFRGet: ({ vacancyid }, call) => toFreelance(own(vacancyid, call)),
  customerBlanketStableFreelanceVacanciesFRClose: ({ vacancyid }, call) =>
    closeRegularVacancy(call.world, own(vacancyid, call)),
  customerBlanketStableFreelanceVacanciesFRGetRequirements: ({ vacancyid }, call) => needsOf(own(vacancyid, call)),
  customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancy: ({ vacancyid, ...given }, call) =>
    inviteToRegularWork(call.world, own(vacancyid, call), [chosen(given, call)]),
  customerBlanketUnstableFreelanceVacanciesFRGet: ({ vacancyid }, call) => toFreelance(own(vacancyid, call)),
  customerBlanketUnstableFreelanceVacanciesFRClose: ({ vacancyid }, call) =>
    closeRegularVacancy(call.world, own(vacancyid, call)),
  customerBlanketUnstableFreelanceVacanciesFRGetRequirements: ({ vacancyid }, call) => needsOf(own(vacancyid, call)),
  customerBlanketUnstableFreelanceInvitesFRInviteCandidateForVacancy: ({ vacancyid, ...given }, call) =>
    inviteToRegularWork(call.world, own(vacancyid, call), [chosen(given, call)]),
};

export function own(id: Id, { customer, world }: Call): BlanketVacancy {
  const found = find(world.blanketVacancies, id);
  if (found.customer !== customer) throw new Refusal('There is no such vacancy.', 404);
  return found;
}

export function statusOf(vacancy: BlanketVacancy, world: World) {
  if (!vacancy.isOpen) return 'Closed';
  return isFilled({ vacancy }, world) ? 'Filled' : 'Searching';
}

interface Chosen {
  readonly customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest?: { candidateId: number } | null;
}

function chosen(given: Chosen, { world }: Call): Candidate {
  const { candidateId } = given.customerBlanketStableFreelanceInvitesFRInviteCandidateForVacancyRequest ?? {};
  return world.candidate(candidateId ?? 0);
}

/** As the customer's list of open vacancies has it. */
export function toOpenVacancy(vacancy: BlanketVacancy, call: Call): ApiOpenVacancy {
  const { id, kind, applications, customer, fields } = vacancy;
  const { title, requiredPeople = 1, customerSubfunctionId, from, to } = workOf(vacancy);
  const common = { id, title, address: addressOf({ address: placeOf(customer, workOf(vacancy)) }) };
  const interested = applications.filter(({ status }) => status === 'Interested').length;
  const hired = hiredFor(vacancy, call.world).length;
  const contracts = call.world.blanketContracts.filter((one) => one.vacancy === vacancy);
  const count = (status: BlanketContract['status']) => contracts.filter((one) => one.status === status).length;
  if (kind !== 'interim') {
    const { subfunctionId, start, end, hoursPerWeek, amountOfPeople } = fields as unknown as ApiStableVacancyRequest;
    return {
      ...common,
      vacancyType: kind === 'stable' ? 'BlanketStableFreelance' : 'BlanketUnstableFreelance',
      subfunctionId,
      start: String(start),
      end: String(end),
      hoursPerWeek,
      amountOfPeople,
      currentInterested: interested,
      currentAccepted: hired,
      currentOffered: count('Offered'),
    };
  }
  return {
    ...common,
    vacancyType: 'LegacyBlanketInterim',
    customerSubfunctionId,
    from,
    to,
    hoursPerWeek: hoursPerWeekOf(workOf(vacancy).roster),
    amountCandidatesWanted: requiredPeople,
    amountCandidatesInterested: interested,
    amountCandidatesAccepted: hired,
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
