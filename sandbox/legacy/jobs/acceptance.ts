import { NegoStatus } from '#core/common/work/nego-status';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { ChangedShift } from '#domain/jobs/cand-job-service';
import type { VacancyAcceptance } from '#domain/jobs/candidate-job-details';
import type { TermsAgreement } from '#domain/jobs/pending-acceptance';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { Call } from '#sandbox/call';
import { Refusal } from '#sandbox/refusal';
import { refusals } from '#sandbox/refusals';
import { targetOf, termsOf, type Job, type Negotiation, type Terms } from '#sandbox/world/jobs';
import { netPay, netPerHour } from '#sandbox/world/pay';
import { isSchoolDay } from '#sandbox/world/people';
import { answerCancellation, answerHours, cancel } from '#sandbox/world/work/changes';
import { fillWholeWeek } from '#sandbox/world/work/needs';
import { accept, acceptAtOnce, apply, decline, turnDown } from '#sandbox/world/work/offers';
import type { Area } from '../area';
import { toCandidateJob } from './candidate-job';
import { ownNegotiation, ownNegotiations, type Ids } from './own';

/** One job, and what the candidate answers to it. */
export const acceptance: Area = {
  getjobdetails: ({ jobid, negotiationid }: { jobid?: number; negotiationid?: number }, call) => {
    const own = call.world.jobs.ofCandidate(call.candidate);
    const opened = own.find(({ id, job }) => (negotiationid ? id === Number(negotiationid) : job.id === Number(jobid)));
    if (!opened) throw new Refusal('trouble.gone');
    return { jobDetails: toCandidateJob(opened, call) };
  },
  vacancydetails({ inviteId }: { inviteId: number }, call) {
    const invite = ownNegotiation(inviteId, call);
    if (!call.world.jobs.openDaysOf(invite.job, invite.candidate).length) throw new Refusal(refusals.jobClosed);
    return { result: toCandidateJob(invite, call) };
  },

  showinterest: ({ negotiations }: Chosen, call) => apply(call.world, ownNegotiations(negotiations, call)),
  notinterested: ({ negotiations }: Chosen, call) => turnDown(call.world, ownNegotiations(negotiations, call)),
  notinterestedafterall: ({ negotiationIds }: { negotiationIds: Ids }, call) =>
    turnDown(call.world, ownNegotiations(negotiationIds, call)),

  acceptoffer: ({ negotiations, password, terms = {} }: Acceptance, call) => {
    if (password && password !== call.login.password) throw new Refusal('Password is incorrect');
    accept(call.world, ownNegotiations(negotiations, call));
    const { agreeIdValidation, ...agreed } = terms;
    const dossier = call.world.dossiers.candidate(call.candidate.id);
    const today = call.world.clock.day();
    dossier.agreements = {
      ...dossier.agreements,
      ...agreed,
      ...(agreed.brxagreeterms === 'Y' && { brxagreedate: today }),
      ...(agreeIdValidation === 'Y' && { idvalidationagreedate: today }),
    };
  },
  declineoffer: ({ negotiations }: Chosen, call) => decline(call.world, ownNegotiations(negotiations, call)),
  acceptvacancyananoffer: ({ vacancydetail }: { vacancydetail: VacancyAcceptance }, call) => {
    const chosen = chosenFrom(vacancydetail, call);
    if (fillWholeWeek(chosen, call.world)) return { hasDays: true, reason: 'week' };
    return acceptAtOnce(call.world, chosen);
  },
  acceptinstantcontractvacancy: ({ vacancydetail }: { vacancydetail: VacancyAcceptance }, call) => {
    call.demandElevation();
    acceptAtOnce(call.world, chosenFrom(vacancydetail, call));
  },

  cancelcontract: ({ cancelationdetails: reason, negotiationid }: Cancellation, call) =>
    cancel(call.world, ownNegotiations(negotiationid, call), reason),

  pendingshift: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    if (nego.status !== NegoStatus.ChangeRequest && nego.status !== NegoStatus.CancelRequest)
      throw new Refusal(refusals.settled);
    const terms = termsOf(nego);
    return {
      oldShift: toChangedShift(nego.job, terms, call),
      newShift: toChangedShift(nego.job, { ...terms, ...nego.change }, call),
      reason: [{ reason: nego.cancellation?.reason ?? '' }],
    };
  },
  respondeditnego: ({ negotiation, response }: Response, call) =>
    answerHours(call.world, ownNegotiation(negotiation, call), response === 'A'),
  respondcancelnego: ({ negotiation, response }: Response, call) =>
    answerCancellation(call.world, ownNegotiation(negotiation, call), response === 'A'),

  todoreasons: (_, call) => ({
    reasons: [
      { en: 'I am ill', nl: 'Ik ben ziek', fr: 'Je suis malade', de: 'Ich bin krank' },
      {
        en: 'I have found other work',
        nl: 'Ik heb ander werk',
        fr: 'J’ai trouvé un autre travail',
        de: 'Ich habe andere Arbeit',
      },
      {
        en: 'Something came up',
        nl: 'Er kwam iets tussen',
        fr: 'J’ai un empêchement',
        de: 'Mir ist etwas dazwischengekommen',
      },
    ].map((name, index) => ({ id: index + 1, name: call.say(name) })),
  }),
};

interface Chosen {
  readonly negotiations: Ids;
}
interface Acceptance extends Chosen {
  readonly password?: string;
  readonly terms?: Readonly<Partial<Record<keyof TermsAgreement, 'Y' | 'N'>>>;
}
interface Cancellation {
  readonly cancelationdetails: string;
  readonly negotiationid: Ids;
}
interface Response {
  readonly negotiation: number;
  readonly response: 'A' | 'D';
}

function chosenFrom({ negotiations, shifts }: VacancyAcceptance, call: Call): Negotiation[] {
  const ids = negotiations.map(({ id }) => id);
  const chosen = ownNegotiations(ids, call);
  if (chosen.some(({ shift }, index) => shift.id !== shifts[index]?.id)) throw new Refusal('trouble.gone');
  return chosen;
}

function toChangedShift(job: Job, terms: Terms, call: Call): JobOnWire<ChangedShift> {
  return {
    at: terms.at,
    parts: terms.parts,
    hasbreak: toServerValue(terms.parts.length > 1),
    jobtype: job.type,
    target: targetOf(job),
    showhourlywage: 'N',
    nett: netPay(terms),
    nph: netPerHour(terms),
    gph: terms.wage,
    practical: job.details?.practical ?? '',
    isschoolday: isSchoolDay(call.candidate, terms.at),
    subfunctionname: call.say(job.subfunction.name),
    commercialname: job.customer.company.name,
    customerstorypict1url: call.logo(job.customer),
  };
}
