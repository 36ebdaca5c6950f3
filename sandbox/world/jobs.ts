import { addDays } from 'date-fns';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { paidBreakFromCode, PaidBreakType } from '#core/common/money/paid-break';
import { CandidateStatute, isFlex } from '#core/common/work/candidate-kinds';
import { localDateTime } from '#core/common/dates/clock-times';
import type { HireStatus } from '#core/common/work/hire-status';
import type { InviteWhy } from '#core/common/work/invite-why';
import { JobTarget, type JobType } from '#core/common/work/job-kinds';
import { AcceptedNegoStatus, NegoStatus } from '#core/common/work/nego-status';
import type { CheckIn, ClockOutShift } from '#domain/jobs/clock-records';
import type { ShiftScore } from '#domain/jobs/hours-to-confirm';
import type { JobEquipment, JobPlace, JobVehicle } from '#domain/jobs/job';
import type { BlanketContract } from './blanket-vacancies';
import { sheetsOf, workplaceOf, type CompanySubfunction } from './companies';
import { certificatesFor, type Demands, type Subfunction } from './functions';
import type { Meeting } from './meetings';
import type { Candidate, Customer, Intention } from './people';
import type { JobDetails } from './job-details';
import { reach, type Address, type Country } from './places';
import type { Timesheet } from './timesheets';
import { kilometresTo } from './wishes';
import type { World } from './world';

/** What somebody has to bring, in the letters of the older road. */
export interface Wishes {
  readonly languages: readonly { readonly id: number; readonly level: string | null }[];
  readonly software: readonly { readonly id: number; readonly level: string | null }[];
  readonly programmingLanguages: readonly { readonly id: number; readonly level: string | null }[];
  readonly vehicles: readonly JobVehicle[];
  readonly equipment: readonly JobEquipment[];
  readonly education: number | null;
  readonly educationFields: readonly { readonly category: number; readonly subcategory?: number | null }[];
}

export const noWishes: Wishes = {
  languages: [],
  software: [],
  programmingLanguages: [],
  vehicles: [],
  equipment: [],
  education: null,
  educationFields: [],
};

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
  address: Address;
  /** Euros per hour for the candidate, before taxes. */
  readonly wage: number;
  /** Who may do it: N, S and F. */
  readonly statutes: readonly CandidateStatute[];
  isInstantContract: boolean;
  /** As the customer paid breaks when they made the job. */
  readonly paidBreak: PaidBreakType;
  mustAcceptAllDays: boolean;
  wishes: Wishes;
  /** The ideal candidate, in the customer's words. */
  readonly criteria?: string;
  readonly details?: JobDetails;
  /** The contract whose planned days it holds. Such a job was never advertised: leave it out of lists of jobs. */
  readonly regular?: BlanketContract;
  /** Whether candidates can still be found for it. */
  isOpen: boolean;
  /** Whether everybody whom it suits may find it, or only those who were asked. */
  isForAll: boolean;
  readonly shifts: JobShift[];
}

export interface Hours {
  /** yyyy-MM-dd */
  readonly at: string;
  readonly parts: readonly ShiftPart[];
}

/** What the customer plans, for those who have agreed to nothing yet. */
export interface JobShift extends Hours {
  readonly id: number;
  at: string;
  parts: readonly ShiftPart[];
  /** People needed. */
  nr: number;
  /** The customer wants nobody else for the last place. */
  isGivenUp?: boolean;
}

/** What somebody works for: all that hours and money are reckoned from. */
export interface Terms extends Hours {
  readonly contract: Intention;
  /** Whose law holds. */
  readonly country: Country;
  /** Euros per hour for the candidate, before taxes. */
  readonly wage: number;
  readonly paidBreak?: PaidBreakType;
  /** Euros a day for the way to work. */
  readonly travelFee?: number;
  readonly doubleOnHolidays?: boolean;
  /** What was registered beside the hours. */
  readonly extras?: Extras;
}

