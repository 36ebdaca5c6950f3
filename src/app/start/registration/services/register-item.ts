import type { Answers } from '../steps/registration-step';

/** The answer of the address widget, under the names that the registration keeps. */
export interface RegisteredLocation {
  readonly street: string;
  readonly nr: string;
  readonly bus: string;
  readonly zip: string;
  readonly city: string;
  readonly country: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly additionalInformation: string | null;
  readonly hash: string | null;
}

export interface WorkHistoryEntry {
  readonly subfunctionid: number;
  readonly weeks: number;
}

/** What a student in Germany has worked this year, counted in days or half days. */
export interface CandidateWorklog {
  readonly nationality?: string;
  readonly intention?: boolean;
  readonly isBrellixOnlyEmployer: boolean;
  readonly counterOthers?: number;
  readonly hoursPlannedNextWeek?: number;
}

/** All answers of a registration. Beside these fields, each input has one of its own name. */
export interface RegisterItem extends Answers {
  readonly email?: string;
  readonly emailcheck?: string;
  readonly password?: string;
  readonly firstname?: string;
  readonly lastname?: string;
  readonly callingname?: string;
  readonly dateofbirth?: string;
  readonly phone?: { readonly countryphone?: string; readonly phonenumber?: string };
  readonly phoneverificationcode?: string;
  readonly officiallocation?: Partial<RegisteredLocation>;
  readonly inviteCode?: string;
  readonly inviteOrigin?: string;
  readonly ciename?: string;
  readonly sameasciename?: boolean;
  readonly commercialname?: string;
  readonly terms?: boolean;
  readonly directMarketing?: boolean;
  readonly idrequired?: boolean;
  readonly isStudent?: boolean;
  readonly flex?: boolean;
  readonly isFreelance?: boolean;
  readonly hasFreelanceIntention?: boolean;
  readonly workhistory?: readonly Partial<WorkHistoryEntry>[];
  readonly candidateworklog?: CandidateWorklog;
}

/** The answers that the legacy road carries as letters. */
export const registrationFlags = [
  'candidatesmscodeok',
  'code',
  'cusprofilecomplete',
  'flex',
  'hasFreelanceIntention',
  'invitecodeok',
  'isFreelance',
  'isStudent',
  'isworkhistory',
  'phoneok',
  'sameasciename',
  'terms',
];
