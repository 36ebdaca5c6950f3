import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import type { BlanketApplication } from '#sandbox/world/blanket-vacancies';
import { answerRegularInvite, answerRegularOffer } from '#sandbox/world/work/regular';
import type { RestHandlers } from '../handlers';
import { contractOf, ownContracts, toContract } from './blanket-contracts';
import type { Id } from './records';

/** Regular work, as candidates are asked for it. */
export const regularOffers: RestHandlers = {
  blanketInviteAcceptVacancy: ({ id }, call) => answerRegularInvite(call.world, invite(id, call), true),
  blanketInviteRejectVacancy: ({ id }, call) => answerRegularInvite(call.world, invite(id, call), false),

  candidateBlanketContractsFRFindOffersByCandidate: (_, call) =>
    ownContracts(call)
      .filter(({ status }) => status === 'Offered')
      .map(toContract),
  candidateBlanketContractsFRGetById: ({ id }, call) => toContract(contractOf(id, call)),
  candidateBlanketContractsFRAcceptContract: ({ id }, call) =>
    answerRegularOffer(call.world, contractOf(id, call), 'Accepted'),
  candidateBlanketContractsRejectContract: ({ id }, call) =>
    answerRegularOffer(call.world, contractOf(id, call), 'Declined'),
};

function invite(id: Id, { candidate, world }: Call): BlanketApplication {
  const found = world.blanketVacancies
    .filter(({ isOpen }) => isOpen)
    .flatMap(({ applications }) => applications)
    .find((one) => one.candidate === candidate && one.id === Number(id));
  if (!found) throw new Refusal('There is no such invite.', 404);
  return found;
}
