import type { ValueOf } from '../values/value-of';

/** The legal statute under which a candidate works. */
export const CandidateStatute = {
  Normal: 'N',
  Student: 'S',
  Flex: 'F',
  Employee: 'E',
  StudentNoHours: 'H',
  FlexNoAgree: 'L',
  StudentHoursNoMed: 'W',
  StudentNoHoursNoMed: 'Z',
  WorkStudent: 'T',
} as const;
export type CandidateStatute = ValueOf<typeof CandidateStatute>;

/** The statutes that a customer can allow on a job. */
export const CustomerAllowableCandidateStatute = {
  Normal: CandidateStatute.Normal,
  Flex: CandidateStatute.Flex,
  Student: CandidateStatute.Student,
} as const;
export type CustomerAllowableCandidateStatute = ValueOf<typeof CustomerAllowableCandidateStatute>;

/** Only these two count as students, whatever the names of the others say. */
export function isStudent(statute: string | null | undefined): boolean {
  return statute === CandidateStatute.StudentHoursNoMed || statute === CandidateStatute.Student;
}

export function isFlex(statute: string | null | undefined): boolean {
  return statute === CandidateStatute.Flex || statute === CandidateStatute.FlexNoAgree;
}

/** The Dutch pension scheme of a candidate. */
export const CandidateStippNL = {
  NoStipp: 'N',
  StippBasic: 'B',
  StippPlus: 'P',
} as const;
export type CandidateStippNL = ValueOf<typeof CandidateStippNL>;

/** How the working time of a German student is counted. */
export const CandidateSubStatuteDE = {
  EEATwentyHourStudent: 'twentyhours',
  EEAWorkDays: 'fulldays',
  NonEEAWorkDays: 'halfdays',
} as const;
export type CandidateSubStatuteDE = ValueOf<typeof CandidateSubStatuteDE>;

/** The highlight that a customer gives to the negotiations of a candidate. */
export const HiresCandHighlightStatus = {
  Normal: 'Normal',
  Elite: 'Elite',
  TopMatch: 'TopMatch',
} as const;
export type HiresCandHighlightStatus = ValueOf<typeof HiresCandHighlightStatus>;

/** How a candidate stands out to a customer: as one has said, or by a mark of the platform. */
export const CandHighlightType = { ...HiresCandHighlightStatus, Eiti: 'EITI' } as const;
export type CandHighlightType = ValueOf<typeof CandHighlightType>;

/** Why a candidate is highlighted. */
export const CandidateBadge = {
  favfiveormore: 0,
  jobsspecificsector: 1,
  hoursspecificsector: 2,
  distancetowork: 3,
  attendance: 4,
  goodworkexp: 5,
  attendancegrt95: 6,
  favbtw2or4: 7,
  grtwrittenreviews: 8,
  nevertoolate: 9,
  topper: 10,
} as const;
export type CandidateBadge = ValueOf<typeof CandidateBadge>;

/** Experience in a function and in a sub-function. */
export const ExperienceLevel = {
  jobsperfx25: 0,
  hoursperfx: 1,
  jobsperfxbwt5and24: 2,
  jobspersubfx10: 3,
  hourspersubfx: 4,
  jobspersubfxbwt5and9: 5,
} as const;
export type ExperienceLevel = ValueOf<typeof ExperienceLevel>;

export const MaritalStatuses = {
  Single: 'S',
  Maried: 'M',
  Widower: 'W',
  LegalSeparated: 'L',
  ActualSeparated: 'A',
  CohabitLegally: 'C',
  CohabitActually: 'H',
} as const;
export type MaritalStatuses = ValueOf<typeof MaritalStatuses>;

/** The days that a public transport subscription lasts, in the order in which they are offered. */
export const PublicTransportDuration = {
  Year: 365,
  Quarter: 91,
  Month: 30,
} as const;
export type PublicTransportDuration = ValueOf<typeof PublicTransportDuration>;

/** Who provides the safety shoes. */
export const ShoesOwner = {
  Candidate: 'candidate',
  Customer: 'customer',
  BRELLIX: 'brellix',
} as const;
export type ShoesOwner = ValueOf<typeof ShoesOwner>;

/** Whose jobs a candidate receives. */
export const JobSenders = {
  Pool: 'F',
  Linked: 'L',
  All: 'A',
} as const;
export type JobSenders = ValueOf<typeof JobSenders>;

export const AvailabilityState = {
  available: 'A',
  unavailable: 'N',
} as const;
export type AvailabilityState = ValueOf<typeof AvailabilityState>;

/** Church membership, for German taxes. */
export const ChurchDE = {
  None: 'none',
  Catholic: 'catholic',
  Protestant: 'protestant',
} as const;
export type ChurchDE = ValueOf<typeof ChurchDE>;
