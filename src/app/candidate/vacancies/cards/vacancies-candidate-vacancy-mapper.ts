import type { ApiCustomerSummary } from '#api/core/models/customers';
import type { ApiNamed } from '#api/core/models/shared';
import { mostPay } from '#core/common/dates/shift-timing';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { StatuteTarget } from '#core/common/work/job-kinds';
import { CandidateInviteVacancyType } from '#core/common/wire/rest-models/vacancy-models';
import { Customer } from '#core/models/customer';
import { IconType } from '#design-system/icon/icon-types';
import { toShiftPart } from '#domain/time-slots/time-slot';
import type { CustomerExtendedInfo } from '#domain/enrichment/enrich-with-customer';
import { VacancyNavDataMapper } from '#domain/vacancies/job-detail-nav-data';
import type {
  SharedVacanciesCandidateGroupedInvite,
  SharedVacanciesCandidateInvite,
} from '#domain/vacancies/shared-vacancies-candidate-invites-service';
import { type VacancySchedule, VacancyScheduleMapper } from '../schedule/vacancy-schedule-mapper';
import type {
  VacanciesCandidateGroupedSingleInvite,
  VacanciesCandidateGroupedVacancy,
  VacanciesCandidateVacancy,
  VacancyShareData,
} from './vacancies-candidate-vacancy';

type Invite = SharedVacanciesCandidateInvite;
type Ids = readonly number[];
export interface EnrichedGroupedInvite extends SharedVacanciesCandidateGroupedInvite {
  readonly enrichedCustomerExtendedInfo?: CustomerExtendedInfo;
  readonly enrichedSubFunction?: ApiNamed;
}

const { AvailabilityInterim, FixedFreelance, FixedInterim, JobDay } = CandidateInviteVacancyType;
const flexi = 'Flexi';

