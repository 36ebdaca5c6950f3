import { sum } from '#core/common/values/values';
import { InstantContractType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { hasVariableHours, mostPay } from '#core/common/dates/shift-timing';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { CandidateJobDetails, CandidateJobShift, Employment } from '#domain/jobs/candidate-job-details';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { Call } from '#sandbox/call';
import {
  demandsOf,
  placeLetterOf,
  sheetOf,
  startOf,
  targetOf,
  termsOf,
  workedHours,
  type Hours,
  type Job,
  type Negotiation,
} from '#sandbox/world/jobs';
import { motives } from '#sandbox/world/master-data';
import { hoursOf, netPay, netPerHour } from '#sandbox/world/pay';
import { internationalNumber, isSchoolDay, paymentMethodOf } from '#sandbox/world/people';
import { kilometresTo } from '#sandbox/world/wishes';
import { ratingOf } from '#sandbox/world/reputation';
import { hireStatusOf, isMissed } from '#sandbox/world/work/days';
import { isInstantFor, isTopWorker, offeredTerms } from '#sandbox/world/work/offers';

/** A job as one of its candidates sees it, opened at one of the candidate's shifts. */
export function toCandidateJob(opened: Negotiation, call: Call): JobOnWire<CandidateJobDetails> {
  const { job, candidate, status, hire, why } = opened;
  const terms = offeredTerms(call.world, opened);
  const isInstantContract = isInstantFor(opened, call.world);
  const { subfunction, wishes } = job;
  const { certificates = [], licences = [], goodConduct = false, safetyShoes = false } = demandsOf(job);
  const { jobs } = call.world;
  const open = jobs.openDaysOf(job, candidate);
  const shifts = (open.length ? open : jobs.of(job, candidate)).map((nego) => toCandidateShift(nego, call));
  return {
    ...ofCustomer(job, call),
    ...placeOf(job, candidate, call),
    id: opened.id,
    jobid: job.id,
    candidateid: candidate.id,
    name: call.say(subfunction.name),
    description: job.description,
    practical: job.details?.practical ?? '',
    function: subfunction.function.id,
    subfunction: subfunction.id,
    customersubfunction: sheetOf(job)?.id ?? -1,
    subfunctiontype: 'B',
    pc: subfunction.function.sector.jointCommittee[job.customer.country],
    type: job.type,
    target: targetOf(job),
    status,
    hirestatus: hire && hireStatusOf({ status, hire }),
    why,
    at: terms.at,
    shifts,
    variablehours: hasVariableHours(shifts),
    mustAcceptAllDays: job.mustAcceptAllDays,
    isInstantContract,
    instantContractType: isInstantContract ? InstantContractType.Speed : InstantContractType.None,
    minimumShiftsToSelectForInstantContract: isInstantContract ? 1 : 0,
    istopper: toServerValue(isTopWorker(opened, call.world)),
    expiry: minutesToAnswer(opened, call),
    employments: job.customer.country === 'FR' ? [toEmployment(opened, call)] : [],
    ...(hire?.byCustomer && { scores: hire.byCustomer }),

    nett: mostPay(shifts, ({ nett }) => nett),
    nph: netPerHour(terms),
    gph: terms.wage,
    showhourlywage: 'N',
    paidbreak: job.paidBreak,

    hasdress: toServerValue(Boolean(job.dress)),
    dress: job.dress,
    requiresshoes: safetyShoes,
    bxprovidessafetyshoes: safetyShoes && job.customer.country !== 'FR',
    goodConductCertificateRequired: goodConduct,
    requiredCertificates: [...certificates],
    requiredDriversLicences: [...licences],
    languages: [...wishes.languages],
    infoDocNeedsSigning: needsSignature(opened, call),
    schooldayshifts: call.world.jobs
      .of(job, candidate)
      .filter((nego) => isSchoolDay(candidate, termsOf(nego).at))
      .map((nego) => ({ negotiation: nego.id })),
    allowflex: toServerValue(job.statutes.includes('F')),
  };
}

/** What French law has people read before they sign, of the days that come with the opened one. */
function toEmployment({ job, candidate, status }: Negotiation, call: Call): Employment {
  const { details } = job;
  const { id, name } = motives.find((one) => one.id === Number(details?.motive)) ?? motives[0];
  const days = call.world.jobs
    .of(job, candidate)
    .filter((nego) => nego.status === status)
    .map((nego) => offeredTerms(call.world, nego));
  return {
    motive: { id, name: call.say(name) },
    first_day: days[0].at,
    last_day: days.at(-1)!.at,
    hours: sum(days, hoursOf),
    IFM: 10,
    probation_days: 2,
    replacement_function: details?.replacement?.function ?? null,
  };
}

/** Whether the company has an information document for this work that the candidate hasn't signed. */
export function needsSignature({ job, candidate }: Pick<Negotiation, 'job' | 'candidate'>, { world }: Call): boolean {
  const sheet = sheetOf(job);
  return Boolean(sheet?.hasInformationDocument && !world.dossiers.candidate(candidate.id).signedSheets.has(sheet.id));
}

export function toCandidateShift(nego: Negotiation, call: Call): JobOnWire<CandidateJobShift> {
  const { id, job, shift, status, hire, isCertificateUnchecked } = nego;
  const terms = workedHours({ ...nego, terms: offeredTerms(call.world, nego) });
  const others = call.world.jobs.ofShift(shift);
  return {
    id,
    shift: shift.id,
    job: job.id,
    at: terms.at,
    parts: [...terms.parts],
    hasbreak: toServerValue(terms.parts.length > 1),
    status,
    hirestatus: hire && hireStatusOf({ status, hire }),
    isCertificateUnchecked,
    selected: true,
    nett: isMissed(nego) ? 0 : netPay(terms),
    nph: netPerHour(terms),
    gph: terms.wage,
    expiry: minutesToAnswer(nego, call),
    expires: terms.at,
    required: shift.nr,
    accepted: call.world.jobs.accepted(shift).length,
    interested: others.filter((other) => other.status === 'I').length,
  };
}

/** An offer can end before the work begins; a job can be cancelled until then. */
function minutesToAnswer(nego: Negotiation, call: Call): number {
  const { status, answerBy } = nego;
  const start = startOf(termsOf(nego));
  return minutesUntil(status === NegoStatus.Offered && answerBy ? answerBy : start, call);
}

const minutesUntil = (date: Date, { now }: Call) => Math.round((date.getTime() - now.getTime()) / 60_000);

export function minutesToGo(hours: Hours, call: Call): number {
  return minutesUntil(startOf(hours), call);
}

function ofCustomer({ customer }: Job, call: Call) {
  const { id, company, firstName, lastName, profile } = customer;
  const logo = call.logo(customer);
  const picture = String(profile['storypict2url'] ?? '');
  const isFollowed = call.world.dossiers.candidate(call.candidate.id).followedCustomers.includes(id);
  const rated = call.world.jobs.ofCustomer(customer).filter(({ hire }) => hire?.byCandidate);
  return {
    customer: id,
    customerid: id,
    customername: company.legalName,
    commercialname: company.name,
    customerfirstname: firstName,
    customerpersonname: `${firstName} ${lastName}`,
    customerphone: internationalNumber(customer),
    cancallcustomer: 'Y',
    customerstorypict1: logo,
    customerstorypict2: picture,
    customerstorypict1url: logo,
    customerstorypict2url: picture,
    customerstoryurl: String(profile['storyurl'] ?? ''),
    customerstorytext: company.about,
    customerrating: ratingOf(customer, call.world),
    paymentmethod: paymentMethodOf(customer),
    paymentspeed: 7,
    automateadvances: 'N',
    haslegalbenefits: 'N',
    legalbenefitstext: '',
    isfollowed: toServerValue(isFollowed),
    prevJobs: rated.map((nego) => ({
      score: nego.hire!.byCandidate!.score,
      functionname: call.say(nego.job.subfunction.name),
      at: termsOf(nego).at,
      candidatename: nego.candidate.firstName,
      feedback: nego.hire!.byCandidate!.feedback,
    })),
  } as const satisfies Partial<JobOnWire<CandidateJobDetails>> & { customerpersonname: string };
}

function placeOf(job: Job, candidate: Negotiation['candidate'], { world }: Call) {
  const { address, details } = job;
  const { street, number: nr, bus = '', zipcode: zip, city, country, latitude, longitude } = address;
  const sameloc = placeLetterOf(job);
  const kilometres = Math.round(kilometresTo(candidate, address, world));
  const carpooltime = details?.carpooltime ?? 0;
  return { street, nr, bus, zip, city, country, latitude, longitude, sameloc, carpooltime, distance: kilometres };
}
