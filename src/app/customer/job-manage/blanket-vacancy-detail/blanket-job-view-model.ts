import type { ApiOpenBlanketFreelanceVacancy } from '#api/core/models/vacancies';
import { formatAddressOneLine } from '#core/common/places/address-lines';
import type { DateValue } from '#core/common/dates/dates';
import type { BlanketRoster } from '#domain/vacancies/blanket-job';
import { BlanketVacancyServerFormatMapper } from '#domain/vacancies/blanket-vacancy-server-format-mapper';
import { describeRoster } from '#domain/vacancies/roster-overview';
import type { RosterSummary } from '#shared/work/schedule/roster-overview';

interface Work {
  readonly id: number;
  readonly from: DateValue;
  readonly to: DateValue;
  readonly status?: string;
  readonly roster: BlanketRoster;
  readonly languages: readonly { readonly name: string }[];
  readonly customerSubfunction?: { readonly subfunction: { readonly name: string } };
  readonly title?: unknown;
  readonly description?: unknown;
  readonly address?: unknown;
}
interface Vacancy extends Work {
  readonly requiredPeople?: unknown;
  readonly applications: readonly { readonly status: string }[];
  readonly contracts: readonly { readonly status?: string }[];
}

/** A long job or a contract for one, as its customer sees it. */
export interface BlanketJobViewModel {
  readonly id: number;
  /** Of long freelance work the backend shows the numbers, but no people. */
  readonly jobType: 'Vacancy' | 'Contract' | 'Freelance';
  readonly title: string;
  readonly from: DateValue;
  readonly to: DateValue;
  readonly roster: RosterSummary;
  readonly amountOfAccepted: number;
  readonly amountOfWanted: number;
  readonly amountOfInterested: number;
  readonly amountOfOffered: number;
  readonly canClose: boolean;
  readonly isCandidateButtonEnabled: boolean;
  readonly showAmountOfInterestedAndOffered: boolean;
  readonly showInviteAllButton: boolean;
  readonly info: readonly { readonly title: string; readonly content: string }[];
}

interface Words {
  readonly translate: (key: string) => string;
  readonly isFrench: boolean;
}

const mapper = new BlanketVacancyServerFormatMapper();
const isListed = ({ status = '' }: { readonly status?: string }) =>
  mapper.doesSupportBlanketContractStatusInCandidatesList(status);

export function viewVacancy(vacancy: Vacancy, words: Words): BlanketJobViewModel {
  const { applications, contracts, status, requiredPeople } = vacancy;
  const isInterested = (one: Vacancy['applications'][number]) =>
    mapper.doesSupportBlanketApplicationStatusInCandidatesList(one.status);
  const count = (wanted: string) => contracts.filter((contract) => contract.status === wanted).length;
  return {
    ...viewWork(vacancy, words),
    jobType: 'Vacancy',
    title: nameOf(vacancy),
    amountOfAccepted: count('Accepted'),
    amountOfWanted: Number(requiredPeople ?? 1),
    amountOfInterested: applications.filter(isInterested).length,
    amountOfOffered: count('Offered'),
    canClose: status !== 'Closed',
    isCandidateButtonEnabled: applications.some(isInterested) || contracts.some(isListed),
    showAmountOfInterestedAndOffered: true,
    showInviteAllButton: status === 'Searching',
  };
}

export interface LongFreelanceWork extends Work {
  /** As the list of open jobs has it: nothing once it is closed. */
  readonly people?: Pick<
    ApiOpenBlanketFreelanceVacancy,
    'amountOfPeople' | 'currentAccepted' | 'currentOffered' | 'currentInterested'
  >;
}

export function viewFreelance(vacancy: LongFreelanceWork, words: Words): BlanketJobViewModel {
  const { people } = vacancy;
  return {
    ...viewWork(vacancy, words),
    jobType: 'Freelance',
    title: String(vacancy.title || '') || nameOf(vacancy),
    amountOfAccepted: people?.currentAccepted ?? 0,
    amountOfWanted: people?.amountOfPeople ?? 1,
    amountOfInterested: people?.currentInterested ?? 0,
    amountOfOffered: people?.currentOffered ?? 0,
    canClose: !!people,
    isCandidateButtonEnabled: false,
    showAmountOfInterestedAndOffered: !!people,
    showInviteAllButton: false,
  };
}

export function viewContract(contract: Work, words: Words): BlanketJobViewModel {
  return {
    ...viewWork(contract, words),
    jobType: 'Contract',
    title: String(contract.title || '') || nameOf(contract),
    amountOfAccepted: contract.status === 'Accepted' ? 1 : 0,
    amountOfWanted: 1,
    amountOfInterested: 1,
    amountOfOffered: 1,
    canClose: false,
    isCandidateButtonEnabled: isListed(contract),
    showAmountOfInterestedAndOffered: false,
    showInviteAllButton: false,
  };
}

const nameOf = ({ customerSubfunction }: Work) => customerSubfunction?.subfunction.name ?? '';

function viewWork({ id, from, to, roster, description, languages, address }: Work, { translate, isFrench }: Words) {
  const info = [
    { title: 'tk.description', content: String(description ?? '') },
    { title: 'JobManage.languages', content: languages.map(({ name }) => name).join(', ') },
    { title: 'tk.address', content: formatAddressOneLine(address ?? {}, isFrench) },
  ];
  return { id, from, to, roster: describeRoster(roster, translate), info: info.filter(({ content }) => content) };
}
