import { isCompleteAddress } from '../common/places/addresses';
import { defaultAvatar } from '../common/app/default-pictures';
import { CandidateStatute } from '../common/work/candidate-kinds';
import { CandidateType } from '../common/work/candidate-type';
import { Country } from '../common/places/country';
import { emptyLocation } from '../common/places/empty-location';
import { getAge, parseApiDate } from '../common/dates/dates';
import { randomString } from '../common/values/random-string';
import { yesToBoolean } from '../common/wire/wire-flags';
import { getRanks, getRankValue } from './candidate-ranks';
import { CandidateRecord, type CandidateLicence } from './candidate-record';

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
  'allowed',
  'emailok',
  'phoneok',
  'isaddressok',
  'isnameok',
  'isidentityok',
  'isbankok',
  'isstatuteok',
  'interestedalert',
  'paymentalert',
  'twentyhoursstudent',
  'hasshoes',
] as const satisfies readonly (keyof CandidateRecord)[];

/** The person who looks for work, as the legacy protocol tells of them. */
export class Candidate extends CandidateRecord {
  constructor(record: object, convertYN = true) {
    super(record, convertYN);
    this.setName('Candidate');
    this.applyDefaults();
    if (this.dateofbirth) this.dateofbirth = parseApiDate(this.dateofbirth);
    if (this.lastyearincome !== null) this.hasIncome = this.lastyearincome === 0 ? 'Y' : 'N';
    this.versionHash ||= randomString(10);
    this.setFromYN();
    this.setProfileCompleteAndReadyFlag(this);
    this.fulllicences = (this.fulllicences ?? []).map((licence) => this.mapServerLicence(licence));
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
    this.meapplicable ??= false;
    this.meexception ??= false;
    this.aboutpicturl ??= defaultAvatar;
    this.aboutpicttinyurl ??= defaultAvatar;
    this.isinstantcontract ??= false;
    this.canExtend ??= false;
    this.complete ??= {};
    this.officiallocation = { ...(this.officiallocation ?? emptyLocation), kind: 'O' };
    this.worklocations ??= [];
    this.nrjobs ||= 0;
  }

  get hasUploadedLicenses(): boolean {
    return !!this.licencefront && !!this.licenceback;
  }

  static getPicture(address?: string | null): string {
    return address || defaultAvatar;
  }

  static readonly getRanks = getRanks;
  static readonly getRankValue = getRankValue;

  isStudent(): boolean {
    return this.statute === CandidateStatute.Student || this.statute === CandidateStatute.StudentHoursNoMed;
  }

  isFlex(): boolean {
    return this.statute === CandidateStatute.Flex || this.statute === CandidateStatute.FlexNoAgree;
  }

  getAge(today = new Date()): number {
    return this.age || getAge(this.dateofbirth, today);
  }

  setAge(years: number): void {
    this.age = years;
  }

  hasInvalidWorklocation(): boolean {
    return this.worklocations.some((location) => !isCompleteAddress(location));
  }

  mapServerLicence(record: CandidateLicence): CandidateLicence {
    const licence = record.licence || record.id;
    return {
      ...record,
      id: licence,
      licence,
      selected: false,
      dateofissuerequired: yesToBoolean(record.dateofissuerequired),
      dateofexpiryrequired: yesToBoolean(record.dateofexpiryrequired),
    };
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
