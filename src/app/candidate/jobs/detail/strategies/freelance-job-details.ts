import { forkJoin, map, type Observable, switchMap } from 'rxjs';
import type { ApiCustomer } from '#api/core/models/customers';
import type { ApiFreelanceSubfunction } from '#api/core/models/references';
import type { ApiFreelanceOffer, ApiFreelanceVacancy } from '#api/fr/models/candidate-freelance';
import { localDateTime } from '#core/common/dates/clock-times';
import { parseApiDate } from '#core/common/dates/dates';
import { hasVariableHours } from '#core/common/dates/shift-timing';
import { PaidBreakType } from '#core/common/money/paid-break';
import { sum } from '#core/common/values/values';
import { JobTarget } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { daysThatCount } from '#domain/contracts/freelance-component';
import type { SharedCustomerService } from '#domain/customers/shared-customer-service';
import type { CandidateJobDetails, CandidateJobShift } from '#domain/jobs/candidate-job-details';
import type { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { emptyJob, ofCustomer, ofDress, ofPlace, shiftOf } from './empty-job';

interface Around {
  readonly customer: ApiCustomer;
  readonly subfunction?: ApiFreelanceSubfunction;
}

/** Reads the company and the kind of work that a freelance job names. */
export const readAround = <Read>(
  read: Observable<Read>,
  idsOf: (one: Read) => { readonly customerId: number; readonly subfunctionId: number },
  customers: SharedCustomerService,
  subfunctions: SharedSubFunctionsFreelanceService,
): Observable<[Read, Around]> =>
  read.pipe(
    switchMap((one) => {
      const { customerId, subfunctionId } = idsOf(one);
      return forkJoin([customers.get(customerId), subfunctions.getFreelanceSubfunctionsById([subfunctionId])]).pipe(
        map(([customer, [subfunction]]): [Read, Around] => [one, { customer, subfunction }]),
      );
    }),
  );

const answers = Object.values(NegoStatus);

export function mapFreelanceVacancyToJobDetails(vacancy: ApiFreelanceVacancy, around: Around): CandidateJobDetails {
  const shifts = vacancy.days.map((day) => {
    const status = answers.find((one) => one === day.status);
    return { ...toShift(day, vacancy.id), status };
  });
  // An application that names no days is for all of them.
  if (vacancy.applicationId && shifts.every(({ status }) => !status))
    for (const shift of shifts) shift.status = NegoStatus.Interested;
  return {
    ...ofWork(around, shifts),
    ...ofPlace(vacancy.address),
    ...ofDress(vacancy.dressCode),
    id: vacancy.id,
    jobid: vacancy.id,
    description: vacancy.description,
    distance: vacancy.distance,
    isInstantContract: vacancy.isInstantContract,
    minimumShiftsToSelectForInstantContract: vacancy.minimumDaysToSelectForInstantContract ?? 0,
    mustAcceptAllDays: vacancy.applyToAllDays,
  };
}

const offerStatuses: Readonly<Record<string, NegoStatus>> = {
  Accepted: NegoStatus.Accepted,
  Offered: NegoStatus.Offered,
  Revoked: NegoStatus.Rejected,
  Expired: NegoStatus.TooLate,
  Declined: NegoStatus.Declined,
};

export function mapFreelanceContractToJobDetails(offer: ApiFreelanceOffer, around: Around): CandidateJobDetails {
  const { contract } = offer;
  const days = daysThatCount(offer.contractDays ?? []);
  // Days that were agreed on are called off, not refused.
  const isCalledOff = offer.status === 'Declined' && days.some((day) => day.status === 'NotWorked');
  // Nothing is planned before the company has looked at a certificate.
  const isFrozen = offer.status === 'Accepted' && days.length > 0 && days.every((day) => day.status === 'Open');
  const status = isCalledOff
    ? NegoStatus.CancelledByCandidate
    : isFrozen
      ? NegoStatus.Frozen
      : (offerStatuses[offer.status] ?? NegoStatus.Interested);
  return {
    ...ofWork(
      around,
      // A day that has no fee of its own is paid by the hour.
      days.map((day) => ({ ...toShift(day, offer.id), ...(!day.wage && { nph: contract.wagePerHour }) })),
    ),
    showhourlywage: days.every(({ wage }) => !wage),
    ...ofPlace(contract.address),
    ...ofDress(contract.dressCode),
    id: offer.id,
    jobid: offer.id,
    status,
    expiry: offer.offerExpiry ? new Date(offer.offerExpiry).getTime() - Date.now() : 0,
    description: contract.description,
    distance: contract.distanceToWork,
    nph: contract.wagePerHour,
    gph: contract.wagePerHour,
  };
}

/** What the company gives temps is not for freelancers. */
export const withoutBenefits = {
  haslegalbenefits: false,
  paymentspeed: undefined,
  paidbreak: PaidBreakType.unpaid,
} as const;

function ofWork(
  { customer, subfunction }: Around,
  shifts: CandidateJobShift[],
): Omit<CandidateJobDetails, 'id' | 'jobid'> {
  return {
    ...emptyJob,
    ...ofCustomer(customer),
    ...withoutBenefits,
    target: JobTarget.Employee,
    name: subfunction?.name ?? '',
    function: subfunction?.functionId ?? 0,
    subfunction: subfunction?.id ?? 0,
    requiredCertificates: subfunction?.certificates.map(({ id }) => id) ?? [],
    requiredDriversLicences: subfunction?.driverLicences.map(({ id }) => id) ?? [],
    at: shifts[0]?.at ?? '',
    shifts,
    variablehours: hasVariableHours(shifts),
    nett: sum(shifts, ({ nett }) => nett),
  };
}

type Day = ApiFreelanceVacancy['days'][number];

function toShift({ id, at, slots, wage, status }: Day, job: number): CandidateJobShift {
  return shiftOf({
    id,
    at,
    slots,
    nett: wage ?? 0,
    status: status as NegoStatus,
    job,
    expiry: computeDayExpiry(at, slots),
  });
}

/** Milliseconds until half an hour before the work begins. */
function computeDayExpiry(at: string, slots: Day['slots']): number {
  const start = Math.min(...slots.map(({ from }) => from));
  return localDateTime(parseApiDate(at), start - 30).getTime() - Date.now();
}
