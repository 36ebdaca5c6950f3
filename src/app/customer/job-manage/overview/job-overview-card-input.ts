import type { ApiOpenBlanketFreelanceVacancy, ApiOpenVacancy } from '#api/core/models/vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import type { BlanketContract } from '#domain/contracts/shared-blanket-contract-customer-service';

export const JobOverviewCardKind = {
  fixed: 'fixed',
  fixedFreelance: 'fixedFreelance',
  jobday: 'jobday',
  blanketVacancy: 'BlanketVacancy',
} as const;
type JobOverviewCardKind = (typeof JobOverviewCardKind)[keyof typeof JobOverviewCardKind];

/** An open vacancy of any kind, as the list of jobs shows it. */
export interface JobOverviewCardInput {
  readonly id: number;
  readonly title: string;
  readonly jobType: JobOverviewCardKind;
  readonly contractType: 'Freelance' | 'Interim';
  /** Of long freelance work, whose own screen has to know it. */
  readonly vacancyType?: ApiOpenBlanketFreelanceVacancy['vacancyType'];
  /** A contract for regular work that was offered without a vacancy. */
  readonly contractId?: number;
  readonly from: string;
  readonly to: string;
  /** Only of long jobs. */
  readonly hoursPerWeek: number;
  readonly address: ApiOpenVacancy['address'];
  readonly isInstantContract: boolean;
  readonly amountInterested: number;
  readonly amountOffered: number;
  readonly amountAccepted: number;
  readonly amountUnfilledPositions: number;
  /** Nobody has ever reacted. */
  readonly disableApplicationButton: boolean;
}

interface Counts {
  readonly wanted: number;
  readonly accepted: number;
  readonly offered: number;
  readonly interested: number;
  /** How many people ever reacted. */
  readonly reacted: number;
}
type Details = Pick<JobOverviewCardInput, 'jobType' | 'from' | 'to'> &
  Partial<Pick<JobOverviewCardInput, 'hoursPerWeek' | 'isInstantContract' | 'vacancyType'>> & {
    readonly counts: Counts;
  };

export function mapVacancyToCard(vacancy: ApiOpenVacancy, subfunctionName: string): JobOverviewCardInput {
  const { counts, ...details } = detailsOf(vacancy);
  const title = vacancy.title || vacancy.jobTitle || '';
  return {
    id: vacancy.id,
    title:
      title && subfunctionName && title !== subfunctionName
        ? `${title} (${subfunctionName})`
        : title || subfunctionName,
    contractType: vacancy.vacancyType.includes('Freelance') ? 'Freelance' : 'Interim',
    address: vacancy.address,
    hoursPerWeek: 0,
    isInstantContract: false,
    ...details,
    amountInterested: counts.interested,
    amountOffered: counts.offered,
    amountAccepted: counts.accepted,
    amountUnfilledPositions: counts.wanted - counts.accepted - counts.offered,
    disableApplicationButton: !counts.reacted,
  };
}

/** For one person: whom it is for stands in its title. */
export function mapContractToCard(contract: BlanketContract, title: string): JobOverviewCardInput {
  const { id, status, from, to, roster, address } = contract;
  return {
    id,
    contractId: id,
    title,
    contractType: 'Interim',
    jobType: JobOverviewCardKind.blanketVacancy,
    from: dateTimeToDateString(from),
    to: dateTimeToDateString(to),
    hoursPerWeek: (roster as { readonly hoursPerWeek?: number }).hoursPerWeek ?? roster.plannedHoursPerWeek,
    address: address as ApiOpenVacancy['address'],
    isInstantContract: false,
    amountInterested: 0,
    amountUnfilledPositions: 0,
    disableApplicationButton: false,
    amountOffered: status === 'Offered' ? 1 : 0,
    amountAccepted: status === 'Accepted' ? 1 : 0,
  };
}

function detailsOf(vacancy: ApiOpenVacancy): Details {
  switch (vacancy.vacancyType) {
    case 'FixedFreelance': {
      const { isInstantContract, currentInterested: interested, days } = vacancy;
      const { accepted, offered, reacted, ...rest } = total(days, (day) => ({
        wanted: day.numberOfPeople,
        accepted: day.currentAccepted,
        offered: day.currentOffered,
        interested: 0,
        reacted: day.totalInterested + day.currentAccepted + day.currentOffered,
      }));
      const counts = { ...rest, accepted, offered, reacted, interested };
      return { jobType: JobOverviewCardKind.fixedFreelance, ...periodOf(days), isInstantContract, counts };
    }
    case 'BlanketStableFreelance':
    case 'BlanketUnstableFreelance': {
      const { start: from, end: to, hoursPerWeek, amountOfPeople: wanted } = vacancy;
      const { currentInterested: interested, currentAccepted: accepted, currentOffered: offered } = vacancy;
      const counts = { wanted, accepted, offered, interested, reacted: interested + accepted + offered };
      const { vacancyType } = vacancy;
      return { jobType: JobOverviewCardKind.blanketVacancy, vacancyType, from, to, hoursPerWeek, counts };
    }
    case 'LegacyBlanketInterim': {
      const { from, to, hoursPerWeek } = vacancy;
      const counts = interimCounts(vacancy);
      const reacted = counts.interested + counts.accepted + counts.offered + vacancy.amountCandidatesCancelled;
      return { jobType: JobOverviewCardKind.blanketVacancy, from, to, hoursPerWeek, counts: { ...counts, reacted } };
    }
    default: {
      const { isInstantContract, shifts, vacancyType } = vacancy;
      const counts = total(shifts, (shift) => ({
        ...interimCounts(shift),
        reacted: shift.amountCandidatesInteracted,
      }));
      const jobType = vacancyType === 'LegacyJobDay' ? JobOverviewCardKind.jobday : JobOverviewCardKind.fixed;
      return { jobType, ...periodOf(shifts), isInstantContract, counts };
    }
  }
}

interface InterimCounts {
  readonly amountCandidatesWanted: number;
  readonly amountCandidatesInterested: number;
  readonly amountCandidatesAccepted: number;
  readonly amountCandidatesOffered: number;
}
const interimCounts = (counts: InterimCounts) => ({
  wanted: counts.amountCandidatesWanted,
  interested: counts.amountCandidatesInterested,
  accepted: counts.amountCandidatesAccepted,
  offered: counts.amountCandidatesOffered,
});

function total<Day>(days: readonly Day[], countsOf: (day: Day) => Counts): Counts {
  return days.map(countsOf).reduce(
    (sum, day) => ({
      wanted: sum.wanted + day.wanted,
      accepted: sum.accepted + day.accepted,
      offered: sum.offered + day.offered,
      // Only days are counted, and most people want all of them.
      interested: Math.max(sum.interested, day.interested),
      reacted: sum.reacted + day.reacted,
    }),
    { wanted: 0, accepted: 0, offered: 0, interested: 0, reacted: 0 },
  );
}

function periodOf(days: readonly { readonly at: string }[]) {
  const sorted = days.map(({ at }) => at).sort();
  return { from: sorted[0] ?? '', to: sorted.at(-1) ?? '' };
}
