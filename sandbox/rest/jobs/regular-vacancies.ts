import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { placeOf, workOf, type BlanketApplication } from '#sandbox/world/blanket-vacancies';
import { kilometresTo } from '#sandbox/world/wishes';
import { payFor } from '#sandbox/world/work/regular';
import type { RestHandlers } from '../handlers';
import { statusOf } from './blanket-vacancies';
import { toRegularWork, type Id } from './records';

/** Regular work, as those who were invited read it. An application keeps the number of its invite. */
export const regularVacancies: RestHandlers = {
  candidatesBlanketInviteFindById: ({ invite }, call) => toInvite(find(call, ({ id }) => id === Number(invite))),
  candidatesBlanketApplicationGetById: ({ application }, call) => {
    const { status, ...invite } = toInvite(find(call, ({ id }) => id === Number(application)));
    return { ...invite, status: status === 'Invited' ? 'Interested' : status };
  },
  candidatesBlanketVacancyFRFindById: ({ vacancy }, call) =>
    toVacancy(
      find(call, (one) => one.vacancy.id === Number(vacancy)),
      call,
    ),
  candidatesBlanketVacancyFRGetVacancyByInviteIds: ({ requestBody }, call) =>
    chosen(requestBody, call).map((one) => toVacancy(one, call)),
};

const own = ({ candidate, world }: Call): BlanketApplication[] =>
  world.blanketVacancies
    .filter(({ kind }) => kind === 'interim')
    .flatMap(({ applications }) => applications.filter((one) => one.candidate === candidate));

const chosen = (ids: readonly Id[] | null | undefined, call: Call) =>
  own(call).filter(({ id }) => ids?.some((one) => Number(one) === id));

function find(call: Call, test: (application: BlanketApplication) => boolean): BlanketApplication {
  const found = own(call).find(test);
  if (!found) throw new Refusal('There is no such vacancy.', 404);
  return found;
}

function toInvite({ id, vacancy, candidate, status }: BlanketApplication) {
  return { id, inviteId: id, vacancyId: vacancy.id, candidateId: candidate.id, status };
}

function toVacancy({ id: inviteId, vacancy, candidate, status }: BlanketApplication, call: Call) {
  const { customer } = vacancy;
  const work = workOf(vacancy);
  return {
    ...toRegularWork(customer, work, payFor(call.world, customer, work, candidate)),
    id: vacancy.id,
    inviteId,
    inviteStatus: status,
    status: statusOf(vacancy, call.world),
    expires: work.to,
    customerId: customer.id,
    distance: Math.round(kilometresTo(candidate, placeOf(customer, work), call.world)),
    isExpired: new Date(work.to) < call.now,
  };
}