/** From what the backend knows of invites to what their cards show. */
export const VacanciesCandidateVacancyMapper = {
  mapSharedVacanciesCandidateInvitesToVacanciesCandidateVacancies(
    invites: readonly Invite[],
    customers: readonly ApiCustomerSummary[],
    interimSubfunctions: readonly ApiNamed[] | undefined,
    freelanceSubfunctions: readonly ApiNamed[] | undefined,
    showInterimFreelanceBadge: boolean,
    followedCustomerIds: Ids,
  ): VacanciesCandidateVacancy[] {
    return invites.map((invite) => {
      const subfunctions = invite.vacancyType === FixedFreelance ? freelanceSubfunctions : interimSubfunctions;
      return VacanciesCandidateVacancyMapper.mapSharedVacanciesCandidateInviteToVacanciesCandidateVacancy(
        invite,
        customers.find(({ id }) => id === invite.customerId),
        subfunctions?.find(({ id }) => id === invite.subfunctionId),
        showInterimFreelanceBadge,
        followedCustomerIds,
      );
    });
  },

  mapSharedVacanciesCandidateInviteToVacanciesCandidateVacancy(
    invite: Invite,
    customer: ApiCustomerSummary | undefined,
    subfunction: ApiNamed | undefined,
    showInterimFreelanceBadge: boolean,
    followedCustomerIds: Ids,
  ): VacanciesCandidateVacancy {
    const mapper = VacanciesCandidateVacancyMapper;
    const { id, vacancyType, distance, address, totalNett, totalWage } = invite;
    const showHourlyWage = mapper.getShowHourlyWage(vacancyType, customer?.showHourlyWage);
    const schedule = VacancyScheduleMapper.mapSchedule(invite.days);
    return {
      id,
      firstDay: schedule?.firstDay,
      isInstantContract: !!invite.isInstantContract,
      name: subfunction?.name ?? '',
      commercialName: customer?.commercialName ?? '',
      isVolunteer: mapper.getIsVolunteer(invite),
      isFlexJob: mapper.getIsFlexJob(invite),
      interimOrFreelance: mapper.getInterimOrFreelance(vacancyType),
      city: address.city,
      distance,
      logoUrl: customer && Customer.getPicturePrimary(customer.logoUrl),
      vacancyType,
      isJobDay: vacancyType === JobDay,
      showHourlyWage,
      showWage: mapper.getShowWage(invite),
      wagePerHour: mapper.getWagePerHour(invite, showHourlyWage),
      nettPerHour: invite.nettPerHour || undefined,
      totalNett,
      totalWage,
      showInterimFreelanceBadge,
      icon: mapper.getCustomerIcon(invite, followedCustomerIds),
      isFavorite: mapper.getIsFavorite(invite, followedCustomerIds),
      customerId: customer?.id,
      schedule,
      navData: VacancyNavDataMapper.mapNavigationData(invite),
    };
  },

  mapSharedVacanciesCandidateGroupedInvitesToVacanciesCandidateGroupedVacancies(
    groups: readonly EnrichedGroupedInvite[],
    showInterimFreelanceBadge: boolean,
    followedCustomerIds: Ids,
    host: string,
    candidateId: number,
    language: string,
  ): VacanciesCandidateGroupedVacancy[] {
    const mapper = VacanciesCandidateVacancyMapper;
    return groups.map((group) => {
      const { enrichedCustomerExtendedInfo: customer, enrichedSubFunction, vacancyType } = group;
      return {
        hasMultipleInvites: group.hasMultipleInvites,
        commercialName: customer?.commercialName ?? '',
        functionName: enrichedSubFunction?.name ?? '',
        vacancyType,
        contractType: group.contractType,
        distance: group.distance,
        city: group.city,
        wage: group.wage,
        nett: group.nett,
        paidBreakType: group.paidBreakType,
        customerId: group.customerId,
        subfunctionId: group.subfunctionId,
        vacancyWeight: group.vacancyWeight,
        nrOfDays: group.nrOfDays,
        invites: group.invites
          .map((invite) =>
            mapper.mapSharedVacanciesCandidateGroupedInviteToVacanciesCandidateGroupedSingleInvite(invite, vacancyType),
          )
          .sort((one, other) => one.vacancyWeight - other.vacancyWeight),
        isFavorite: mapper.getIsFavorite(group, followedCustomerIds),
        showInterimFreelanceBadge,
        avatarUrl: customer?.logoUrl || undefined,
        shareData: mapper.mapShareData(group, host, candidateId, language),
        isVolunteer: mapper.getIsVolunteer(group),
        isFlexJob: mapper.getIsFlexJob(group),
        showHourlyWage: mapper.getShowHourlyWage(vacancyType, customer?.showHourlyWage),
      };
    });
  },

  mapSharedVacanciesCandidateGroupedInviteToVacanciesCandidateGroupedSingleInvite(
    invite: EnrichedGroupedInvite['invites'][number],
    vacancyType: CandidateInviteVacancyType,
  ): VacanciesCandidateGroupedSingleInvite {
    return {
      id: invite.id,
      isInstantContract: invite.isInstantContract,
      wagePerHour: invite.wagePerHour || undefined,
      nettPerHour: invite.nettPerHour || undefined,
      totalHours: invite.totalHours || undefined,
      days: VacancyScheduleMapper.mapSchedule(invite.days),
      vacancyWeight: invite.vacancyWeight,
      navData: VacancyNavDataMapper.mapNavigationCarouselData(invite, vacancyType),
      totalWage: VacanciesCandidateVacancyMapper.calculateTotalWage(invite, vacancyType),
    };
  },

  getIsVolunteer: ({ jobTarget, workStatute }: Pick<Invite, 'jobTarget' | 'workStatute'>): boolean =>
    jobTarget === StatuteTarget.Volunteer || workStatute === StatuteTarget.Volunteer,

  getIsFlexJob: ({ workStatute }: Pick<Invite, 'workStatute'>): boolean => workStatute === flexi,

  getInterimOrFreelance: (vacancyType: string): CustomerContractType =>
    vacancyType === FixedFreelance ? CustomerContractType.Freelance : CustomerContractType.Interim,

  getShowHourlyWage: (vacancyType: string, isShownByCustomer = false): boolean =>
    vacancyType === AvailabilityInterim || isShownByCustomer,

  getShowWage: (invite: Invite): boolean =>
    !VacanciesCandidateVacancyMapper.getIsVolunteer(invite) &&
    (invite.vacancyType === FixedInterim || invite.vacancyType === FixedFreelance),

  getWagePerHour: ({ nettPerHour, wagePerHour }: Invite, showHourlyWage: boolean): number | undefined =>
    (showHourlyWage && nettPerHour) || wagePerHour || undefined,

  /** A contract at once has a sign of its own. */
  getCustomerIcon: (invite: Invite, followed: Ids): IconType =>
    !invite.isInstantContract && VacanciesCandidateVacancyMapper.getIsFavorite(invite, followed)
      ? IconType.heart
      : IconType.none,

  getIsFavorite: ({ customerId }: { readonly customerId: number }, followed: Ids): boolean =>
    followed.includes(customerId),

  mapShareData(
    group: EnrichedGroupedInvite,
    host: string,
    candidateId: number,
    language: string,
  ): VacancyShareData | undefined {
    const [invite] = group.invites;
    if (!invite?.days.length) return undefined;
    const kind = group.vacancyType === FixedFreelance ? 'vacancy' : 'job';
    return {
      shareUrl: `${host}/${language}/appurl/${kind}-${invite.vacancyId}-${candidateId}`,
      days: invite.days.map(({ at }) => at),
      commercialName: group.enrichedCustomerExtendedInfo?.commercialName ?? '',
    };
  },

  /** What all days bring together. Nothing for work whose hours are still open. */
  calculateTotalWage(
    { days }: Pick<EnrichedGroupedInvite['invites'][number], 'days'>,
    vacancyType: string,
  ): number | undefined {
    const fields: Partial<Record<string, 'wage' | 'nett'>> = {
      [FixedFreelance]: 'wage',
      [FixedInterim]: 'nett',
      [JobDay]: 'nett',
    };
    const field = fields[vacancyType];
    const shifts = days.map((day) => ({ ...day, parts: day.slots.map(toShiftPart) }));
    return field && days.length ? mostPay(shifts, (day) => day[field] ?? 0) : undefined;
  },
};

/** Each date of a job day is an invite of its own. Other work has one for all its days. */
export function idsToDecline(vacancyType: string, id: number, schedule?: VacancySchedule): readonly number[] {
  const ids = schedule?.days.flatMap(({ inviteId = [] }) => inviteId) ?? [];
  return vacancyType === JobDay && ids.length ? ids : [id];
}
