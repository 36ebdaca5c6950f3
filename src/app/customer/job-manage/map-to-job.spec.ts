import type { ApiCandidate } from '#api/core/models/candidates';
import type { ApiContractComponent } from '#api/core/models/contracts';
import { getShiftDuration } from '#core/common/dates/shift-timing';
import { Customer } from '#core/models/customer';
import type { FreelanceVacancyData } from './freelance-jobs';
import { mapToJob } from './map-to-job';
import { contractDaysOf } from './shifts/contract-day';

const day = (id: number, at: string) => ({
  id,
  at: new Date(at),
  expiry: new Date(`${at}T09:00`),
  slots: [{ from: 540, to: 1020, break: 30 }],
  practical: '',
  numberOfPeople: 2,
  currentAccepted: 1,
  currentOffered: 0,
  currentInterested: 1,
  totalInterested: 2,
});
const vacancy = {
  id: 7,
  subfunctionId: 3,
  title: 'Évènement',
  status: 'Searching',
  isSearch: true,
  languageIds: [],
  address: { street: 'Rue A', number: '1', zipcode: '59000', city: 'Lille' },
  expiry: new Date('2026-03-20'),
  currentInterested: 1,
  days: [day(12, '2026-03-14'), day(11, '2026-03-13')],
} as unknown as FreelanceVacancyData['vacancyDetails'];
const contract = (id: number, candidateId: number, status: string, workInfo?: string) =>
  ({
    id,
    status,
    workInfo,
    contract: { id: id * 10, candidateId, feePerHour: 30 },
    contractDays: [{ id: id * 100, vacancyDayId: 11, wage: 225, slots: [{ from: 540, to: 1080, break: 30 }] }],
  }) as unknown as ApiContractComponent as unknown as FreelanceVacancyData['contracts'][number];

const map = (data: Partial<FreelanceVacancyData>) =>
  mapToJob(
    {
      vacancyDetails: vacancy,
      vacancyApplications: [],
      contracts: [],
      daysAskedOff: [],
      daysAskedAnew: [],
      customerPool: [],
      candidates: [{ id: 1, name: 'Hugo', firstName: 'Hugo', statute: 'Normal' } as ApiCandidate],
      ...data,
    },
    new Customer({ id: 5, country: 'FR' }),
  );

it('sees a freelance vacancy as a job, its days in order', () => {
  const job = map({});
  expect(job.shifts.map(({ id, hasbreak }) => [id, hasbreak])).toEqual([
    [11, true],
    [12, true],
  ]);
  expect(job).toMatchObject({
    wanted: 4,
    accepted: 2,
    interested: 1,
    interacted: 4,
    canclosejob: true,
    candidates: [],
  });
});

it('tells of a revoked offer only when there is nothing newer', () => {
  const vacancyApplications = [
    { id: 9, candidateId: 1, status: 'Interested', days: [{ vacancyDay: 12, fee: 200 }] },
  ] as const;
  const statuses = (data: Partial<FreelanceVacancyData>) =>
    map(data).candidates?.map(({ id, status }) => `${id} ${status}`);
  expect(statuses({ vacancyApplications, contracts: [contract(1, 1, 'Revoked'), contract(2, 2, 'Revoked')] })).toEqual([
    '1 I',
    '2 V',
  ]);
  expect(statuses({ contracts: [contract(1, 1, 'Revoked'), contract(2, 1, 'Offered')] })).toEqual(['1 O']);
});

it('tells the hours of the plan and those agreed with one person, both less their break', () => {
  const { shifts, candidates = [] } = map({ contracts: [contract(1, 1, 'Accepted')] });
  const [own] = candidates[0].shifts ?? [];
  expect([shifts[0], own].map(getShiftDuration)).toEqual([450, 510]);
});

it('tells of each day whether the freelancer comes, and edits those alone', () => {
  const one = contract(1, 1, 'Accepted');
  const [first] = one.contractDays;
  const states = (second: object, daysAskedOff: number[] = [], daysAskedAnew: number[] = []) => {
    const contractDays = [first, { ...first, id: 101, vacancyDayId: 12, ...second }];
    const job = map({ contracts: [{ ...one, contractDays }], daysAskedOff, daysAskedAnew });
    const cards = job.candidates!.map(({ status, shifts }) => `${status} ${shifts.map(({ id }) => id).join()}`);
    return [...cards, [11, 12].filter((id) => contractDaysOf(job, id).length).join()];
  };
  expect(states({})).toEqual(['A 11,12', '11,12']);
  expect(states({}, [101])).toEqual(['A 11', 'X 12', '11']);
  expect(states({}, [100, 101])).toEqual(['X 11,12', '']);
  expect(states({}, [], [101])).toEqual(['A 11', 'E 12', '11']);
  expect(states({ status: 'NotWorked' })).toEqual(['A 11', 'C 12', '11']);
});

it.each([
  ['Declined', 'CancelByCustomer', 'K'],
  ['Declined', 'CancelByCandidate', 'C'],
  ['Declined', undefined, 'D'],
  ['Declined', 'NoShow', 'D'],
  ['Expired', undefined, 'T'],
])('%s, %s: %s', (status, workInfo, letter) => {
  expect(map({ contracts: [contract(1, 1, status, workInfo)] }).candidates?.[0].status).toBe(letter);
});

it('ticks of an application the days that can still be offered', () => {
  vi.useFakeTimers({ now: new Date('2026-03-13T10:00') });
  onTestFinished(() => void vi.useRealTimers());
  const days = [vacancy.days[1], vacancy.days[0], { ...day(13, '2026-03-15'), currentAccepted: 2 }];
  const applied = days.map(({ id }) => ({ vacancyDay: id, fee: 200 }));
  const { candidates } = map({
    vacancyDetails: { ...vacancy, days } as typeof vacancy,
    vacancyApplications: [{ id: 9, candidateId: 1, status: 'Interested', days: applied }],
  });
  expect(candidates![0].shifts.filter(({ chosen }) => chosen).map(({ id }) => id)).toEqual([12]);
});

it.each([
  ['2026-03-14T23:00', 1020, 1],
  ['2026-03-15T01:00', 1020, 0],
  ['2026-03-15T01:00', 1680, 1],
])('at %s, work until minute %i leaves %i day whose people can be seen', (now, to, left) => {
  vi.useFakeTimers({ now: new Date(now) });
  onTestFinished(() => void vi.useRealTimers());
  const days = [day(11, '2026-03-13'), { ...day(12, '2026-03-14'), slots: [{ from: 540, to, break: 0 }] }];
  expect(map({ vacancyDetails: { ...vacancy, days } as typeof vacancy }).activeshifts).toBe(left);
});
