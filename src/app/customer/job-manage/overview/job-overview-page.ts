import { Component, computed, inject, signal } from '@angular/core';
import { takeUntilDestroyed, toObservable, toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { debounceTime, firstValueFrom } from 'rxjs';
import type { ApiOpenVacancy } from '#api/core/models/vacancies';
import { AppEvent } from '#core/common/app/app-event';
import { Country } from '#core/common/places/country';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { Doors } from '#core/navigation/doors';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Picture } from '#design-system/picture/picture';
import { TextInput } from '#design-system/text-input/text-input';
import { SharedCustomerCandidateService } from '#domain/candidates/shared-customer-related-candidates-service';
import { BlanketContractService } from '#domain/contracts/blanket-contract-service';
import { SharedCustomerService } from '#domain/customers/shared-customer-service';
import { SharedSubfunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedUnifiedVacancyService } from '#domain/vacancies/shared-vacancy-unified-customer-service';
import { createJob } from '#shared/doors/customer/job-create';
import { jobCandidates, jobShifts } from '#shared/doors/customer/job-manage';
import { joinFacts } from '#shared/formats/join-facts';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { customerContractType } from '#customer/shared/contract-type';
import { JobManageController } from '../job-manage-controller';
import { JobOverviewCard } from './job-overview-card';
import {
  type JobOverviewCardInput,
  JobOverviewCardKind,
  mapContractToCard,
  mapVacancyToCard,
} from './job-overview-card-input';

const { blanketVacancy, fixed, fixedFreelance, jobday } = JobOverviewCardKind;

const cardsAtOnce = 20;

/** The customer's open jobs of every kind. */
@Component({
  selector: 'brx-job-manage',
  imports: [Button, Icon, JobOverviewCard, Picture, ScreenFrame, TextInput, TranslatePipe],
  templateUrl: './job-overview-page.html',
  styleUrl: './job-overview-page.scss',
})
export class JobOverviewPage extends BasePage {
  readonly screenName = 'Jobs-overview';
  override readonly route = 'customer/job-manage';
  override readonly ctrl = inject(JobManageController);
  private readonly candidates = inject(SharedCustomerCandidateService);
  private readonly contracts = inject(BlanketContractService);
  private readonly customers = inject(SharedCustomerService);
  private readonly doors = inject(Doors);
  private readonly subfunctions = inject(SharedSubfunctionsFreelanceService);
  private readonly vacancies = inject(SharedUnifiedVacancyService);

  readonly searchQuery = signal('');
  /** The search text, a moment after the last key. */
  private readonly searched = toSignal(toObservable(this.searchQuery).pipe(debounceTime(250)), { initialValue: '' });
  protected readonly cards = signal<readonly JobOverviewCardInput[]>([]);
  /** How many cards are drawn. It grows after the first ones are on screen, so that these come sooner. */
  protected readonly drawn = signal(cardsAtOnce);
  private readonly found = computed(() => {
    const text = this.searched().trim();
    const keyOf = (_: unknown, { title, address }: JobOverviewCardInput) => `${title} ${address.city}`;
    return text ? this.ctrl.fuzzySearch(text, this.cards(), keyOf) : this.cards();
  });
  protected readonly sections = computed(() =>
    [
      { title: 'tk.jobs.longtermjobs.title', kinds: [blanketVacancy] },
      { title: 'tk.jobs.shorttermjobs.title', kinds: [fixed, fixedFreelance] },
      { title: 'jobmanage.jobdays', kinds: [jobday] },
    ]
      .map(({ title, kinds }) => ({
        title,
        jobs: kinds.flatMap((kind) => this.found().filter(({ jobType }) => jobType === kind)),
      }))
      .filter(({ jobs }) => jobs.length),
  );

  private readonly contractType = customerContractType();
  protected readonly showContractType = computed(
    () =>
      this.ctrl.brxApp.getCurrentCountry() === Country.France &&
      this.contractType() === CustomerContractType.InterimAndFreelance,
  );

