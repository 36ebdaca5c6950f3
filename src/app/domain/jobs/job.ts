import {
  type EquipmentType,
  InstantContractType,
  JobTarget,
  type JobTool,
  JobType,
  type VehicleType,
} from '#core/common/work/job-kinds';
import type { ValueOf } from '#core/common/values/value-of';
import { flagToBoolean, isNo, toServerValue } from '#core/common/wire/wire-flags';
import { BaseModel } from '#core/models/base-model';
import type { Candidate } from '#core/models/candidate';
import type { Customer } from '#core/models/customer';
import type { CustomerSubfunction } from '#core/models/customer-record';
import type { JobShift } from '#core/models/job-shift';
import type { LegacyLocation } from '#core/models/legacy-location';
import { toCreateJob, toCreateJobV2, type ICreateJob, type ICreateJobV2 } from './create-job';
import { isSubfunctionUsable } from '../subfunctions/usable-subfunction';

/** A wish with a level: a language, a programming language or software. */
export interface JobSkill {
  readonly id: number;
  readonly level?: string | null;
  /** Whether the customer has ticked it in the list of all. */
  readonly selected?: boolean;
}
export interface JobVehicle {
  readonly vehicle: VehicleType;
  /** Else it is only preferred. */
  readonly required: boolean;
}
export interface JobEquipment {
  readonly equipment: EquipmentType;
  readonly required: boolean;
}
export interface JobEducationField {
  readonly category: number;
  readonly subcategory?: number | null;
}
export interface Replacement {
  readonly initials?: string | null;
  readonly function?: string | null;
  readonly expectedReturnDate?: Date | string | null;
}
/** The customer's own address, another one, or a meeting place for a carpool. */
export const JobPlace = { Own: 'Y', Elsewhere: 'N', Carpool: 'C' } as const;
export type JobPlace = ValueOf<typeof JobPlace>;

/** A job of the older road, or a record mapped from the newer one. */
interface JobRecord {
  readonly type?: string;
  readonly jobType?: string;
  readonly target?: string;
  readonly jobTarget?: string;
  readonly shifts?: readonly { readonly parts?: readonly { readonly start: number; readonly stop: number }[] }[];
}

const restrictions = ['hasdress', 'shouldbedriver', 'allownormal', 'allowstudent', 'allowflex'] as const;
type JobFlag = (typeof restrictions)[number] | 'nomedicalreq';
export const addressFields = ['street', 'nr', 'bus', 'additionalInformation', 'zip', 'city'] as const;
const defaultCarpoolTime = 60;

/** A customer's job while it is made, copied, prolonged or changed. Its flags are booleans until it is sent. */
export class Job extends BaseModel {
  declare isNewJob: boolean;
  declare customer?: Customer;
  declare title: string;
  declare description: string;
  declare function: number;
  declare subfunction: number;
  declare functionname?: string;
  declare subfunctionname?: string;
  declare sector?: number;
  declare practical?: string;
  declare tool?: JobTool;
  declare type: JobType;
  declare target?: JobTarget;
  declare studentjob?: boolean;
  declare volunteerjob?: boolean;

  declare hasdress: boolean;
  declare dress: string;
  declare shouldbedriver: boolean;
  declare nomedicalreq: boolean;
  declare allownormal: boolean;
  declare allowstudent: boolean;
  declare allowflex: boolean;
  /** Gross wages per hour, one of them for each statute. */
  declare rgph: number;
  declare rgphnormal: number;
  declare rgphstudent: number;
  declare rgphflex: number;
  declare otherwage: boolean;
  /** A freelancer's fee. */
  declare wagePerHour?: number;

  declare shifts: JobShift[];
  /** Those of one candidate, while an offer is changed. */
  declare allShifts?: JobShift[];
  declare eachdaysame: boolean;
  declare possibletill?: Date | string;
  declare workaftermin?: number;
  declare applyToAllDays?: true;
  declare isProlongJob: boolean;

  declare languages: JobSkill[];
  declare software: JobSkill[];
  declare programminglanguages: JobSkill[];
  declare vehicles: JobVehicle[];
  declare equipment: JobEquipment[];
  declare education: number | null;
  declare educationFields: JobEducationField[];
  declare candidatecriteria?: string;

