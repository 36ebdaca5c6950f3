import { isCompleteAddress } from '../common/addresses';
import { defaultAvatar } from '../common/default-pictures';
import { CandidateStatute } from '../common/candidate-kinds';
import { CandidateType } from '../common/candidate-type';
import { Country } from '../common/country';
import { emptyLocation } from '../common/empty-location';
import { randomString } from '../common/random-string';
import { BaseModel, type ServerRecord } from './base-model';
import { getRanks, getRankValue } from './candidate-ranks';

const boolAttributes = [
  'cansms',
  'wagedistraint',
  'ready',
  'isbrxvalidated',
  'profilecomplete',
  'receivedmedicaldocument',
  'receivedflexdocument',
  'flexapprovedbyhdp',
  'sameasofficialaddr',
  'hashorecaeducation',
  'hasowncar',
  'sendinstantcontract',
  'istopper',
  'hasresidencepermit',
  'hasworkpermit',
  'hasfuturejobsforcust',
  'brxvalidated',
  'taxbreak',
  'brxagree',
  'brxagreeterms',
  'needidcardnumber',
  'hasocr',
  'idvalidated',
  'publictransportsubscription',
  'publictransportvalidation',
  'meapplicable',
  'meexception',
  'payholidaysdouble',
] as const;

export interface CandidateLicence {
  readonly id: string;
  readonly licence: string;
  readonly selected: boolean;
  readonly country?: string;
  readonly name?: string;
  readonly sortorder?: number;
  readonly section?: string;
  readonly candidateid?: number;
  readonly dateofissue?: string;
  readonly dateofexpiry?: string;
  readonly dateofissuerequired?: boolean;
  readonly dateofexpiryrequired?: boolean;
  readonly professionalproficiency?: string;
  readonly medicalselectionexpiry?: string;
}

export interface CandidateProfile {
  readonly country: Country;
  readonly ready?: boolean;
  readonly profilecomplete?: boolean;
  readonly attr?: { readonly brxvalidated?: boolean; readonly specialisthours?: number };
}

/** The person who looks for work, as the legacy protocol tells of them. */
export class Candidate extends BaseModel {
  declare firstname?: string;
  declare lastname?: string;
  declare callingname?: string;
  declare email?: string;
  declare phone?: string;
  declare country: Country;
  declare statute?: CandidateStatute;
  declare type: CandidateType;
  declare remainingsettings: number;
  declare shifts: unknown[];
  declare jobs: unknown[];
  declare sectors: unknown[];
  declare labels: { id?: number; label?: number }[];
  declare worklocations: ServerRecord[];
  declare officiallocation: Record<string, unknown>;
  declare complete: Record<string, unknown>;
  declare terms: string;
  declare abouttext: string;
  declare subfunctionname: string;
  declare teamname: string;
  declare subfunction: number;
  declare team: number;
  declare specialisthours: number;
  declare aboutpicturl: string;
  declare aboutpicttinyurl: string;
  declare isinstantcontract: boolean;
  declare canExtend: boolean;
  declare dateofbirth?: Date;
  declare hasIncome: string;
  declare nrjobs: number;
  declare versionHash: string;
  declare ready: boolean;
  declare profilecomplete: boolean;
  declare isbrxvalidated: boolean;
  declare profiles?: CandidateProfile[];
  declare profile?: CandidateProfile;
  declare fulllicences: CandidateLicence[];
  declare licencefront?: string;
  declare licenceback?: string;
  declare origin: unknown;
  declare age?: number;
  declare everbeenpayroll?: boolean;
  /** Somebody who may do nothing for now sees little more than the home. */
  declare allActivitiesDisallowed?: boolean;
  declare searchActivitiesDisallowed?: boolean;
  declare disallowedreasons?: { readonly reason: string }[];
  declare language?: string;
  declare interviewtext?: string;
  /** What German law asks of short jobs. */
  declare isBrellixOnlyEmployer?: boolean;
  declare hasEEANationality?: boolean;
  declare interestedalert?: string;
  declare paymentalert?: string;

