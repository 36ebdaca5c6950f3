import type { ApiOpenVacancy } from '#api/core/models/vacancies';
import { mapVacancyToCard } from './job-overview-card-input';

const common = {
  id: 1,
  title: 'Busy evening',
  address: { street: 'Vismarkt', number: '12', bus: null, zipcode: '3000', city: 'Leuven' },
};
const shift = (
  at: string,
  wanted: number,
  accepted: number,
  offered: number,
  interested = 0,
  reacted = interested,
) => ({
  at,
  amountCandidatesWanted: wanted,
  amountCandidatesAccepted: accepted,
  amountCandidatesOffered: offered,
  amountCandidatesInterested: interested,
  amountCandidatesInteracted: reacted,
});
const day = (at: string, accepted = 0, totalInterested = 0) => ({
  id: 1,
  at,
  slots: [],
  numberOfPeople: 2,
  currentAccepted: accepted,
  currentOffered: 0,
  totalInterested,
});
const interim = { ...common, customerSubfunctionId: 4, isInstantContract: false };
const freelance = { ...common, subfunctionId: 4, isInstantContract: true };
const period = { from: '2026-03-01', to: '2026-06-01', hoursPerWeek: 15 };

beforeEach(() => vi.useFakeTimers({ now: new Date('2026-03-12T12:00') }));
afterEach(() => vi.useRealTimers());

it.each<[ApiOpenVacancy, object]>([
  [
    {
      ...interim,
      vacancyType: 'LegacyFixedInterim',
      shifts: [shift('2026-03-14', 2, 1, 0, 3), shift('2026-03-13', 2, 0, 3, 2), shift('2026-03-11', 1, 0, 0)],
    },
    {
      jobType: 'fixed',
      contractType: 'Interim',
      from: '2026-03-11',
      to: '2026-03-14',
      amountInterested: 'some',
      amountOffered: 'some',
      amountUnfilledPositions: 1,
      disableApplicationButton: false,
    },
  ],
  [
    {
      ...interim,
      vacancyType: 'LegacyFixedInterim',
      shifts: [{ ...shift('2026-03-14', 1, 0, 0), isGivenUp: true }, shift('2026-03-13', 2, 2, 0)],
    },
    { amountWanted: 3, amountUnfilledPositions: 0 },
  ],
  [
    { ...interim, vacancyType: 'LegacyJobDay', shifts: [shift('2026-03-14', 2, 0, 0)] },
    { jobType: 'jobday', disableApplicationButton: true },
  ],
  [
    { ...interim, ...period, vacancyType: 'LegacyBlanketInterim', ...shift('', 3, 2, 1), amountCandidatesCancelled: 0 },
    { jobType: 'BlanketVacancy', hoursPerWeek: 15, amountUnfilledPositions: 0, disableApplicationButton: false },
  ],
  [
    { ...freelance, vacancyType: 'FixedFreelance', currentInterested: 0, days: [day('2026-03-14')] },
    { jobType: 'fixedFreelance', contractType: 'Freelance', disableApplicationButton: true },
  ],
  [
    { ...freelance, vacancyType: 'FixedFreelance', currentInterested: 0, days: [day('2026-03-14', 1)] },
    { amountInterested: 0, amountUnfilledPositions: 1, disableApplicationButton: false },
  ],
])('%o', (vacancy, card) => {
  expect(mapVacancyToCard(vacancy, 'Barista')).toMatchObject({ title: 'Busy evening (Barista)', ...card });
});