  declare sameloc: JobPlace;
  declare carpooltime: number;
  declare street?: string;
  declare nr?: string;
  declare bus?: string;
  declare additionalInformation?: string;
  declare zip?: string;
  declare city?: string;
  declare country?: string;
  declare longitude?: number;
  declare latitude?: number;
  declare locationId?: number;
  declare locationHash?: string;

  declare team: number;
  declare companyunit?: number;
  declare matcher?: unknown;
  declare contactpersonfirstname?: string;
  declare contactpersonlastname?: string;

  declare motive?: number;
  declare motivename?: string;
  declare reason?: number | null;
  declare reasonname?: string;
  declare reasondetail: string;
  declare replacement: Replacement;

  declare instantcontract?: boolean;
  declare instantcontracttype: InstantContractType;
  declare instantContractEnabled: boolean;
  declare isInstantContract?: boolean;
  declare autoBackupEnabled: boolean;
  declare isJobsheetValid: boolean;
  declare hasCheckedFreelanceRisk: boolean;
  declare acknowledgedSimilarWork?: boolean;

  // What its customer manages. The counts are of people, over all shifts.
  declare candidates?: readonly Candidate[];
  declare wanted?: number;
  declare accepted?: number;
  declare selected?: number;
  declare offered?: number;
  declare interested?: number;
  /** Ever, and now. */
  declare interacted?: number;
  declare currentInterested?: number;
  declare toolate?: number;
  declare activeshifts?: number;
  /** Hours until the first shift closes. */
  declare firstexpiry?: number;
  declare canclosejob?: boolean;
  declare isSearch?: boolean;
  declare pastday?: boolean;

  /** With a boolean in place of the customer the record keeps its own; without either the job has none. */
  constructor(record: object, customer?: Customer | boolean) {
    super(record, false);
    this.setName('Job');
    this.isNewJob = true;
    if (typeof customer !== 'boolean') this.customer = customer;
    this.applyDefaults();
    this.moveToCustomer();
    if (this.sameloc !== JobPlace.Carpool) this.carpooltime = 0;
    else if (this.carpooltime === 0) this.carpooltime = defaultCarpoolTime;
  }

  static emptyJob(): Job {
    return new Job(
      {
        id: -1,
        sameloc: JobPlace.Own,
        education: null,
        team: 0,
        nomedicalreq: false,
        shouldbedriver: false,
        hasdress: false,
        allowflex: true,
        allownormal: true,
        allowstudent: true,
        workaftermin: -1,
      },
      false,
    );
  }

  private applyDefaults(): void {
    this.hasdress ||= false;
    this.shouldbedriver ||= false;
    this.nomedicalreq ||= false;
    this.sameloc ||= JobPlace.Own;
    this.education ||= null;
    this.eachdaysame ??= true;
    this.isProlongJob ||= false;
    this.type ||= JobType.Normal;
    this.rgph ||= 0;
    this.otherwage = this.rgph !== 0;
    for (const name of ['team', 'rgphnormal', 'rgphstudent', 'rgphflex', 'carpooltime'] as const) this[name] ||= 0;
    this.shifts ||= [];
    this.languages ||= [];
    this.vehicles ||= [];
    this.equipment ||= [];
    this.software ||= [];
    this.programminglanguages ||= [];
    this.educationFields ||= [];
    for (const name of ['description', 'dress', 'reasondetail', 'title'] as const) this[name] ||= '';
    this.isJobsheetValid ||= false;
    this.instantContractEnabled ||= false;
    this.autoBackupEnabled ||= false;
    this.instantcontracttype ||= InstantContractType.None;
    this.replacement ||= {};
    this.hasCheckedFreelanceRisk ||= false;
    this.applyToAllDays ||= undefined;
  }

  private moveToCustomer(): void {
    const home = this.customer?.residencelocation;
    // Who works at the official address may have no other: the job names it then.
    if (this.sameloc !== JobPlace.Own || !home || isJobLocationEmpty(home)) return;
    for (const field of addressFields) this[field] = home[field];
    this.country = home.country || this.country;
  }

  setCustomer(customer: Customer): void {
    this.customer = customer;
  }

  /** To the letters of the wire, in place. A flag that still holds its letter keeps its meaning. */
  toYN(): this {
    for (const name of [...restrictions, 'nomedicalreq'] as const) this.setFlag(name, toServerValue(this.isOn(name)));
    if (this.studentjob) this.target = JobTarget.Student;
    else if (this.volunteerjob) this.target = JobTarget.Volunteer;
    return this;
  }

