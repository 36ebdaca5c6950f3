import type { ApiCard } from '#api/core/models/accounts';
import type { ApiOpenFreelanceVacancy } from '#api/core/models/vacancies';
import type { CandidateType } from '#core/common/work/candidate-type';
import { dateTimeToDateString, type DateValue } from '#core/common/dates/dates';
import type { FreelanceComponent } from '#domain/contracts/freelance-component';
import type { TimeSlot } from '#domain/time-slots/time-slot';

type ContractDay = FreelanceComponent['contractDays'][number];

/** The letter says what they are to the customer. */
export type FreelancePerson = ApiCard & { readonly type?: CandidateType };

/** What the customer would like to change about a day. It stands as agreed until the freelancer answers. */
export type DayRequest = 'otherHours' | 'cancellation';

/** A freelancer's contract for one day. */
export interface FreelanceContractInfo {
  readonly componentId: number;
  readonly contractId: number;
  readonly contractDayId: number;
  readonly status: FreelanceComponent['status'];
  readonly candidateInfo: FreelancePerson;
  readonly contractFeePerHour: number;
  readonly contractDayStatus: ContractDay['status'];
  readonly request?: DayRequest;
  readonly slots: readonly TimeSlot[];
}

/** A day of freelance work: one that was advertised, or one that was agreed on without that. */
export interface FreelanceCardData {
  /** Of the vacancy, if there is one. */
  readonly id?: number;
  readonly subfunctionName: string;
  readonly subfunctionId: number;
  readonly instantContract: boolean;
  readonly day: { readonly at: string | Date; readonly slots: readonly TimeSlot[] };
  readonly currentAccepted: number;
  readonly currentOffered: number;
  readonly numberOfPeople: number;
  /** Nobody is looked for any more. */
  readonly isGivenUp?: boolean;
  readonly contractInfo: readonly FreelanceContractInfo[];
}

export interface FreelanceWork {
  readonly vacancies: readonly ApiOpenFreelanceVacancy[];
  readonly contracts: readonly FreelanceComponent[];
  /** By contract day. */
  readonly requests: ReadonlyMap<number, DayRequest>;
  readonly subfunctions: ReadonlyMap<number, string>;
  readonly candidates: ReadonlyMap<number, FreelancePerson>;
}

/** The cards of each day, by "yyyy-MM-dd". A contract that came from a vacancy goes on the card of that vacancy. */
export function toFreelanceCards(work: FreelanceWork): Map<string, FreelanceCardData[]> {
  const cards = new Map<string, FreelanceCardData[]>();
  const cardsOf = (at: DateValue) => {
    const key = dateTimeToDateString(at);
    if (!cards.has(key)) cards.set(key, []);
    return cards.get(key)!;
  };
  for (const vacancy of work.vacancies)
    for (const day of vacancy.days) cardsOf(day.at).push(mapToFreelanceCardData(vacancy, day, work));
  for (const contract of work.contracts)
    for (const day of contract.contractDays) {
      const ofDay = cardsOf(day.at);
      const place = ofDay.findIndex(({ id }) => id !== undefined && id === contract.vacancyId);
      const [card] = place < 0 ? [createEntryFromContract(contract, day, work)] : ofDay.splice(place, 1);
      ofDay.push(updateVacancyWithContracts(card, contract, day, work));
    }
  return cards;
}

function mapToFreelanceCardData(
  { id, subfunctionId, isInstantContract }: ApiOpenFreelanceVacancy,
  { at, slots, currentAccepted, currentOffered, numberOfPeople, isGivenUp }: ApiOpenFreelanceVacancy['days'][number],
  { subfunctions }: FreelanceWork,
): FreelanceCardData {
  return {
    id,
    subfunctionId,
    subfunctionName: subfunctions.get(subfunctionId) ?? '',
    day: { at, slots },
    instantContract: isInstantContract,
    currentAccepted,
    currentOffered,
    numberOfPeople,
    isGivenUp,
    contractInfo: [],
  };
}

function createEntryFromContract(
  { vacancyId, contract: { subfunctionId } }: FreelanceComponent,
  { at, slots }: ContractDay,
  { subfunctions }: FreelanceWork,
): FreelanceCardData {
  return {
    id: vacancyId ?? undefined,
    subfunctionId,
    subfunctionName: subfunctions.get(subfunctionId) ?? '',
    instantContract: false,
    day: { at, slots },
    contractInfo: [],
    currentAccepted: 0,
    currentOffered: 0,
    numberOfPeople: 0,
  };
}

/** The card takes the hours of its first contract, which may differ from the vacancy's. */
function updateVacancyWithContracts(
  card: FreelanceCardData,
  { id: componentId, status, contract }: FreelanceComponent,
  { id: contractDayId, slots, status: contractDayStatus }: ContractDay,
  { candidates, requests }: FreelanceWork,
): FreelanceCardData {
  const { id: contractId, candidateId, feePerHour: contractFeePerHour, subfunctionId } = contract;
  const candidateInfo = candidates.get(candidateId) ?? { id: candidateId, name: '', pictureUrl: null };
  const info: FreelanceContractInfo = {
    componentId,
    contractId,
    contractDayId,
    status,
    candidateInfo,
    contractFeePerHour,
    contractDayStatus,
    request: requests.get(contractDayId),
    slots,
  };
  return {
    ...card,
    subfunctionId,
    day: card.contractInfo.length ? card.day : { ...card.day, slots },
    contractInfo: [...card.contractInfo, info],
  };
}
/** Person by person: an open offer first, and one that was taken back only while there is no newer one. */
export function currentContractsOf(contracts: readonly FreelanceContractInfo[]): FreelanceContractInfo[] {
  const people = new Set(contracts.map(({ candidateInfo }) => candidateInfo.id));
  return [...people].flatMap((id) => {
    const own = contracts.filter(({ candidateInfo }) => candidateInfo.id === id);
    const offered = own.filter(({ status }) => status === 'Offered').slice(0, 1);
    const revoked = own.filter(({ status }) => status === 'Revoked').slice(0, 1);
    const others = own.filter(({ status }) => status !== 'Offered' && status !== 'Revoked');
    return [...offered, ...others, ...(offered.length ? [] : revoked)];
  });
}
