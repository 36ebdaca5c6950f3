import { CandidateStatute, isFlex } from '../../src/app/core/common/candidate-kinds';
import { localDateTime } from '../../src/app/core/common/clock-times';
import { HireStatus } from '../../src/app/core/common/hire-status';
import { InviteWhy } from '../../src/app/core/common/invite-why';
import type { JobType } from '../../src/app/core/common/job-kinds';
import { NegoStatus } from '../../src/app/core/common/nego-status';
import type { CheckIn } from '../../src/app/domain/jobs/clock-records';
import type { ShiftScore } from '../../src/app/domain/jobs/hours-to-confirm';
import type { ShiftPart } from '../../src/app/domain/jobs/shift';
import type { Clock } from '../clock';
import { Refusal } from '../refusal';
import { firstJobs } from './first-jobs';
import { firstMeetings } from './first-meetings';
import type { Subfunction } from './functions';
import type { Meeting } from './meetings';
import type { Candidate, Customer, Intention } from './people';
import { distance, type Address } from './places';
import type { World } from './world';

/** What somebody has to bring, in the letters of the older road. */
export interface Wishes {
  readonly languages: readonly { readonly id: number; readonly level: string | null }[];
  readonly software: readonly { readonly id: number; readonly level: string | null }[];
  readonly programmingLanguages: readonly { readonly id: number; readonly level: string | null }[];
  readonly vehicles: readonly { readonly vehicle: string; readonly required: boolean }[];
  readonly equipment: readonly { readonly equipment: string; readonly required: boolean }[];
  readonly education: number | null;
}

/** Work that a customer offers, for temps or for freelancers. */
export interface Job {
  readonly id: number;
  readonly customer: Customer;
  readonly subfunction: Subfunction;
  readonly contract: Intention;
  readonly type: JobType;
  title: string;
  description: string;
  dress: string;
  readonly address: Address;
  /** Euros per hour for the candidate, before taxes. */
  readonly wage: number;
  /** Who may do it: N, S and F. */
  readonly statutes: readonly CandidateStatute[];
  readonly isInstantContract: boolean;
  mustAcceptAllDays: boolean;
  readonly wishes: Wishes;
  /** The ideal candidate, in the customer's words. */
  readonly criteria?: string;
  /** Whether candidates can still be found for it. */
  isOpen: boolean;
  readonly shifts: JobShift[];
}

export interface JobShift {
  readonly id: number;
  /** yyyy-MM-dd */
  at: string;
  parts: readonly ShiftPart[];
  /** People needed. */
  nr: number;
}

/** What connects a candidate and a shift, from the first invite to the last star. */
export interface Negotiation {
  readonly id: number;
  readonly job: Job;
  readonly shift: JobShift;
  readonly candidate: Candidate;
  readonly why: InviteWhy;
  /** Missing until the candidate answers the invite, or the customer makes an offer. */
  status?: NegoStatus;
  /** When it got this status. */
  since: Date;
  highlight?: string;
  /** What the customer wants to change, while the candidate thinks about it. */
  change?: { readonly at: string; readonly parts: readonly ShiftPart[]; readonly reason: string };
  /** Why somebody called it off, and whether the other side knows. */
  cancellation?: { readonly reason: string; isSettled: boolean };
  /** There is one once the candidate has accepted. */
  hire?: Hire;
}

export interface Hire {
  status: HireStatus;
  readonly checkIns: CheckIn[];
  /** The hours as worked, where they differ from the plan. */
  worked?: readonly ShiftPart[];
  byCandidate?: ShiftScore;
  byCustomer?: ShiftScore;
  isIdentityValidated?: boolean;
}

/** The search for somebody else, because a candidate has cancelled. */
export interface AutoBackup {
  readonly id: number;
  readonly cancelled: Negotiation;
  status: 'Active' | 'Filled' | 'Closed';
  /** Who may take over, until they say no. */
  invited: readonly Candidate[];
  replacement?: Negotiation;
}

export type NewJob = Omit<Job, 'id' | 'isOpen' | 'shifts'> & { readonly shifts: readonly Omit<JobShift, 'id'>[] };

/** Kilometres that people travel for a job. */
const reach = 60;

/** All work in the world, and everybody who was asked for it. */
export class Jobs {
  readonly list: Job[] = [];
  readonly negotiations: Negotiation[] = [];
  readonly autoBackups: AutoBackup[] = [];
  readonly meetings: Meeting[] = [];

