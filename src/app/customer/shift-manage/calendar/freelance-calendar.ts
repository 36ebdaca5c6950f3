import { inject, Injectable, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type { ApiOpenFreelanceVacancy } from '#api/core/models/vacancies';
import { Country } from '#core/common/places/country';
import { addDays, dateTimeToDateString, parseApiDate } from '#core/common/dates/dates';
import { quietly } from '#core/errors/quietly';
import { AppController } from '#core/pages/app-controller';
import { SharedCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import type { FreelanceComponent } from '#domain/contracts/freelance-component';
import { SharedCustomerUnifiedContractsService } from '#domain/contracts/shared-customer-unified-contracts-service';
import { getLegacyCandidateType } from '#domain/jobs/legacy-values';
import { SharedSubfunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedCustomerPoolService } from '#domain/pool/shared-customer-pool-service';
import { SharedUnifiedVacancyService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import {
  type DayRequest,
  type FreelanceCardData,
  type FreelancePerson,
  type FreelanceWork,
  toFreelanceCards,
} from './freelance-cards';

/** Both days are read, as "yyyy-MM-dd". */
interface ContractRange {
  readonly from: string;
  readonly to: string;
}

/** Days around the one that was asked for. */
const margin = 7;

/** The days on which freelancers work or are looked for. Only France has them. */
@Injectable()
export class FreelanceCalendar {
  private readonly app = inject(AppController);
  private readonly candidateService = inject(SharedCandidateService);
  private readonly contractsService = inject(SharedCustomerUnifiedContractsService);
  private readonly poolService = inject(SharedCustomerPoolService);
  private readonly subfunctionsService = inject(SharedSubfunctionsFreelanceService);
  private readonly vacanciesService = inject(SharedUnifiedVacancyService);

  /** By day, as "yyyy-MM-dd". */
  readonly fixedFreelanceVacanciesByDate = signal<ReadonlyMap<string, readonly FreelanceCardData[]>>(new Map());
  private currentContractRange?: ContractRange;
  private fixedFreelanceVacancies?: readonly ApiOpenFreelanceVacancy[];
  private readonly contracts = new Map<number, FreelanceComponent>();
  private readonly subfunctions = new Map<number, string>();
  private readonly candidates = new Map<number, FreelancePerson>();

  /** Makes the next call read everything anew. Until then the old cards stay on screen. */
  forget(): void {
    this.currentContractRange = undefined;
    this.fixedFreelanceVacancies = undefined;
    this.contracts.clear();
  }

  async getFreelanceInformation(date: Date): Promise<readonly FreelanceCardData[]> {
    const { brxApp, features } = this.app;
    if (!features['freelance'] || brxApp.getCurrentCountry() !== Country.France) return [];
    const key = dateTimeToDateString(date);
    const range = this.currentContractRange;
    if (!range || key < range.from || key > range.to) await this.read(gapTo(key, range));
    return this.fixedFreelanceVacanciesByDate().get(key) ?? [];
  }

  /** For the marks of its days. */
  async readWeek(monday: Date): Promise<void> {
    await this.getFreelanceInformation(monday);
    await this.getFreelanceInformation(addDays(monday, 6));
  }

  private async read(gap: ContractRange): Promise<void> {
    const [vacancies, contracts, requests] = await Promise.all([
      this.fixedFreelanceVacancies ?? this.getFixedFreelanceVacancies(),
      this.getFixedFreelanceContracts(gap),
      this.getRequests(),
    ]);
    await this.readNames(vacancies, contracts);
    this.fixedFreelanceVacancies = vacancies;
    for (const contract of contracts) this.contracts.set(contract.id, contract);
    const { from, to } = this.currentContractRange ?? gap;
    const range = { from: gap.from < from ? gap.from : from, to: gap.to > to ? gap.to : to };
    this.currentContractRange = range;
    const work: FreelanceWork = { ...this, vacancies, contracts: [...this.contracts.values()], requests };
    // Of other days nobody knows yet who comes.
    const known = [...toFreelanceCards(work)].filter(([day]) => range.from <= day && day <= range.to);
    this.fixedFreelanceVacanciesByDate.set(new Map(known));
  }

  private async getFixedFreelanceVacancies(): Promise<ApiOpenFreelanceVacancy[]> {
    const vacancies = await firstValueFrom(this.vacanciesService.getCustomerOpenVacancies());
    return vacancies.filter((one) => one.vacancyType === 'FixedFreelance');
  }

  private async getFixedFreelanceContracts({ from, to }: ContractRange): Promise<FreelanceComponent[]> {
    const { id } = this.app.customer;
    const period = [parseApiDate(from), parseApiDate(to)] as const;
    return firstValueFrom(this.contractsService.getUnifiedCustomerContracts(id, ...period));
  }

  /** What freelancers have yet to answer. */
  private async getRequests(): Promise<ReadonlyMap<number, DayRequest>> {
    const { id } = this.app.customer;
    const [changes, cancellations] = await Promise.all([
      firstValueFrom(this.contractsService.getCustomerEditRequests(id)),
      firstValueFrom(this.contractsService.getCustomerCancelRequests(id)),
    ]);
    return new Map([
      ...changes.flatMap(({ contractDayId, status }) =>
        status === 'Pending' ? [[contractDayId, 'otherHours'] as const] : [],
      ),
      ...cancellations.flatMap(({ contractDayIds }) => contractDayIds.map((day) => [day, 'cancellation'] as const)),
    ]);
  }

  private async readNames(
    vacancies: readonly ApiOpenFreelanceVacancy[],
    contracts: readonly FreelanceComponent[],
  ): Promise<void> {
    const agreed = contracts.map(({ contract }) => contract);
    const unknownOf = (ids: readonly number[], known: ReadonlyMap<number, unknown>) =>
      [...new Set(ids)].filter((id) => !known.has(id));
    const work = [...vacancies, ...agreed].map(({ subfunctionId }) => subfunctionId);
    const people = agreed.map(({ candidateId }) => candidateId);
    const [subfunctions, candidates, pool = []] = await Promise.all([
      firstValueFrom(this.subfunctionsService.getFreelanceSubfunctionsById(unknownOf(work, this.subfunctions))),
      firstValueFrom(this.candidateService.getCandidateCardList(unknownOf(people, this.candidates))),
      quietly(this.poolService.getCustomerPoolMembers()),
    ]);
    const types = new Map(pool.map(({ candidateId, type }) => [candidateId, getLegacyCandidateType(type)]));
    for (const { id, name, function: general } of subfunctions) this.subfunctions.set(id, name || general.name);
    for (const candidate of candidates)
      this.candidates.set(candidate.id, { ...candidate, type: types.get(candidate.id) });
  }
}

/** What to read for a new day: some days around it, and all up to the known range, which must have no holes. */
function gapTo(key: string, range?: ContractRange): ContractRange {
  const shift = (days: number) => dateTimeToDateString(addDays(parseApiDate(key), days));
  const [from, to] = [shift(-margin), shift(margin)];
  if (!range) return { from, to };
  return key < range.from ? { from, to: range.from } : { from: range.to, to };
}
