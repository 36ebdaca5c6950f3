import type { ApiCandidateComponent } from '#api/core/models/contracts';
import { JobType } from '#core/common/work/job-kinds';
import { ApiContractType } from '#core/common/wire/rest-models/contract-models';
import type { ShiftPart } from '#core/common/dates/shift-timing';
import { isActiveHire, isMissedHire } from '#domain/contracts/active-legacy-contracts';

/** A shift or job day of a temp worker. */
export interface InterimPlanningEntry {
  /** Of the negotiation. */
  readonly id: number;
  readonly at: string;
  readonly customerPict: string;
  readonly customerName: string;
  readonly functionName: string;
  readonly jobType: JobType;
  /** Names of statuses, as contracts carry them. */
  readonly negoStatus?: string;
  readonly hireStatus: string;
  /** As confirmed, else as planned. */
  readonly parts: readonly ShiftPart[];
  readonly nett: number;
  readonly customerId?: number;
  readonly customerSubfunctionId?: number;
  readonly grossPerHour: number;
  readonly nettPerHour: number;
  readonly hasBreak: boolean;
  /** Regular work is paid by the hour. */
  readonly showHourlyWage: boolean;
}

const interimTypes: readonly ApiContractType[] = [
  ApiContractType.LegacyFixedInterim,
  ApiContractType.LegacyBlanketInterim,
  ApiContractType.LegacyJobDay,
];

/** Nothing for other kinds of contracts. The names of company and work come from elsewhere. */
export function toInterimPlanningEntries(component: ApiCandidateComponent): InterimPlanningEntry[] {
  const { contractType, status, customerId, customerSubfunctionId } = component;
  if (!interimTypes.includes(contractType)) return [];
  const isBlanket = contractType === ApiContractType.LegacyBlanketInterim;
  // Regular work is one contract for many days: people have to see each of them.
  const hires = isBlanket ? (component.hires ?? []) : [component];
  return hires.flatMap((hire) => {
    const { plannedParts = [], confirmedParts = [], status: hireStatus = status } = hire;
    if (!hire.at || !hire.negotiationId || !isPlanned(hireStatus)) return [];
    return {
      id: hire.negotiationId,
      at: hire.at,
      customerPict: '',
      customerName: '',
      functionName: '',
      jobType: contractType === ApiContractType.LegacyJobDay ? JobType.Jobday : JobType.Normal,
      negoStatus: hire.negotiationStatus,
      hireStatus,
      parts: confirmedParts.length ? confirmedParts : plannedParts,
      nett: hire.nett ?? 0,
      customerId,
      customerSubfunctionId,
      grossPerHour: isBlanket ? (component.grossPerHour ?? hire.grossPerHour ?? 0) : 0,
      nettPerHour: isBlanket ? (component.feePerHour ?? hire.feePerHour ?? 0) : 0,
      hasBreak: !!hire.hasBreak,
      showHourlyWage: isBlanket,
    };
  });
}

/** Who was marked absent has to find that day, too. */
const isPlanned = (hireStatus: string): boolean => isMissedHire(hireStatus) || isActiveHire(hireStatus);