/** A shift for somebody, whether or not anybody has spoken of it yet. */
export interface Prospect {
  readonly job: Pick<Job, 'customer' | 'contract' | 'wage' | 'statutes' | 'details'> & Partial<Pick<Job, 'paidBreak'>>;
  readonly shift: Omit<JobShift, 'id'>;
  readonly candidate: Candidate;
  readonly terms?: Terms;
  readonly status?: NegoStatus;
}

/** What connects a candidate and a shift, from the first invite to the last star. */
export interface Negotiation extends Prospect {
  readonly id: number;
  readonly job: Job;
  readonly shift: JobShift;
  readonly candidate: Candidate;
  why: InviteWhy;
  /** Missing until the candidate answers the invite, or the customer makes an offer. */
  status?: NegoStatus;
  /** When it got this status. */
  since: Date;
  /** It has ended because the company hasn't looked at the certificate in time. */
  isCertificateUnchecked?: boolean;
  highlight?: string;
  /** What was offered or agreed. From then on the plan can change without this person. Read it through `termsOf`. */
  terms?: Terms;
  /** Until when the offer stands. */
  answerBy?: Date;
  /** What the customer wants to change, while the candidate thinks about it. */
  change?: Hours;
  /** Why somebody wants to call it off or has done so, and whether the customer has said how to go on. */
  cancellation?: { readonly reason: string; isSettled: boolean; isPlaceGivenUp?: boolean };
  /** Safety documents that a German candidate has read for this day. */
  readDocuments?: readonly string[];
  /** There is one once the candidate has accepted. It stays when the work is called off. */
  hire?: Hire;
}

/** Kilometres as a driver, or hours in the cold, by kind. */
export type Extras = Pick<ClockOutShift, 'extratype' | 'extraone' | 'extratwo' | 'extrathree'>;

/** A day's work, from the contract to the pay. */
export interface Hire {
  status: HireStatus;
  readonly checkIns: CheckIn[];
  /** Where it differs from what was agreed. Read it through `workedHours`. */
  worked?: readonly ShiftPart[];
  /** What the candidate registered or said, whatever the customer has made of it. */
  clocked?: readonly ShiftPart[];
  extras?: Extras;
  /** Where the customer has decided otherwise than for the job. */
  paidBreak?: PaidBreakType;
  /** Euros from the customer, on top. */
  tip?: number;
  /** Freelancers hand one in for each day. */
  sheet?: Timesheet;
  byCandidate?: ShiftScore;
  byCustomer?: ShiftScore;
  /** The company says that the candidate simply didn't come. */
  isWarned?: boolean;
  /** The candidate doesn't want others to read it. */
  isReviewHidden?: boolean;
  isIdentityValidated?: boolean;
}

/** The search for somebody else, because a candidate has cancelled. */
export interface AutoBackup {
  readonly id: number;
  readonly cancelled: Negotiation;
  status: 'Active' | 'Filled' | 'Closed' | 'Expired';
  /** Who may take over, until they say no. */
  invited: readonly Candidate[];
  replacement?: Negotiation;
}

export type NewJob = Omit<Job, 'id' | 'isOpen' | 'isForAll' | 'paidBreak' | 'shifts'> & {
  readonly shifts: readonly Omit<JobShift, 'id'>[];
};

/** What decides whom work suits. */
type Wanted = Pick<Job, 'customer' | 'contract' | 'statutes' | 'address'>;

/** All work in the world, and everybody who was asked for it. What happens to it is in `work/`. */
export class Jobs {
  readonly list: Job[] = [];
  readonly negotiations: Negotiation[] = [];
  readonly autoBackups: AutoBackup[] = [];
  readonly meetings: Meeting[] = [];

  constructor(private readonly world: World) {}

  create({ shifts, ...fields }: NewJob, isForAll = true): Job {
    const job = {
      ...fields,
      id: this.world.newId(),
      isOpen: true,
      isForAll,
      paidBreak: paidBreakAt(fields.customer),
      shifts: shifts.map((shift) => ({ ...shift, id: this.world.newId() })),
    };
    this.list.push(job);
    return job;
  }

  /** The beginning of all that a candidate and a shift have to do with each other. */
  connect(job: Job, shift: JobShift, candidate: Candidate, why: InviteWhy): Negotiation {
    const nego = { id: this.world.newId(), job, shift, candidate, why, since: this.world.clock.now() };
    this.negotiations.push(nego);
    return nego;
  }