  constructor() {
    super();
    inject(EventService)
      .on(AppEvent.customerJobCreate)
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.load());
  }

  protected override async brxGetData(): Promise<void> {
    const [vacancies, contracts = []] = await Promise.all([
      firstValueFrom(this.vacancies.getCustomerOpenVacancies()),
      quietly(this.readContracts()),
    ]);
    const nameOf = await this.readNames(vacancies);
    this.cards.set([...vacancies.map((vacancy) => mapVacancyToCard(vacancy, nameOf(vacancy))), ...contracts]);
    this.drawMore();
  }

  /** Regular work that was offered to one person has no vacancy, only a contract. */
  private async readContracts(): Promise<readonly JobOverviewCardInput[]> {
    const contracts = await this.contracts.getDirectContracts();
    if (!contracts.length) return [];
    const work = contracts.map(({ customerSubfunctionId }) => customerSubfunctionId);
    const [people, subfunctions] = await Promise.all([
      firstValueFrom(this.candidates.getCandidatesBasicInformation(contracts.map(({ candidateId }) => candidateId))),
      firstValueFrom(this.customers.getCustomerSubfunctionsByCustomerIdAndIds(this.ctrl.customer.id, work)),
    ]);
    return contracts.map((contract) => {
      const person = people.find(({ id }) => id === contract.candidateId);
      const own = subfunctions.find(({ id }) => id === contract.customerSubfunctionId);
      return mapContractToCard(contract, joinFacts(own?.subfunction.name, person?.name));
    });
  }

  private drawMore(): void {
    if (this.drawn() >= this.cards().length) return;
    setTimeout(() => {
      this.drawn.update((count) => count + cardsAtOnce);
      this.drawMore();
    }, 50);
  }

  /** What kind of work it is. Most jobs have a title, too, so the list can do without. */
  private async readNames(vacancies: readonly ApiOpenVacancy[]): Promise<(vacancy: ApiOpenVacancy) => string> {
    const interim = new Set(
      vacancies.flatMap((one) => ('customerSubfunctionId' in one ? one.customerSubfunctionId : [])),
    );
    const freelance = new Set(vacancies.flatMap((one) => ('subfunctionId' in one ? one.subfunctionId : [])));
    const [own = [], general = []] = await Promise.all([
      quietly(this.customers.getCustomerSubfunctionsByCustomerIdAndIds(this.ctrl.customer.id, [...interim])),
      quietly(this.subfunctions.getFreelanceSubfunctionsById([...freelance])),
    ]);
    const ownNames = new Map(own.map(({ id, subfunction }) => [id, subfunction.name]));
    const generalNames = new Map(general.map(({ id, name, function: { name: work } }) => [id, name || work]));
    return (one) =>
      ('subfunctionId' in one ? generalNames.get(one.subfunctionId) : ownNames.get(one.customerSubfunctionId)) ?? '';
  }

  protected goCreate(): Promise<unknown> {
    return this.doors.open(createJob, {});
  }

  protected showJobShifts({ id: jobId, contractType, jobType, ...job }: JobOverviewCardInput): Promise<unknown> {
    const { goToBlanketVacancyDetail } = this.ctrl.navManager.customer;
    if (job.contractId) return goToBlanketVacancyDetail({ type: 'contract', contractId: job.contractId });
    if (jobType === blanketVacancy)
      return goToBlanketVacancyDetail({ type: 'vacancy', vacancyId: jobId, vacancyType: job.vacancyType });
    return this.doors.open(jobShifts, { jobId, freelance: contractType === 'Freelance' });
  }

  protected showJobCandidates({ id, contractId, contractType, jobType }: JobOverviewCardInput): Promise<unknown> {
    const { goToBlanketJobCandidates } = this.ctrl.navManager.customer;
    if (contractId) return goToBlanketJobCandidates({ type: 'blanketContracts', blanketContractIds: [contractId] });
    if (jobType === blanketVacancy)
      return goToBlanketJobCandidates({ type: 'blanketVacancy', blanketVacancy: { blanketVacancyId: id } });
    return this.doors.open(jobCandidates, { jobId: id, freelance: contractType === 'Freelance' });
  }
}
