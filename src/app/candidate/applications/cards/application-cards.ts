import type { ApiCandidateComponent } from '#api/core/models/contracts';
import type { ApiBasicSubfunction, ApiCustomerSummary } from '#api/core/models/customers';
import type { ApiNamed } from '#api/core/models/shared';
import type { ApiApplication } from '#api/core/models/vacancies';
import { parseApiDate, sortedByDay } from '#core/common/dates/dates';
import { defaultCustomerPicture } from '#core/common/app/default-pictures';
import { StatuteTarget } from '#core/common/work/job-kinds';
import { ApiContractType, ApiLegacyFixedInterimContractModel } from '#core/common/wire/rest-models/contract-models';
import { getPartsDurationH, mostPay, sameHours } from '#core/common/dates/shift-timing';
import { round, sum } from '#core/common/values/values';
import type { BlanketContract } from '#domain/contracts/shared-blanket-contract-customer-service';
import type { WorkScheduleDay } from '#shared/work/schedule/work-schedule-days';
import type { ShownShift } from '#shared/work/shift-times/shift-hours-component';

/** Whether the candidate waits for an offer, has one to answer, or has accepted it and waits for the customer's check. */
type ApplicationCardType = 'waitingForOffer' | 'offerReceived' | 'offerFrozen';

export interface ApplicationCard {
  readonly id: number;
  readonly type: ApplicationCardType;
  readonly customerName: string;
  readonly customerPictureUrl: string | null;
  readonly subfunctionName: string;
}

/** The days of one job that a temp has applied for or is offered. */
export interface FixedInterimCard extends ApplicationCard {
  readonly from: Date;
  /** Only with several days. */
  readonly to?: Date;
  readonly amountOfDays: number;
  readonly shifts: ShownShift;
  /** All days have the same hours. */
  readonly showShifts: boolean;
  readonly wage?: { readonly type: 'nett' | 'nettPerHour'; readonly amount: number };
  readonly isJobDay: boolean;
  readonly isVolunteerJob: boolean;
}

/** Regular work that the candidate wants or is offered. */
export interface BlanketApplicationCard extends ApplicationCard {
  readonly from: Date | null;
  readonly to: Date | null;
  readonly wagePerHour: number;
}

export type BlanketCardSource = Pick<
  BlanketContract,
  'id' | 'customerId' | 'customerSubfunctionId' | 'from' | 'to' | 'grossPerHour'
>;

export interface FixedFreelanceCard extends ApplicationCard {
  readonly applicationId?: number;
  readonly days: readonly (WorkScheduleDay & { readonly wage: number })[];
  readonly wage: number;
}

type Customers = readonly ApiCustomerSummary[];
type Shift = Pick<ApiApplication, 'at' | 'parts' | 'hasBreak' | 'nett' | 'target' | 'customerId'>;

const unknown = '-';

/** A card leads to all days of a job that are in the same state. */
export function byJob<T extends Pick<ApiCandidateComponent, 'jobId' | 'negotiationStatus'>>(days: readonly T[]): T[][] {
  const groupOf = ({ jobId, negotiationStatus }: T) => `${jobId} ${negotiationStatus}`;
  return [...new Set(days.map(groupOf))].map((group) => days.filter((day) => groupOf(day) === group));
}

/** Nothing when nobody knows the customer or the work. */
export function mapWaitingForOfferInterimCard(
  applications: readonly ApiApplication[],
  customers: Customers,
  subfunctions: readonly ApiNamed[],
): FixedInterimCard | undefined {
  const [first, ...others] = sortedByDay(applications);
  const subfunction = subfunctions.find(({ id }) => id === first?.subfunctionId);
  if (!first || !subfunction) return undefined;
  const isAvailability = first.vacancyType === ApiContractType.LegacyAvailabilityVacancy;
  const card = toInterimCard([first, ...others], customers, isAvailability);
  return (
    card && {
      ...card,
      id: first.id,
      type: 'waitingForOffer',
      subfunctionName: subfunction.name || unknown,
      showShifts: card.showShifts && !isAvailability,
      isJobDay: first.vacancyType === ApiContractType.LegacyJobDay,
    }
  );
}

