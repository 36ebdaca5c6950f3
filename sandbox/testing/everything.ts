import type { FastifyRequest } from 'fastify';
import { endpoints } from '#api/endpoints';
import type { Endpoint } from '#api/runtime/endpoint';
import { Call } from '../call';
import { areas as legacyAreas } from '../legacy/areas';
import { Refusal } from '../refusal';
import { areas as restAreas } from '../rest/areas';
import type { Line } from '../rest/line';
import { checkRights } from '../rest/rights';
import type { Sandbox } from '../sandbox';
import type { Candidate, Customer, Person } from '../world/people';
import { isUpload } from '../world/uploads';

type Given = Readonly<Record<string, unknown>>;
type Handler = (given: object, call: Call) => unknown;

const lines = endpoints as Readonly<Record<string, Endpoint>>;
const year = { from: '2026-01-01', to: '2026-12-31' };

/** Questions of the older road, with what they ask for: `one` stands for each record that the two have in common. */
const questions: Readonly<Record<string, (one: number, pair: Pair) => Given>> = {
  'AvailabilityRequests/getbycustomer': (_, { customer }) => ({ customerId: customer.id }),
  'appointment/getopenslots': (jobId) => ({ jobId }),
  'appointment/getfutureinterviews': () => ({}),
  'candidate/get': () => ({}),
  'candidate/customersdetail': (_, { customer }) => ({ customerIds: [customer.id] }),
  'candidate/getmyreviews': () => ({}),
  'candidate/gettaxbreakbydates': () => ({ dates: ['2026-12-01'] }),
  'candidate/getextradata': () => ({ type: 'M' }),
  'candidate/getavailabilities': () => ({ from: '2026-1-1', to: '2026-12-31' }),
  'candidate/getcandidatelinks': () => ({}),
  'candidatelink/followedcustomers': () => ({}),
  'candidatelegalinfo/getyearlyinformation': () => ({}),
  'candidatelegalinfo/getyearlyintention': () => ({ year: 2026 }),
  'candidatetax/gettaxinformation': () => ({}),
  'candidateworklog/getforyear': () => ({ year: 2026 }),
  'candidateworklog/getforweek': () => ({ year: 2026, week: 11 }),
  'chat/getchatsforusers': () => ({}),
  'chat/getuserdetails': (_, { candidate, customer }) => ({ customer: customer.id, candidate: candidate.id }),
  'chat/getmessages': (_, { candidate, customer }) => ({ customer: customer.id, candidate: candidate.id }),
  'chat/getuserstochat': () => ({ search: '' }),
  'customer/getv2': () => ({}),
  'customer/getcustomersubfunctions': () => ({}),
  'customer/hasfuturejobs': () => ({}),
  'customer/favorites': () => ({ searchtext: '', limitsearch: false }),
  'customer/favoritedetail': (_, { candidate }) => ({ link: candidate.id }),
  'customer/candidatedetail': (_, { candidate }) => ({ candidate: candidate.id }),
  'customer/getmyreviews': () => ({}),
  'customer/getpendingreviews': () => ({}),
  'customer/invoices': () => ({}),
  'goodconduct/get': () => ({}),
  'notification/getNotifications': () => ({}),
  'payment/customeraliases': () => ({}),
  'candjob/todolist': () => ({}),
  'candjob/vacanciesbyid': (one) => ({ ids: [one] }),
  'candjob/getjobdetails': (negotiationid) => ({ negotiationid }),
  'candjob/pendingshift': (negotiation) => ({ negotiation }),
  'candjob/getshiftdtlfornego': (negotiation) => ({ negotiation }),
  'candjob/shifttoclockout': () => ({}),
  'candjob/getclockinpossibilities': () => ({}),
  'candjob/getjobdetailsforfeedback': (negoId) => ({ negoId }),
  'candjob/hiresbydate': () => year,
  'CustJob/gettodolistjobs': () => ({}),
  'CustJob/shift': (negotiation) => ({ negotiation: [negotiation] }),
  'CustJob/getfull': (id) => ({ id }),
  'CustJob/jobcandsv2': (id) => ({ id }),
  'CustJob/negocanddetail': (negotiation) => ({ negotiation }),
  'CustJob/getcanddetailforinterview': (meetingdtlid) => ({ meetingdtlid }),
  'CustJob/getnewshiftinfo': (negoid) => ({ negoid }),
  'CustJob/identityvalidationdetail': (negotiation) => ({ negotiation }),
  'CustJob/shiftforfeedback': (negotiation) => ({ negotiation }),
  'CustJob/hire': (negotiation) => ({ negotiation }),
  'candjob/vacancydetails': (inviteId) => ({ inviteId }),
  'CustJob/lastjobs': () => ({ nr: 50 }),
  'CustJob/codes': (negotiation) => ({ negotiations: [negotiation] }),
  'CustJob/gettododatajobcanceled': (notificationId) => ({ notificationId }),
  'CustJob/getemploymentshiftstocancel': (negotiationId) => ({ negotiationId }),
  'CustJob/cancellationdetails': (negotiation) => ({ negotiationIds: [negotiation] }),
  'CustJob/shiftsfordate': () => ({ date: '2026-03-18', offset: 0, offsetmeeting: 0 }),
  'Meeting/tododatameetingdeclined': (notification) => ({ notification }),
  'Meeting/shiftstooffer': (meetingdetailid) => ({ meetingdetailid }),
  'Meeting/candmeetingsbydate': () => year,
  'Meeting/candmeetingdetails': (meeting) => ({ meeting }),
  'Meeting/meetingdetailfromdtlid': (meetingdetailid) => ({ meetingdetailid }),
  'customersubfunction/jobsheet': (id) => ({ id }),
};

