import type { ApiBlanketWork } from '../../../src/app/api/fr/models/blanket-work';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import {
  feesOf,
  hoursPerWeek,
  workOf,
  type BlanketApplication,
  type BlanketContract,
  type BlanketVacancy,
} from '../../world/blanket-vacancies';
import type { RestHandlers } from '../handlers';
import { own, periodLimits } from './blanket-vacancies';

type Id = number | string;

/** How regular work goes on after the invite: an application, an offer, a contract. */
export const blanketContracts: RestHandlers = {
  customerBlanketContractsGetCreationConfiguration: (_, call) => periodLimits(call),
  blanketInviteAcceptVacancy: ({ id }, call) => {
    invite(id, call).status = 'Interested';
  },
  blanketInviteRejectVacancy: ({ id }, call) => {
    invite(id, call).status = 'NotInterested';
  },

  /** Invites that nobody has answered are none of the customer's business. */
  customersBlanketApplicationFindByVacancy: ({ vacancy }, call) => {
    const found = own(vacancy, call);
    return found.applications.filter(({ status }) => status !== 'Invited').map((one) => toApplication(found, one));
  },
  customersBlanketApplicationGetById: ({ application }, call) => toApplication(...applicationOf(application, call)),
  customersBlanketApplicationGetPricing: ({ application }, call) => {
    const [vacancy] = applicationOf(application, call);
    return { feePerWeek: feesOf(vacancy).feePerWeek };
  },
  customersBlanketApplicationAcceptApplication: ({ application, ...given }, call) => {
    const [vacancy, found] = applicationOf(application, call);
    const period = given.customersBlanketApplicationAcceptApplicationRequest;
    if (!period || period.end < period.start) throw new Refusal('Choose a start and an end date.');
    decide(found, 'Accepted');
    const { candidate } = found;
    const { start: from, end: to } = period;
    call.world.blanketContracts.push({ id: call.world.newId(), vacancy, candidate, from, to, status: 'Offered' });
  },
  customersBlanketApplicationRejectApplication: ({ application }, call) =>
    decide(applicationOf(application, call)[1], 'Rejected'),

  customerBlanketContractsFRGetById: ({ id }, call) => toContract(contract(id, call)),
  customerBlanketContractsFRGetByIds: ({ requestBody: ids }, call) =>
    contracts(call)
      .filter(({ id }) => ids?.includes(id))
      .map(toContract),
  customerBlanketContractVacancyFRGetByVacancyId: ({ id }, call) => {
    const vacancy = own(id, call);
    return contracts(call)
      .filter((one) => one.vacancy === vacancy)
      .map(toContract);
  },

  candidateBlanketContractsFRFindOffersByCandidate: (_, call) =>
    contracts(call)
      .filter(({ status }) => status === 'Offered')
      .map(toContract),
  candidateBlanketContractsFRGetById: ({ id }, call) => toContract(contract(id, call)),
  candidateBlanketContractsFRAcceptContract: ({ id }, call) => answer(contract(id, call), 'Accepted'),
  candidateBlanketContractsRejectContract: ({ id }, call) => answer(contract(id, call), 'Declined'),
};

function invite(id: Id, { candidate, world }: Call): BlanketApplication {
  const found = world.blanketVacancies
    .filter(({ isOpen }) => isOpen)
    .flatMap(({ applications }) => applications)
    .find((one) => one.candidate === candidate && one.id === Number(id));
  if (!found) throw new Refusal('There is no such invite.', 404);
  return found;
}

function applicationOf(id: Id, { customer, world }: Call): [BlanketVacancy, BlanketApplication] {
  for (const vacancy of world.blanketVacancies.filter((one) => one.customer === customer)) {
    const found = vacancy.applications.find((one) => one.id === Number(id));
    if (found) return [vacancy, found];
  }
  throw new Refusal('There is no such application.', 404);
}

function decide(application: BlanketApplication, status: 'Accepted' | 'Rejected'): void {
  if (application.status !== 'Interested') throw new Refusal('This application has been answered already.');
  application.status = status;
}

function answer(found: BlanketContract, status: 'Accepted' | 'Declined'): void {
  if (found.status !== 'Offered') throw new Refusal('This offer has been answered already.');
  found.status = status;
}

/** The asker's own, on either side. */
const contracts = ({ person, world }: Call) =>
  world.blanketContracts.filter(({ vacancy, candidate }) => [vacancy.customer, candidate].includes(person as never));

function contract(id: Id, call: Call): BlanketContract {
  const found = contracts(call).find((one) => one.id === Number(id));
  if (!found) throw new Refusal('There is no such contract.', 404);
  return found;
}

function toApplication(vacancy: BlanketVacancy, { id, candidate, status }: BlanketApplication) {
  return { id, candidateId: candidate.id, status, feePerHour: feesOf(vacancy).feePerHour };
}

function toContract({ id, vacancy, candidate, from, to, status }: BlanketContract): ApiBlanketWork {
  const work = workOf(vacancy);
  const hours = hoursPerWeek(work);
  return {
    ...work,
    ...feesOf(vacancy),
    id,
    candidateId: candidate.id,
    customerId: vacancy.customer.id,
    from,
    to,
    status,
    roster: { ...work.roster, hoursPerWeek: hours },
    plannedHoursPerWeek: hours,
  };
}