  constructor(
    private readonly world: World,
    readonly clock: Clock,
  ) {
    firstJobs(this, world);
    firstMeetings(this, world);
  }

  create({ shifts, ...fields }: NewJob): Job {
    const job = {
      ...fields,
      id: this.world.newId(),
      isOpen: true,
      shifts: shifts.map((shift) => ({ ...shift, id: this.world.newId() })),
    };
    this.list.push(job);
    return job;
  }

  /** Whoever lives near enough, wants this kind of work and may do it. */
  matching(job: Job): Candidate[] {
    const { customer, contract, statutes, address } = job;
    return this.world.candidates.filter(
      (candidate) =>
        candidate.country === customer.country &&
        candidate.brand === customer.brand &&
        candidate.intentions.includes(contract) &&
        (contract === 'Freelance' || statutes.includes(statuteOf(candidate))) &&
        distance(candidate.address, address) <= reach,
    );
  }

  /** Asks candidates for all shifts that they were not asked for before. */
  invite(job: Job, candidates = this.matching(job), why: InviteWhy = InviteWhy.search): Negotiation[] {
    const asked = candidates.flatMap((candidate) =>
      job.shifts
        .filter((shift) => !this.of(job, candidate).some((nego) => nego.shift === shift))
        .map((shift) => ({ id: this.world.newId(), job, shift, candidate, why, since: this.clock.now() })),
    );
    this.negotiations.push(...asked);
    return asked;
  }

  /** An offer to candidates, whether or not they were invited. */
  offer(job: Job, candidates: readonly Candidate[]): Negotiation[] {
    this.invite(job, [...candidates], InviteWhy.DirectOffer);
    const offered = this.negotiations.filter((nego) => nego.job === job && candidates.includes(nego.candidate));
    for (const nego of offered) this.move(nego, NegoStatus.Offered);
    return offered;
  }

  move(nego: Negotiation, status: NegoStatus): void {
    nego.status = status;
    nego.since = this.clock.now();
  }

  /** Makes a contract of an offer, or of an invite that needs none. */
  accept(nego: Negotiation): void {
    this.demandPlace(nego.shift);
    this.move(nego, NegoStatus.Accepted);
    nego.hire = { status: HireStatus.GrossBlocked, checkIns: [] };
  }

  demandPlace(shift: JobShift): void {
    if (startOf(shift) <= this.clock.now()) throw new Refusal('This job has already begun.');
    if (this.accepted(shift).length >= shift.nr) throw new Refusal('Somebody else was faster: this job is taken.');
  }

  /** Ends a contract or an offer before the work begins. */
  cancel(nego: Negotiation, status: NegoStatus, reason: string): void {
    this.move(nego, status);
    nego.hire = undefined;
    nego.cancellation = { reason, isSettled: false };
  }

  accepted(shift: JobShift): Negotiation[] {
    return this.ofShift(shift).filter(isAccepted);
  }

  ofShift(shift: JobShift): Negotiation[] {
    return this.negotiations.filter((nego) => nego.shift === shift);
  }

  /** What a candidate and a job have to do with each other, by date. */
  of(job: Job, candidate: Candidate): Negotiation[] {
    return this.negotiations.filter((nego) => nego.job === job && nego.candidate === candidate);
  }

  ofCandidate(candidate: Candidate): Negotiation[] {
    return this.negotiations.filter((nego) => nego.candidate === candidate);
  }

  ofCustomer(customer: Customer): Negotiation[] {
    return this.negotiations.filter(({ job }) => job.customer === customer);
  }

  isOver(shift: JobShift): boolean {
    return stopOf(shift) <= this.clock.now();
  }
}

type Hours = Pick<JobShift, 'at' | 'parts'>;

export function startOf({ at, parts }: Hours): Date {
  return localDateTime(at, Math.min(...parts.map(({ start }) => start)));
}

export function stopOf({ at, parts }: Hours): Date {
  return localDateTime(at, Math.max(...parts.map(({ stop }) => stop)));
}

export function isAccepted({ status }: Negotiation): boolean {
  return [NegoStatus.Accepted, NegoStatus.ChangeRequest, NegoStatus.CancelRequest].some((one) => one === status);
}

/** Normal, student or flexi-jobber. */
export function statuteOf({ profile }: Candidate): CandidateStatute {
  const statute = profile['statute'] as string;
  if (isFlex(statute)) return CandidateStatute.Flex;
  return 'SHWZT'.includes(statute) ? CandidateStatute.Student : CandidateStatute.Normal;
}