/** Questions of the newer road that come as a POST. */
const listed: Readonly<Record<string, (pair: Pair) => Given>> = {
  candidatesBEList: ({ candidate }) => ({ candidatesBEListRequest: { ids: [candidate.id] } }),
  customersListByIds: ({ customer }) => ({ listBasicCustomerRequest: { ids: [customer.id] } }),
  customersSubfunctionsGetByIds: ({ customer }) => ({
    id: customer.id,
    requestBody: customer.company.subfunctions.map(({ id }) => id),
  }),
};

export interface Pair {
  readonly candidate: Candidate;
  readonly customer: Customer;
}

/** All that the app could read now, as either of two people who have to do with each other, request by request. */
export async function readEverything(sandbox: Sandbox, pair: Pair): Promise<Map<string, string>> {
  const answers = new Map<string, string>();
  const ids = recordsOf(sandbox, pair);
  const days = sandbox.world.jobs
    .ofCustomer(pair.customer)
    .filter(({ candidate }) => candidate === pair.candidate)
    .map(({ id }) => id);
  for (const person of [pair.candidate, pair.customer]) {
    const call = callOf(sandbox, person);
    const hear = async (name: string, handler: unknown, given: Given): Promise<void> => {
      try {
        const answer = await (handler as Handler)(given, call);
        const text = isUpload(answer) ? answer.content.toString('latin1') : JSON.stringify(answer);
        answers.set(name, (answers.get(name) ?? '') + text);
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
      }
    };
    for (const [request, ask] of Object.entries(questions)) {
      const [area, word] = request.split('/');
      for (const one of ask.length ? ids : [0]) await hear(request, legacyAreas[area]![word], ask(one, pair));
    }
    for (const [name, handler] of Object.entries(restAreas)) {
      const line: Line = { ...lines[name], name: name as Line['name'] };
      const isQuestion = line.verb === 'GET' && !line.path.startsWith('/references');
      if (!isQuestion && !(name in listed)) continue;
      for (const places of placesIn(line, pair, ids)) {
        const given = {
          ...year,
          yearweek: 202612,
          contractdayids: days,
          hireids: days,
          ...places,
          ...listed[name]?.(pair),
        };
        try {
          checkRights(line, given, call);
        } catch {
          continue;
        }
        await hear(name, handler, given);
      }
    }
  }
  return answers;
}

export function callOf(sandbox: Sandbox, person: Person): Call {
  const token = sandbox.tokens.issue(person, `${person.role}:general ${person.role}:elevated`);
  const headers = { authorization: `Bearer ${token}`, host: 'sandbox' };
  return new Call(sandbox, { headers } as unknown as FastifyRequest, person.country, person.language);
}

/** The numbers of all records that the two have in common. */
function recordsOf({ world }: Sandbox, { candidate, customer }: Pair): number[] {
  const { blanketContracts, blanketVacancies, invoices, jobs } = world;
  const own = jobs.ofCustomer(customer).filter((nego) => nego.candidate === candidate);
  const vacancies = blanketVacancies.filter((one) => one.customer === customer);
  const { certificates, educations } = world.dossiers.candidate(candidate.id);
  return [
    ...own.flatMap(({ id, job }) => [id, job.id]),
    ...jobs.madeBy(customer).map(({ id }) => id),
    ...jobs.meetings.filter(({ job }) => job.customer === customer).map(({ id }) => id),
    ...jobs.autoBackups.filter(({ cancelled }) => cancelled.job.customer === customer).map(({ id }) => id),
    ...vacancies.flatMap(({ id, applications }) => [id, ...applications.map((one) => one.id)]),
    ...blanketContracts.filter((one) => one.customer === customer).map(({ id }) => id),
    ...invoices.filter(({ negotiation }) => own.includes(negotiation)).map(({ id }) => id),
    ...customer.company.subfunctions.map(({ id }) => id),
    ...certificates.map(({ candidateCertificateId }) => candidateCertificateId),
    ...educations.map(({ id }) => id),
  ].filter((id, index, all) => all.indexOf(id) === index);
}

/** The two take their places in a path; what else has one can be any of their records. */
function placesIn({ path }: Endpoint, { candidate, customer }: Pair, ids: readonly number[]): Given[] {
  const names = [...path.matchAll(/(\w+)\/\{(\w+)\}/g)].map(([, before, name]) => ({ before, name }));
  const known = names.flatMap(({ before, name }) => {
    if (before === 'candidates' || name === 'candidateid') return [[name, candidate.id]];
    return before === 'customers' || name === 'customer' ? [[name, customer.id]] : [];
  });
  const people = Object.fromEntries(known) as Given;
  const open = names.map(({ name }) => name).filter((name) => !(name in people));
  return open.length
    ? ids.map((id) => ({ ...people, ...Object.fromEntries(open.map((name) => [name, id])) }))
    : [people];
}

/** Whether a request only asks. */
export const isQuestion = (request: string): boolean =>
  request in questions || request in listed || lines[request]?.verb === 'GET';
