import { dateTimeToDateString } from '#core/common/dates/dates';
import { NegoStatus } from '#core/common/work/nego-status';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { refusals } from '../refusals';
import { unreadBy, type Message } from '../world/chats';
import { nameFor } from '../world/names';
import { isBlocked, type Candidate, type Customer } from '../world/people';
import { write } from '../world/work/chats';
import { isHired } from '../world/work/days';
import type { Area } from './area';
import { toPerson } from './person-card';

/** A conversation goes by the numbers of its two sides. */
interface Pair {
  readonly customer: number;
  readonly candidate: number;
}

export const chat: Area = {
  getchatsforusers: (_, call) => {
    const own = call.world.messages.filter(
      ({ customer, candidate, hiddenFrom }) =>
        [customer, candidate].includes(call.person) && !hiddenFrom.has(call.person),
    );
    const latest = new Map(own.map((message) => [`${message.customer.id} ${message.candidate.id}`, message]));
    const unread = unreadBy(call.person, call.world);
    return {
      chats: [...latest.values()]
        .sort((one, other) => Number(other.sent) - Number(one.sent))
        .map((last) => ({
          ...toUser(last.customer, last.candidate, call),
          lastmessage: last.content,
          lastsent: last.sent,
          unreadmsgcount: unread.filter((one) => one.customer === last.customer && one.candidate === last.candidate)
            .length,
        })),
      badge: unread.length,
    };
  },
  getunreadchatcount: (_, call) => ({ badge: unreadBy(call.person, call.world).length }),

  getuserdetails: (pair: Pair, call) => {
    const [customer, candidate] = sides(pair, call);
    const { world } = call;
    const applications = world.jobs
      .ofCustomer(customer)
      .filter((nego) => nego.candidate === candidate && nego.status === NegoStatus.Interested);
    const jobs = [...new Set(applications.map(({ job }) => job))];
    const { commercialname, storypict1url } = toUser(customer, candidate, call);
    return {
      customer: {
        id: customer.id,
        commercialname,
        storypict1url,
        hasjobstooffer: jobs.length > 0,
        jobstooffer: jobs.map(({ id }) => id),
        freelancejobs: jobs.flatMap(({ id, contract }) => (contract === 'Freelance' ? id : [])),
        jobsforinterview: jobs.map(({ id, shifts }) => ({ job: id, shifts: shifts.map((shift) => shift.id) })),
        displayFraudWarning: true,
      },
      candidate: {
        ...toPerson(candidate, customer, call),
        allowed: toServerValue(!isBlocked(candidate)),
        displayFraudWarning: true,
      },
    };
  },
  /** Day by day, the newest last. */
  getmessages: (pair: Pair, call) => {
    const days = Map.groupBy(
      between(pair, call).filter(({ hiddenFrom }) => !hiddenFrom.has(call.person)),
      ({ sent }) => dateTimeToDateString(sent),
    );
    return {
      chats: [...days].map(([sent, messages]) => ({
        sent,
        messages: messages.map(({ id, sender, content, sent, seen, customer, hiddenFrom }) => ({
          id,
          sender: sender.id,
          content,
          sent,
          seen,
          deletedbycustomer: toServerValue(hiddenFrom.has(customer)),
        })),
      })),
    };
  },
  sendmessage: ({ content, ...pair }: Pair & { content: string }, call) => {
    const [customer, candidate] = sides(pair, call);
    const member = call.world.dossiers.customer(customer.id).pool.find((one) => one.candidateId === candidate.id);
    if (isBlocked(candidate) && member?.type !== 'Payroll') throw new Refusal(refusals.blockedChat);
    write(call.world, { customer, candidate, sender: call.person, content });
  },
  markread: ({ ids }: { ids: readonly number[] }, call) => {
    for (const message of unreadBy(call.person, call.world)) if (ids.includes(message.id)) message.seen = true;
  },
  deletechat: (pair: Pair, call) => {
    for (const { hiddenFrom } of between(pair, call)) hiddenFrom.add(call.person);
  },

  /** Customers write to their pool, candidates to those whom they have worked for. */
  getuserstochat: ({ search }: { search: string }, call) => {
    const { person, world } = call;
    const pairs: [Customer, Candidate][] =
      person.role === 'customer'
        ? world.dossiers.customer(person.id).pool.map(({ candidateId }) => [person, world.candidate(candidateId)])
        : [
            ...new Set(world.jobs.ofCandidate(person).flatMap((nego) => (isHired(nego) ? [nego.job.customer] : []))),
          ].map((customer) => [customer, person]);
    const nameOf = ([customer, candidate]: [Customer, Candidate]) =>
      person.role === 'customer' ? nameFor(customer, candidate, world) : customer.company.name;
    return {
      users: pairs
        .filter((pair) => nameOf(pair).toLowerCase().includes(search.trim().toLowerCase()))
        .map(([customer, candidate]) => toUser(customer, candidate, call)),
    };
  },
};

/** The asker is always one of the two. */
function sides(pair: Pair, { person, world }: Call): [Customer, Candidate] {
  const found: [Customer, Candidate] = [world.customer(pair.customer), world.candidate(pair.candidate)];
  if (!found.includes(person)) throw new Refusal(refusals.strangeChat);
  return found;
}

function between(pair: Pair, call: Call): Message[] {
  const [customer, candidate] = sides(pair, call);
  return call.world.messages.filter((one) => one.customer === customer && one.candidate === candidate);
}

function toUser(customer: Customer, candidate: Candidate, call: Call) {
  const { firstname, lastname, callingname, ...person } = toPerson(candidate, customer, call);
  return {
    ...person,
    customer: customer.id,
    candidate: candidate.id,
    commercialname: customer.company.name,
    storypict1url: call.logo(customer),
    candidatefirstname: firstname,
    candidatelastname: lastname,
    candidatecallingname: callingname,
  };
}