  /** From the letters of the wire, in place. What a record doesn't mention is allowed. */
  fromYN(): this {
    for (const name of restrictions) this.setFlag(name, !isNo(this[name]));
    if (this.nomedicalreq) this.nomedicalreq = this.isOn('nomedicalreq');
    this.studentjob = this.target === JobTarget.Student;
    this.volunteerjob = this.target === JobTarget.Volunteer;
    return this;
  }

  private isOn(name: JobFlag): boolean {
    return flagToBoolean(this[name]);
  }

  private setFlag(name: JobFlag, value: boolean | 'Y' | 'N'): void {
    Object.assign(this, { [name]: value });
  }

  functionName(): string {
    const { customer, functionname, title } = this;
    const name = functionname || (isRecord(customer) ? Job.functionName(customer.functions, this.function) : '');
    return title && name ? `${title} (${name})` : title || name;
  }

  static functionName(functions: readonly { id: number; name?: string }[], id: number): string {
    return functions.find((one) => one.id === id)?.name ?? `function[${id}]`;
  }

  subfunctionName(): string | undefined {
    const { customer, title } = this;
    if (!isRecord(customer)) return undefined;
    const name = Job.subfunctionName(customer.subfunctions, this.subfunction);
    return title ? `${title} (${name})` : name;
  }

  static subfunctionName(subfunctions: readonly { id: number; name?: string }[], id: number): string {
    return subfunctions.find((one) => one.id === id)?.name ?? `subfunction[${id}]`;
  }

  functionTitle(): string {
    return this.title || this.functionName();
  }

  /** Takes the customer's default for the function. Several defaults need one that is marked as such. */
  selectSubfunction(subfunctions: readonly CustomerSubfunction[]): void {
    const usable = subfunctions.filter((one) => one.functionId === this.function && isSubfunctionUsable(one));
    const defaults = usable.filter((one) => one.default);
    const chosen = defaults.length > 1 ? defaults.find((one) => one.defaultPc === true) : (defaults[0] ?? usable[0]);
    this.subfunction = chosen?.id ?? 0;
    this.applyJointCommittee();
  }

  private applyJointCommittee(): void {
    const { functions = [], jcs = [] } = this.customer ?? {};
    const code = functions.find(({ id }) => id === this.function)?.pc;
    const flags = jcs.find((committee) => committee.code === code)?.flags;
    if (!flags?.['medicalrequired']) return;
    this.nomedicalreq = false;
    if (flags['mobility']) this.shouldbedriver = false;
  }

  /** The job as "editjob" and the checks before it take it. */
  serialize(): Record<string, unknown> {
    const { customer, ...fields } = new Job(this, false).toYN();
    return { ...fields, customer: isRecord(customer) ? customer.id : customer };
  }

  toICreateJob(): ICreateJob {
    return toCreateJob(this);
  }

  toICreateJobV2(): ICreateJobV2 {
    return toCreateJobV2(this);
  }

  /** An availability job for certain hours, not for whole days. */
  static isAvailabilityWindowJob(job: JobRecord | null | undefined): boolean {
    const part = job?.shifts?.[0]?.parts?.[0];
    return isOfType(job, JobType.Availability) && part?.start !== 0 && part?.stop !== 0;
  }

  static isAvailabilityJob(job: JobRecord | null | undefined): boolean {
    return isOfType(job, JobType.Availability) && !Job.isAvailabilityWindowJob(job);
  }

  static isJobday(job: JobRecord | null | undefined): boolean {
    return isOfType(job, JobType.Jobday);
  }

  /** Nobody is paid to get to know a company, or to volunteer. */
  static isPaid(job: JobRecord | null | undefined): boolean {
    return !Job.isJobday(job) && !Job.isVolunteerJob(job);
  }

  static isVolunteerJob(job: JobRecord | null | undefined): boolean {
    return [job?.target, job?.jobTarget].includes(JobTarget.Volunteer);
  }
}

export function isJobLocationEmpty(location?: LegacyLocation): boolean {
  return !location || [location.street, location.nr, location.zip, location.city].includes('');
}

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null;
const isOfType = (job: JobRecord | null | undefined, type: JobType) => [job?.type, job?.jobType].includes(type);