/** Nothing when nobody knows the customer or the work. */
export function mapOfferReceivedInterimCard(
  components: readonly ApiCandidateComponent[],
  customers: Customers,
  subfunctions: readonly ApiBasicSubfunction[],
): FixedInterimCard | undefined {
  const [first, ...others] = sortedByDay(components);
  const known = subfunctions.find(({ id }) => id === first?.customerSubfunctionId);
  if (!first || !known) return undefined;
  const card = toInterimCard([first, ...others], customers);
  return (
    card && {
      ...card,
      id: first.negotiationId!,
      type: components.every(isFrozen) ? 'offerFrozen' : 'offerReceived',
      subfunctionName: known.subfunction.name || unknown,
      isJobDay: first.contractType === ApiContractType.LegacyJobDay,
    }
  );
}

const isFrozen = ({ negotiationStatus }: ApiCandidateComponent) =>
  negotiationStatus === ApiLegacyFixedInterimContractModel.NegotiationStatusEnum.Frozen;

function toInterimCard(shifts: readonly Partial<Shift>[], customers: Customers, isHourly = false) {
  const [first] = shifts;
  const customer = customers.find(({ id }) => id === first.customerId);
  if (!customer) return undefined;
  const at = parseApiDate(first.at!);
  const isVolunteerJob = first.target === StatuteTarget.Volunteer;
  const timed = shifts.map((shift) => ({ ...shift, at: shift.at!, parts: shift.parts ?? [] }));
  const nett = mostPay(timed, (shift) => shift.nett ?? 0);
  const wage =
    customer.showHourlyWage || isHourly
      ? ({ type: 'nettPerHour', amount: isHourly ? (first.nett ?? 0) : perHour(first) } as const)
      : ({ type: 'nett', amount: nett } as const);
  return {
    customerName: customer.commercialName ?? customer.cieName,
    customerPictureUrl: customer.logoUrl,
    from: at,
    to: shifts.length > 1 ? parseApiDate(shifts.at(-1)!.at!) : undefined,
    amountOfDays: shifts.length,
    shifts: { at, parts: first.parts ?? [], hasbreak: !!first.hasBreak },
    showShifts: !!first.parts?.length && shifts.every(({ parts }) => sameHours(parts ?? [], first.parts!)),
    wage: isVolunteerJob ? undefined : wage,
    isVolunteerJob,
  };
}

/** Nothing when nobody knows the customer or the work. */
export function mapBlanketOfferCard(
  offer: BlanketCardSource,
  customers: Customers,
  subfunctions: readonly ApiBasicSubfunction[],
  type: ApplicationCardType = 'offerReceived',
): BlanketApplicationCard | undefined {
  const customer = customers.find(({ id }) => id === offer.customerId);
  const known = subfunctions.find(({ id }) => id === offer.customerSubfunctionId);
  if (!customer || !known) return undefined;
  return {
    type,
    id: offer.id,
    customerName: customer.commercialName ?? customer.cieName,
    customerPictureUrl: customer.logoUrl || defaultCustomerPicture,
    from: offer.from,
    to: offer.to,
    wagePerHour: offer.grossPerHour,
    subfunctionName: known.subfunction.name || unknown,
  };
}

export function mapFreelanceApplicationCard(
  { id, applicationId, customerId, subfunctionId, days = [] }: ApiApplication,
  customers: Customers,
  subfunctions: readonly ApiNamed[],
): FixedFreelanceCard {
  return {
    ...toFreelanceCard(customerId, subfunctionId, days, customers, subfunctions),
    id,
    applicationId,
    type: 'waitingForOffer',
  };
}

export function mapFreelanceOfferCard(
  { id, status, contract, contractDays = [] }: ApiCandidateComponent,
  customers: Customers,
  subfunctions: readonly ApiNamed[],
): FixedFreelanceCard {
  return {
    ...toFreelanceCard(contract?.customerId, contract?.subfunctionId, contractDays, customers, subfunctions),
    id,
    type: status === 'Offered' ? 'offerReceived' : 'offerFrozen',
  };
}

function toFreelanceCard(
  customerId: number | undefined,
  subfunctionId: number | undefined,
  days: FixedFreelanceCard['days'],
  customers: Customers,
  subfunctions: readonly ApiNamed[],
) {
  const customer = customers.find(({ id }) => id === customerId);
  return {
    customerName: customer?.commercialName || unknown,
    customerPictureUrl: customer?.logoUrl ?? null,
    subfunctionName: subfunctions.find(({ id }) => id === subfunctionId)?.name || unknown,
    days,
    wage: sum(days, (day) => day.wage || 0),
  };
}

/** The backend tells what the whole day brings, save for work whose hours are still open. */
function perHour({ at, parts = [], nett = 0 }: Partial<Shift>): number {
  return round(nett / (getPartsDurationH(at!, parts) || 1), 2);
}
