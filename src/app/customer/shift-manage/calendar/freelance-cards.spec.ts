import type { ApiOpenFreelanceVacancy } from '#api/core/models/vacancies';
import type { FreelanceComponent } from '#domain/contracts/freelance-component';
import { currentContractsOf, type FreelanceCardData, toFreelanceCards } from './freelance-cards';
import { determineColorForDate } from './shifts-overview';

const at = '2026-03-10';
const slots = [{ from: 480, to: 720 }];
const vacancy = {
  id: 5,
  subfunctionId: 1,
  isInstantContract: false,
  days: [{ id: 51, at, slots: [], currentAccepted: 1, currentOffered: 0, numberOfPeople: 2 }],
} as unknown as ApiOpenFreelanceVacancy;

const contract = (id: number, status: string, vacancyId: number | null, dayStatus = 'Planned', candidateId = id) =>
  ({
    id,
    status,
    vacancyId,
    contract: { id: id * 10, candidateId, subfunctionId: 1, feePerHour: 30 },
    contractDays: [{ id: id * 100, at: new Date(2026, 2, 10), slots, status: dayStatus }],
  }) as unknown as FreelanceComponent;

const cardsOf = (contracts: FreelanceComponent[], vacancies = [vacancy]) =>
  toFreelanceCards({
    vacancies,
    contracts,
    requests: new Map(),
    subfunctions: new Map([[1, 'Barista']]),
    candidates: new Map(),
  }).get(at)!;

const peopleOf = ({ contractInfo }: FreelanceCardData) => contractInfo.map(({ componentId }) => componentId);

it('puts contracts on the card of their vacancy, with the hours that were agreed', () => {
  const cards = cardsOf([contract(1, 'Accepted', 5), contract(2, 'Offered', null), contract(3, 'Accepted', 5)]);
  expect(cards.map((card) => [card.id, peopleOf(card)])).toEqual([
    [undefined, [2]],
    [5, [1, 3]],
  ]);
  expect(cards[1]).toMatchObject({ subfunctionName: 'Barista', numberOfPeople: 2, day: { slots } });
});

it('forgets an offer that was taken back once there is a newer one', () => {
  const contracts = [
    contract(1, 'Revoked', 5, 'Open', 7),
    contract(2, 'Offered', 5, 'Open', 7),
    contract(3, 'Revoked', 5, 'Open', 8),
    contract(4, 'Accepted', 5, 'Planned', 8),
  ];
  const [{ contractInfo }] = cardsOf(contracts);
  expect(currentContractsOf(contractInfo).map(({ componentId }) => componentId)).toEqual([2, 4, 3]);
});

describe('the mark of a day', () => {
  beforeEach(() => void vi.useFakeTimers({ now: new Date(2026, 2, 10, 8) }));
  afterEach(() => void vi.useRealTimers());
  const [day] = vacancy.days;
  const givenUp = { ...vacancy, days: [{ ...day, isGivenUp: true }] };
  const forOne = { ...vacancy, days: [{ ...day, numberOfPeople: 1 }] };

  it.each([
    ['nobody yet', [], 'S'],
    ['nobody, and none looked for', [], undefined, givenUp],
    ['somebody', [contract(1, 'Accepted', 5)], 'A'],
    ['somebody in the place of another', [contract(1, 'Declined', 5), contract(2, 'Accepted', 5)], 'A', forOne],
    ['one of two who were to come', [contract(1, 'Accepted', 5, 'NotWorked'), contract(2, 'Accepted', 5)], 'C'],
    ['an open offer', [contract(1, 'Accepted', 5), contract(2, 'Offered', 5)], 'P'],
    ['a day that is called off', [contract(1, 'Accepted', 5, 'NotWorked'), contract(2, 'Offered', 5)], 'C'],
  ])('tells of %s', (_, contracts, mark, of: ApiOpenFreelanceVacancy = vacancy) => {
    expect(determineColorForDate(cardsOf(contracts, [of]))).toBe(mark);
  });

  it('no longer tells of a search once the day is over', () => {
    vi.setSystemTime(new Date(2026, 2, 11, 8));
    expect(determineColorForDate(cardsOf([]))).toBeUndefined();
  });
});