  /** Those who live near enough, want this kind of work, may do it and were never sent away for good. */
  matching({ customer, contract, statutes, address }: Wanted): Candidate[] {
    return this.world.candidates.filter(
      (candidate) =>
        candidate.country === customer.country &&
        candidate.brand === customer.brand &&
        candidate.intentions.includes(contract) &&
        isOpenTo({ contract, statutes }, candidate) &&
        kilometresTo(candidate, address, this.world) <= reach &&
        !this.isBanned(candidate, customer),
    );
  }

  /** Whether the customer never wants to see somebody again. They needn't know. Who is in the pool is welcome anew. */
  isBanned({ id }: Candidate, customer: Customer): boolean {
    const { banned, pool } = this.world.dossiers.customer(customer.id);
    return banned.has(id) && !pool.some(({ candidateId }) => candidateId === id);
  }

  /** What a customer has advertised or offered. */
  madeBy(customer: Customer): Job[] {
    return this.list.filter((job) => job.customer === customer && !job.regular);
  }

  accepted(shift: Prospect['shift']): Negotiation[] {
    return this.ofShift(shift).filter(isAccepted);
  }

  isFull(shift: Prospect['shift']): boolean {
    return this.accepted(shift).length >= shift.nr;
  }

  /** Whether people are still looked for. */
  isSought({ isOpen }: Job, shift: JobShift): boolean {
    return isOpen && !this.hasBegun(shift) && !this.isFull(shift) && !shift.isGivenUp;
  }

  ofShift(shift: Prospect['shift']): Negotiation[] {
    return this.negotiations.filter((nego) => nego.shift === shift);
  }

  /** What a candidate and a job have to do with each other, by date. */
  of(job: Job, candidate: Candidate): Negotiation[] {
    return byDate(this.negotiations.filter((nego) => nego.job === job && nego.candidate === candidate));
  }

  /** The days of a job that somebody has answered, or still can. */
  openDaysOf(job: Job, candidate: Candidate): Negotiation[] {
    return this.of(job, candidate).filter(({ status, shift }) => status || this.isSought(job, shift));
  }

  ofCandidate(candidate: Candidate): Negotiation[] {
    return this.negotiations.filter((nego) => nego.candidate === candidate);
  }

  ofCustomer(customer: Customer): Negotiation[] {
    return this.negotiations.filter(({ job }) => job.customer === customer);
  }

  hasBegun(hours: Hours): boolean {
    return startOf(hours) <= this.world.clock.now();
  }

  isOver(hours: Hours): boolean {
    return stopOf(hours) <= this.world.clock.now();
  }
}

/** What a customer has set for new jobs. */
export const paidBreakAt = ({ profile, country }: Customer): PaidBreakType =>
  paidBreakFromCode(String(profile['paidbreak'] ?? ''), country) ?? PaidBreakType.unpaid;

export function startOf({ at, parts }: Hours): Date {
  return momentOf(at, Math.min(...parts.map(({ start }) => start)));
}

export function stopOf({ at, parts }: Hours): Date {
  return momentOf(at, Math.max(...parts.map(({ stop }) => stop)));
}

export const byStart = (one: Hours, other: Hours): number => startOf(one).getTime() - startOf(other).getTime();

export const byDate = (negotiations: readonly Negotiation[]): Negotiation[] =>
  negotiations.toSorted((one, other) => byStart(termsOf(one), termsOf(other)));

/** Less than three days ahead. */
export const isShortNotice = (hours: Hours, moment: Date): boolean => startOf(hours) < addDays(moment, 3);

export function overlap(one: Hours, other: Hours): boolean {
  return startOf(one) < stopOf(other) && startOf(other) < stopOf(one);
}

/** Asking the clocks of a zone takes long, and most shifts share their hours. */
const moments = new Map<string, Date>();

function momentOf(at: string, minutes: number): Date {
  const key = `${at} ${minutes}`;
  const moment = moments.get(key) ?? localDateTime(at, minutes);
  moments.set(key, moment);
  return moment;
}

