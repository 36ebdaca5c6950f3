import type { ApiOpenBlanketFreelanceVacancy, ApiOpenVacancy, VacancyDay } from '#api/core/models/vacancies';
import { dateTimeToDateString } from '#core/common/dates/dates';
import { sum } from '#core/common/values/values';
import type { BlanketContract } from '#domain/contracts/shared-blanket-contract-customer-service';
import { hoursPerWeekOf } from '#domain/vacancies/blanket-job';
import { contractLabel } from '../blanket-candidates/blanket-job-card-info';

export const JobOverviewCardKind = {
  fixed: 'fixed',
  fixedFreelance: 'fixedFreelance',
  jobday: 'jobday',
  blanketVacancy: 'BlanketVacancy',
} as const;
type JobOverviewCardKind = (typeof JobOverviewCardKind)[keyof typeof JobOverviewCardKind];

/** Where only days are counted, several of them can't tell how many people want them. */
type People = number | 'some';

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
  /** What became of its offer, if nobody has accepted it: the key of a text. */
  readonly outcome?: string;
  readonly from: string;
  readonly to: string;
  /** Only of long jobs. */
  readonly hoursPerWeek: number;
  readonly address: ApiOpenVacancy['address'];
  readonly isInstantContract: boolean;
  readonly amountInterested: People;
  readonly amountOffered: People;
  readonly amountAccepted: number;
  readonly amountWanted: number;
  /** Places that nobody has and nobody was offered, on days still to come. */
  readonly amountUnfilledPositions: number;
  /** Nobody has ever reacted. */
  readonly disableApplicationButton: boolean;
}

interface Counts {
  readonly wanted: number;
  readonly accepted: number;
  readonly offered: number;
  readonly interested: People;
  /** How many people ever reacted. */
  readonly reacted: number;
}
type Details = Pick<JobOverviewCardInput, 'jobType' | 'from' | 'to'> &
  Partial<Omit<JobOverviewCardInput, 'id'>> & { readonly counts: Counts };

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
    amountOffered: counts.offered,
    amountUnfilledPositions: counts.wanted - counts.accepted - counts.offered,
    ...details,
    amountInterested: counts.interested,
    amountAccepted: counts.accepted,
    amountWanted: counts.wanted,
    disableApplicationButton: !counts.reacted,
  };
}

/** For one person: whom it is for stands in its title. */
export function mapContractToCard(contract: BlanketContract, title: string): JobOverviewCardInput {
  const { id, status, from, to, roster, address } = contract;
  return {
    id,
    contractId: id,
    outcome: status === 'Offered' || status === 'Accepted' ? undefined : contractLabel(status),
    title,
    contractType: 'Interim',
    jobType: JobOverviewCardKind.blanketVacancy,
    from: dateTimeToDateString(from),
    to: dateTimeToDateString(to),
    hoursPerWeek: hoursPerWeekOf(roster),
    address: address as ApiOpenVacancy['address'],
    isInstantContract: false,
    amountInterested: 0,
    amountUnfilledPositions: 0,
    disableApplicationButton: false,
    amountOffered: status === 'Offered' ? 1 : 0,
    amountAccepted: status === 'Accepted' ? 1 : 0,
    amountWanted: 1,
  };
}

function detailsOf(vacancy: ApiOpenVacancy): Details {
  switch (vacancy.vacancyType) {
    case 'FixedFreelance': {
      const { isInstantContract, currentInterested: interested, days } = vacancy;
      const counts = {
        wanted: sum(days, (day) => day.numberOfPeople),
        accepted: sum(days, (day) => day.currentAccepted),
        offered: sum(days, (day) => day.currentOffered),
        interested,
        reacted: sum(days, (day) => day.totalInterested + day.currentAccepted + day.currentOffered),
      };
      const amountOffered = peopleOn(days, (day) => day.currentOffered);
      const amountUnfilledPositions = openOn(
        days,
        (day) => day.numberOfPeople - day.currentAccepted - day.currentOffered,
      );
      const common = { ...periodOf(days), isInstantContract, counts, amountOffered, amountUnfilledPositions };
      return { jobType: JobOverviewCardKind.fixedFreelance, ...common };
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
      const { from, to, hoursPerWeek, amountCandidatesWanted: wanted } = vacancy;
      const { amountCandidatesInterested: interested, amountCandidatesAccepted: accepted } = vacancy;
      const { amountCandidatesOffered: offered, amountCandidatesCancelled: cancelled } = vacancy;
      const counts = { wanted, accepted, offered, interested, reacted: interested + accepted + offered + cancelled };
      return { jobType: JobOverviewCardKind.blanketVacancy, from, to, hoursPerWeek, counts };
    }
    default: {
      const { isInstantContract, shifts, vacancyType } = vacancy;
      const counts = {
        wanted: sum(shifts, (shift) => shift.amountCandidatesWanted),
        accepted: sum(shifts, (shift) => shift.amountCandidatesAccepted),
        offered: sum(shifts, (shift) => shift.amountCandidatesOffered),
        interested: peopleOn(shifts, (shift) => shift.amountCandidatesInterested),
        reacted: sum(shifts, (shift) => shift.amountCandidatesInteracted),
      };
      const amountOffered = peopleOn(shifts, (shift) => shift.amountCandidatesOffered);
      const amountUnfilledPositions = openOn(
        shifts,
        (shift) => shift.amountCandidatesWanted - shift.amountCandidatesAccepted - shift.amountCandidatesOffered,
      );
      const jobType = vacancyType === 'LegacyJobDay' ? JobOverviewCardKind.jobday : JobOverviewCardKind.fixed;
      return { jobType, ...periodOf(shifts), isInstantContract, counts, amountOffered, amountUnfilledPositions };
    }
  }
}

const peopleOn = <Day>(days: readonly Day[], countOf: (day: Day) => number): People => {
  const count = sum(days, countOf);
  return days.length > 1 && count ? 'some' : count;
};

/** More offers than places on one day fill no other. */
function openOn<Day extends VacancyDay>(days: readonly Day[], countOf: (day: Day) => number): number {
  const today = dateTimeToDateString(new Date());
  return sum(days, (day) => (day.at < today || day.isGivenUp ? 0 : Math.max(0, countOf(day))));
}

function periodOf(days: readonly { readonly at: string }[]) {
  const sorted = days.map(({ at }) => at).sort();
  return { from: sorted[0] ?? '', to: sorted.at(-1) ?? '' };
}
