import type { DriversLicenceSection } from '#core/common/identity/driver-licences';
import type { Country } from '#core/common/places/country';

/** The records of the lists that the legacy road serves, as far as screens read them. */
interface Named {
  readonly id: number;
  readonly name: string;
}

export type CompanyType = Named;
export type Workplace = Named;
export type ExternalService = Named;
export type SchoolDayWorkReason = Named;

export interface JointCommitteeEntry extends Named {
  readonly code: string;
  /** Whether it is for white-collar and for blue-collar workers. */
  readonly ispcwhite: boolean;
  readonly ispcblue: boolean;
  readonly hasecocheque?: boolean;
  readonly [detail: string]: unknown;
}

export interface EducationLevel extends Named {
  readonly level: number;
  readonly requiresestablishment: 'Y' | 'N';
}

export interface Licence {
  readonly id: number | string;
  readonly licence: number | string | null;
  readonly name: string;
  readonly section: DriversLicenceSection;
  readonly country: Country;
  readonly sortorder: number;
  readonly dateofissuerequired: 'Y' | 'N';
  readonly dateofexpiryrequired: 'Y' | 'N';
}

export interface DisallowedPattern {
  readonly word: string;
}

/** Why a customer hires temp workers. */
export interface Motive extends Named {
  readonly needsReason: boolean;
  readonly needsReasonDetail: boolean;
  readonly needsReasonReplacementInfo: boolean;
  readonly reasons: readonly Named[];
}

export interface IdCardType extends Named {
  readonly country: Country;
  /** What the document is, for example "residencecard". */
  readonly type: string;
  /** How many sides are photographed. */
  readonly sides: number;
}