/** What a shift offers to anybody. */
export function planOf({ customer: { country }, ...job }: Prospect['job'], { at, parts }: Hours): Terms {
  const { contract, wage, paidBreak } = job;
  return { contract, country, wage, paidBreak, at, parts };
}

const wages = { N: 'rgphnormal', S: 'rgphstudent', F: 'rgphflex' } as const;

/** What people of a work status earn. Without a wage of their own it is the one for all. */
export function wageOf({ wage, details }: Pick<Job, 'wage' | 'details'>, statute: CandidateStatute): number {
  return wage && (details?.[wages[statute as keyof typeof wages]] || wage);
}

/** The plan for one person. */
export function planFor({ job, shift, candidate }: Prospect): Terms {
  return planOf({ ...job, wage: wageOf(job, statuteIn(job, candidate) ?? statuteOf(candidate)) }, shift);
}

/** What holds for this person: what was agreed, else the plan. */
export function termsOf(prospect: Prospect): Terms {
  return prospect.terms ?? planFor(prospect);
}

/** The same with the hours as they were worked. */
export function workedHours(nego: Negotiation): Terms {
  const terms = termsOf(nego);
  const { worked: parts = terms.parts, paidBreak = terms.paidBreak, extras } = nego.hire ?? {};
  return { ...terms, parts, paidBreak, extras };
}

export function isAccepted({ status }: Pick<Prospect, 'status'>): boolean {
  return AcceptedNegoStatus.some((one) => one === status);
}

/** Whether somebody has said yes, if only a certificate is still to be checked. */
export const isPromised = (nego: Pick<Prospect, 'status'>): boolean =>
  isAccepted(nego) || nego.status === NegoStatus.Frozen;

/** At the customer's usual place, reached by carpool, or elsewhere. */
export function placeLetterOf({ address, customer, details }: Job): JobPlace {
  if (details?.carpooltime) return 'C';
  return address === workplaceOf(customer.company) ? 'Y' : 'N';
}

export const targetOf = ({ details }: Pick<Job, 'details'>): JobTarget => details?.target ?? JobTarget.Normal;

/** The customer's own description of this kind of work. */
export function sheetOf({
  customer,
  subfunction,
}: Pick<Job, 'customer' | 'subfunction'>): CompanySubfunction | undefined {
  return sheetsOf(customer.company).find((sheet) => sheet.subfunction === subfunction);
}

export function demandsOf(job: Pick<Job, 'customer' | 'subfunction'>): Demands {
  const own = sheetOf(job)?.demands;
  return { ...job.subfunction.demands, ...own, certificates: certificatesFor(job.subfunction, own) };
}

/** One stands for all shifts that a candidate has to do with in a job. */
export function firstOfEachJob<Shared extends Pick<Negotiation, 'job' | 'candidate'>>(
  negotiations: readonly Shared[],
): Shared[] {
  return negotiations.filter(
    (nego, index) =>
      negotiations.findIndex(({ job, candidate }) => job === nego.job && candidate === nego.candidate) === index,
  );
}

/** Normal, student or flexi-jobber. */
export function statuteOf({ profile }: Candidate): CandidateStatute {
  const statute = profile['statute'] as string;
  if (isFlex(statute)) return CandidateStatute.Flex;
  return 'SHWZT'.includes(statute) ? CandidateStatute.Student : CandidateStatute.Normal;
}

/** As what somebody may do a job. Where there are no flexi-jobs, flexi-jobbers work as everybody else. */
export function statuteIn({ statutes }: Pick<Job, 'statutes'>, candidate: Candidate): CandidateStatute | undefined {
  const own = statuteOf(candidate);
  const possible = own === CandidateStatute.Flex ? [own, CandidateStatute.Normal] : [own];
  return possible.find((one) => statutes.includes(one));
}

/** Whether somebody's work status fits a job. Freelancers need none, and a job that names none is for everybody. */
export const isOpenTo = ({ contract, statutes }: Pick<Job, 'contract' | 'statutes'>, candidate: Candidate): boolean =>
  contract === 'Freelance' || !statutes.length || !!statuteIn({ statutes }, candidate);