  constructor(record: object, convertYN = true) {
    super(record, convertYN);
    this.setName('Candidate');
    this.applyDefaults();
    if (this.dateofbirth) this.dateofbirth = new Date(this.dateofbirth);
    if (this['lastyearincome'] !== null) this.hasIncome = this['lastyearincome'] === 0 ? 'Y' : 'N';
    this.versionHash ||= randomString(10);
    this.setFromYN();
    this.setProfileCompleteAndReadyFlag(this);
    this.fulllicences = (this.fulllicences ?? []).map((licence) => this.mapServerLicence(licence as never));
    this.origin ??= null;
  }

  override setDefaultValues(): void {
    this.id = -1;
    this.country = Country.Belgium;
  }

  override getBoolAttributes(): readonly string[] {
    return boolAttributes;
  }

  private applyDefaults(): void {
    this.remainingsettings = 0;
    this.shifts ??= [];
    this.jobs ??= [];
    this.sectors ??= [];
    this.labels ??= [];
    this.terms ??= 'N';
    this.abouttext ??= '';
    this.subfunctionname ??= '';
    this.teamname ??= '';
    this.subfunction ??= 0;
    this.team ??= 0;
    this.specialisthours ??= 0;
    this.type ??= CandidateType.None;
    this['meapplicable'] ??= 'N';
    this['meexception'] ??= 'N';
    this.aboutpicturl ??= defaultAvatar;
    this.aboutpicttinyurl ??= defaultAvatar;
    this.isinstantcontract ??= false;
    this.canExtend ??= false;
    this.complete ??= {};
    this.officiallocation = { ...(this.officiallocation ?? emptyLocation), kind: 'O' };
    this.worklocations ??= [];
    this.nrjobs ||= 0;
  }

  get fullName(): string {
    return `${this.firstname ?? ''} ${this.lastname ?? ''}`;
  }

  get hasUploadedLicenses(): boolean {
    return !!this.licencefront && !!this.licenceback;
  }

  static getPicture(address?: string | null): string {
    return address || defaultAvatar;
  }

  static isSameVersion(a?: Candidate, b?: Candidate): boolean {
    return !!a && !!b && a.versionHash === b.versionHash;
  }

  static readonly getRanks = getRanks;
  static readonly getRankValue = getRankValue;

  emailOK = () => this.isOK('email');
  isPhoneOk = () => this.isOK('phone');

  isOK(name: string): boolean {
    return String(this[`${name}ok`]).toUpperCase() === 'Y';
  }

  isStudent(): boolean {
    return this.statute === CandidateStatute.Student || this.statute === CandidateStatute.StudentHoursNoMed;
  }

  isFlex(): boolean {
    return this.statute === CandidateStatute.Flex || this.statute === CandidateStatute.FlexNoAgree;
  }

  getAge(today = new Date()): number {
    if (this.age) return this.age;
    const born = this.dateofbirth;
    if (!born) return 0;
    const isBirthdayAhead =
      today.getMonth() < born.getMonth() || (today.getMonth() === born.getMonth() && today.getDate() < born.getDate());
    return today.getFullYear() - born.getFullYear() - (isBirthdayAhead ? 1 : 0);
  }

  setAge(years: number): void {
    this.age = years;
  }

  hasInvalidWorklocation(): boolean {
    return this.worklocations.some((location) => !isCompleteAddress(location));
  }

  mapServerLicence(record: CandidateLicence): CandidateLicence {
    const licence = record.licence || record.id;
    return { ...record, id: licence, licence, selected: false };
  }

  /** A person may have a profile in several countries; one that is ready is enough to work. */
  setProfileCompleteAndReadyFlag({ profiles }: Pick<Candidate, 'profiles'>): void {
    const [first] = profiles ?? [];
    if (!profiles || !first) return;
    this.ready = profiles.some(({ ready }) => ready === true);
    this.profilecomplete = profiles.some(({ profilecomplete }) => profilecomplete === true);
    this.isbrxvalidated = profiles.some(({ attr }) => attr?.brxvalidated === true);
    this.country = first.country;
    this.specialisthours = first.attr?.specialisthours ?? 0;
    this.profile = first;
  }
}
