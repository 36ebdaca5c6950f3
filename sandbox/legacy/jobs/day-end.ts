import type { ShiftPart } from '#core/common/dates/shift-timing';
import { paidBreakFromCode, PaidBreakType } from '#core/common/money/paid-break';
import { CustomerLinkTypes } from '#core/common/work/customer-kinds';
import { HireStatus } from '#core/common/work/hire-status';
import { JobType } from '#core/common/work/job-kinds';
import { round } from '#core/common/values/values';
import { toServerValue } from '#core/common/wire/wire-flags';
import type { RatedHire, ShiftManageShift, ShiftScore } from '#domain/jobs/hours-to-confirm';
import type { JobOnWire } from '#domain/jobs/job-flags';
import type { Call } from '#sandbox/call';
import { noPreferences, takeIn } from '#sandbox/world/customer-dossier';
import { committeeFlags } from '#sandbox/world/joint-committees';
import { targetOf, termsOf, workedHours, type Extras, type Negotiation } from '#sandbox/world/jobs';
import { nameFor } from '#sandbox/world/names';
import { price } from '#sandbox/world/pay';
import { canClock, paymentMethodOf } from '#sandbox/world/people';
import {
  demandHire,
  endDay,
  hireStatusOf,
  isConfirmed,
  markAbsent,
  markPresent,
  rateCandidate,
} from '#sandbox/world/work/days';
import { ban } from '#sandbox/world/work/farewell';
import type { Area } from '../area';
import { toPerson } from '../person-card';
import { minutesToGo } from './candidate-job';
import { extraFlags, extrasOf, readExtras } from './extras';
import { ownNegotiation } from './own';

/** The hours that were worked, as the customer confirms and rates them. */
export const dayEnd: Area = {
  shiftforfeedback: ({ negotiation }: { negotiation: number }, call) => {
    const nego = ownNegotiation(negotiation, call);
    return { shift: toShiftToConfirm(nego, call), checkins: demandHire(nego).hire.checkIns };
  },
  hire: ({ negotiation }: { negotiation: number }, call) => {
    const nego = demandHire(ownNegotiation(negotiation, call));
    const { byCandidate = null, byCustomer = null } = nego.hire;
    const { at, parts } = workedHours(nego);
    const hire: JobOnWire<RatedHire> = {
      id: nego.id,
      candrating: byCustomer,
      custrating: byCandidate,
      favoritetype: linkOf(nego, call),
      candtype: toPerson(nego.candidate, call.customer, call).type,
      functionname: call.say(nego.job.subfunction.name),
      at,
      parts,
    };
    return { hire };
  },
  submitrating: ({ hire, score }: { hire: Wishes & { negotiation: number }; score: ShiftScore }, call) => {
    const nego = demandHire(ownNegotiation(hire.negotiation, call));
    rateCandidate(nego, score);
    remember(nego, hire, call);
  },
};

/** Sent when a shift is paid. */
export const endedShifts: Area = {
  endshift: ({ hire: sent, score, discounts }: EndedShift, call) => {
    const nego = demandHire(ownNegotiation(sent.negotiation, call));
    if (sent.status === HireStatus.Absent) {
      markAbsent(call.world, nego, sent.absentreason === HireStatus.LegallyAbsent);
      return { hire: { newGross: 0 } };
    }
    // To vouch for somebody's identity takes a fresh login.
    if (sent.identityvalidated === 'Y' && !nego.hire.isIdentityValidated) {
      call.demandElevation();
      nego.hire.isIdentityValidated = true;
    }
    const invoice = endDay(call.world, nego, {
      parts: sent.parts,
      tip: Number(sent.tip) || 0,
      extras: readExtras(sent),
      paidBreak: paidBreakFromCode(sent.paidbreak ?? '', call.customer.country),
      discounts,
    });
    if (score?.score1) rateCandidate(nego, score);
    remember(nego, sent, call);
    return { hire: { newGross: invoice ? round(invoice.work + invoice.tip - invoice.credit, 2) : 0 } };
  },
};

export const jobDays: Area = {
  markpresent: ({ negoid, candid: candidateId, addtofavorite, labeltoadd: name }: Presence, call) => {
    markPresent(call.world, demandHire(ownNegotiation(negoid, call)));
    if (!addtofavorite) return;
    const dossier = call.world.dossiers.customer(call.customer.id);
    const label = dossier.labels.find((one) => one.name === name) ?? { id: call.world.newId(), name };
    if (!dossier.labels.includes(label)) dossier.labels = [...dossier.labels, label];
    takeIn(dossier, candidateId);
    dossier.pool = dossier.pool.map((member) =>
      member.candidateId === candidateId
        ? { ...member, labelIds: [...new Set([...member.labelIds, label.id])] }
        : member,
    );
  },
  markabsent: ({ negoid }: { negoid: number }, call) =>
    markAbsent(call.world, demandHire(ownNegotiation(negoid, call))),
};

