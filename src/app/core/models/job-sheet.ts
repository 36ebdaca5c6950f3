import { CustomerSubfunctionState, type RiskLevelId } from '../common/work/subfunction-kinds';

/** What a customer says of one kind of work: its own description of a sub-function. */
export interface JobSheet {
  /** Its own, not that of the sub-function. */
  readonly id: number;
  readonly subfunction: { readonly id: number; readonly name: string };
  readonly function: { readonly id: number; readonly name: string };
  /** The joint committee. */
  readonly pc?: string;
  /** "B" for blue-collar, "W" for white-collar, "*" for both. */
  readonly type?: string;
  readonly state?: CustomerSubfunctionState;
  readonly signedOn?: string | null;
  readonly riskLevelId?: RiskLevelId;
}

export const isPending = ({ state }: JobSheet): boolean => state === CustomerSubfunctionState.Pending;
export const isApprovedAndSigned = (sheet: JobSheet): boolean => isApproved(sheet) && !!sheet.signedOn;
export const isApprovedButNotSigned = (sheet: JobSheet): boolean => isApproved(sheet) && !sheet.signedOn;

const isApproved = ({ state }: JobSheet) => state === CustomerSubfunctionState.Approved;
