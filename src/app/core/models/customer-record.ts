import type { CandidateStatute } from '../common/work/candidate-kinds';
import type { CustomerContractType } from '../common/work/customer-contract-type';
import type { AutomateAdvance, PaymentMethod } from '../common/work/customer-kinds';
import type { DateValue } from '../common/dates/dates';
import type { CompanyClothes } from '../common/work/job-kinds';
import type { PaidBreakType } from '../common/money/paid-break';
import type { LmraStatus } from '../common/work/prevention';
import type { CustomerSubfunctionState } from '../common/work/subfunction-kinds';
import type { CustomerProfileStatus } from '../user/customer-profile-status';
import type { CustomerJointCommittee } from './joint-committee';
import type { LegacyLocation } from './legacy-location';
import { UserRecord } from './user-record';

export interface CustomerFunction {
  readonly id: number;
  readonly name?: string;
  /** Its joint committee. */
  readonly pc?: string;
  readonly selected?: boolean;
  readonly sectorId?: number;
  readonly sectorName: string;
}

/** A kind of work that the customer hires for. Breaks are minutes, the other lengths hours. */
export interface CustomerSubfunction {
  readonly customerSubfunctionId: number;
  readonly id: number;
  readonly name: string;
  readonly functionId: number;
  readonly workplaceId?: number;
  readonly pc?: string;
  readonly wt?: string;
  readonly wtCategoryDescription?: string;
  readonly type?: string;
  readonly category?: string;
  readonly state?: CustomerSubfunctionState;
  readonly signedOn?: string | null;
  readonly enabled?: boolean;
  readonly default?: boolean;
  readonly defaultPc?: boolean;
  readonly canFlex?: boolean;
  readonly allowStudent?: boolean;
  readonly allowSundayWork?: boolean;
  readonly riskLevelId?: number;
  readonly minBreak?: number;
  readonly minShift?: number;
  readonly minCombinedShift?: number;
  readonly maxShift?: number;
  readonly maxNormalHours?: number;
  readonly maxHoursAllowed?: number;
  readonly certificates?: readonly unknown[];
}

export interface CustomerLanguage {
  readonly id: number;
  readonly code?: string;
  readonly name?: string;
  readonly selected?: boolean;
}

export interface CustomerLabel {
  readonly id: number;
  readonly name?: string;
  selected?: boolean;
}

export interface CompanyUnit {
  readonly companyunit: number;
  readonly name?: string;
  readonly companyunitname?: string;
}

export interface CustomerTeam {
  readonly id: number;
  readonly name: string;
  readonly companyunit?: number;
}

export interface CustomerSector {
  readonly name: string;
  readonly functionIds: number[];
}

/** Who looks after the safety of the staff. */
export interface CustomerSafety {
  readonly totalWorkingPeople?: number;
  readonly preventionAdvisorId?: number | string | null;
  readonly externalServiceId?: number | null;
  readonly status?: LmraStatus;
}

/** All that the legacy protocol tells of a customer. */
export class CustomerRecord extends UserRecord {
  declare type?: string;

  // The person
  declare title?: string;
  declare companyposition?: string;

  // The company
  declare name?: string;
  declare ciename?: string;
  declare commercialname?: string;
  declare sameasciename?: boolean;
  /** The legal form. */
  declare cietype?: number | string;
  declare vatnumber?: string;
  declare enterprisenumber: string;
  declare hasvatorkvknumber?: boolean;
  declare cityofimmatriculation?: string;
  declare zipofimmatriculation?: string;
  declare officiallocation?: LegacyLocation;
  /** Where the work is, unless it is at the official address. */
  declare residencelocation?: LegacyLocation;
  declare sameasofficialaddr?: boolean;
  declare openingHours?: Readonly<Record<string, unknown>>;
  declare companyunits: CompanyUnit[];
  declare teams: CustomerTeam[];
  declare languages: CustomerLanguage[];
  declare hasemployees?: boolean;

  // What candidates see
  declare storypict1url: string;
  declare storypict2?: string;
  declare storypict2url: string;
  declare storytext?: string;
  declare storyurl?: string;
  declare rating?: number;
  declare pendingreviewCount?: number;
  declare providereview?: boolean;

  // How far the profile is, and what they may do
  declare ready: boolean;
  declare profilecomplete: boolean;
  declare customerProfile?: CustomerProfileStatus;
  declare complete: Readonly<Record<string, unknown>>;
  declare allowed: boolean;
  declare isapproved?: boolean;
  declare disallowedreasons?: { readonly reason: string }[];
  declare terms: boolean;
  declare signedcommercialagreement?: boolean;
  declare signedcommercialagreementat?: DateValue;
  /** Says nothing before `getCustomerStatute` has asked. */
  declare customerStatute: CustomerContractType;
  declare freelanceEnabled: boolean;
  declare getStatusCallDone: boolean;
  declare everusedpayroll?: boolean;

  // What they hire for
  declare functions: CustomerFunction[];
  declare subfunctions: CustomerSubfunction[];
  declare sectors: CustomerSector[];
  /** Joint committees: as the backend gives them, and as the app works with them. */
  declare pcs: CustomerJointCommittee[];
  declare jcs: CustomerJointCommittee[];
  declare allowedstatutes: CandidateStatute[];
  declare canflex: boolean;
  declare overruleflex?: boolean;
  declare flexdocument?: string;
  /** Where in Belgium the office is: "FR", "NL" or "BXL". */
  declare olocation?: string;
  declare lmra?: CustomerSafety;
  declare lmrasafety?: boolean;

  // On which terms
  declare paidbreak: PaidBreakType;
  declare mealvoucherblue?: boolean;
  declare mealvoucherwhite?: boolean;
  declare mealvouchermeals?: boolean;
  declare mealvoucheramount?: number;
  declare mvbluevalueperday?: number;
  declare mvblueemployeespart?: number;
  declare mvwhitevalueperday?: number;
  declare mvwhiteemployeespart?: number;
  declare companyclothes?: boolean | CompanyClothes;
  declare paytransportcost?: boolean;
  declare isalwayscarpool?: boolean;
  declare instantcontract?: boolean;
  /** Until the customer has had enough of the advice to pay more. */
  declare higherwagealert?: boolean;
  /** Whether people in the pool must say when they can work. */
  declare mandatoryavailability?: boolean;
  declare isFasterInterestedFeedback?: boolean;

  // Their pool
  declare hasfavs?: boolean;
  declare labels: CustomerLabel[];

  // Hours and money
  /** "W" is once a week. */
  declare timeregistration?: boolean | 'W';
  declare allowcico?: boolean;
  declare cicowithtag?: boolean;
  declare showqronhometoconfirmhours?: boolean;
  declare showinvoices?: boolean;
  declare iban?: string;
  declare automaticincasso?: boolean;
  declare agreeautomaticincasso?: boolean;
  declare paymentmethod?: PaymentMethod;
  /** Days. */
  declare paymentspeed?: number;
  declare automateadvances?: AutomateAdvance;
}