/** What the customer wants of somebody from now on. */
function remember(nego: Negotiation, { banlink, istopper }: Wishes, { customer, world }: Call): void {
  const { preferences } = world.dossiers.customer(customer.id);
  const { id } = nego.candidate;
  if (banlink === 'Y') ban(world, nego);
  if (istopper === 'Y') preferences.set(id, { ...(preferences.get(id) ?? noPreferences), istopper });
}

interface EndedShift {
  readonly hire: SentHire;
  readonly score?: ShiftScore;
  /** Ids of the discounts that pay a part of it. */
  readonly discounts?: readonly number[];
}
interface Wishes {
  /** Never to be invited again. */
  readonly banlink?: 'Y' | 'N';
  readonly istopper?: 'Y' | 'N';
}
interface SentHire extends Partial<Extras>, Wishes {
  readonly negotiation: number;
  readonly status: HireStatus;
  readonly parts: readonly ShiftPart[];
  readonly tip?: number | string;
  readonly paidbreak?: string;
  readonly identityvalidated?: 'Y' | 'N';
  /** "L" when both sides knew of it. */
  readonly absentreason?: string;
}
interface Presence {
  readonly candid: number;
  readonly negoid: number;
  readonly addtofavorite: boolean;
  /** Where they met. */
  readonly labeltoadd: string;
}

function linkOf({ candidate }: Negotiation, call: Call): CustomerLinkTypes | undefined {
  const { type } = toPerson(candidate, call.customer, call);
  return Object.values(CustomerLinkTypes).find((link) => link === type);
}

/** Some trades have their people fed. */
function getsMeals({ job }: Negotiation): boolean {
  const committee = job.subfunction.function.sector.jointCommittee[job.customer.country];
  return !!committeeFlags[committee]?.includes('mealvoucheramount');
}

function toShiftToConfirm(nego: Negotiation, call: Call): JobOnWire<ShiftManageShift> {
  const { id, job, shift, candidate } = nego;
  const { hire } = demandHire(nego);
  const terms = termsOf(nego);
  const { firstname, lastname, callingname, aboutpicturl } = toPerson(candidate, call.customer, call);
  const own = call.world.jobs.ofCustomer(call.customer);
  const hasWorkedHere = own.some((one) => one.candidate === candidate && one !== nego && isConfirmed(one));
  return {
    id: shift.id,
    negotiation: id,
    job: job.id,
    type: job.type ?? JobType.Normal,
    target: targetOf(job),
    at: terms.at,
    parts: terms.parts,
    actualparts: workedHours(nego).parts,
    functionname: call.say(job.subfunction.name),
    candid: candidate.id,
    candbirthday: candidate.birthday,
    candpicturl: aboutpicturl,
    firstname,
    lastname,
    callingname,
    candname: nameFor(call.customer, candidate, call.world),
    favoritetype: linkOf(nego, call),
    isworkingfirsttime: !hasWorkedHere,
    hirestatus: hireStatusOf({ status: nego.status, hire }),
    score: hire.byCustomer?.score ?? 0,
    needreview: !hasWorkedHere && !hire.byCustomer,
    idvalidated: true,
    identityvalidated: toServerValue(hire.isIdentityValidated ?? false),
    identityvalidatedby: hire.isIdentityValidated || hasWorkedHere ? call.customer.id : 0,
    gross: price(terms),
    paidbreak: workedHours(nego).paidBreak ?? PaidBreakType.unpaid,
    paymentmethod: paymentMethodOf(job.customer),
    mealvouchermeals: toServerValue(call.customer.profile['mealvouchermeals'] === 'Y'),
    mealvoucheramount: Number(call.customer.profile['mealvoucheramount'] ?? 0),
    shouldbedriver: toServerValue(hire.extras?.extratype === 'D'),
    ...extrasOf(nego),
    flags: {
      ...extraFlags(nego),
      extra: !!(job.subfunction.isCold || job.subfunction.isOnTheRoad),
      mealvoucheramount: getsMeals(nego),
    },
    minshift: 180,
    minbreak: 0,
    mincombinedshift: 180,
    maxhoursallowed: 660,
    hasbreak: toServerValue(terms.parts.length > 1),
    allowcico: toServerValue(canClock(job.customer)),
    timeToMarkCanAbsentAfterStart: -1,
    startsin: minutesToGo(terms, call),
    canmarkmutualconsent: 'Y',
    istopper:
      call.world.dossiers.customer(call.customer.id).preferences.get(candidate.id)?.istopper === 'Y' ? 'Y' : 'N',
  };
}
