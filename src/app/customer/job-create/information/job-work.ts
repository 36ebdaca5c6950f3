import { computed, DestroyRef, inject, Injectable, signal } from '@angular/core';
import { firstValueFrom, type Observable } from 'rxjs';
import type { ApiFunction } from '#api/core/models/references';
import { CustomerContractType } from '#core/common/work/customer-contract-type';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { JobTarget } from '#core/common/work/job-kinds';
import { getContractIntention } from '#core/user/contract-intention';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import { SharedFunctionsService } from '#domain/master-data/shared-functions-service';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedSubFunctionsInterimService } from '#domain/master-data/shared-sub-functions-interim-service';
import { isSubfunctionUsable, subfunctionStatusKey } from '#domain/subfunctions/usable-subfunction';
import type { Job } from '#domain/jobs/job';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import type { SelectorItem, SelectorOptions } from '#shared/dialogs/selector/selector-types';
import { JobCreateController } from '../wizard/job-create-controller';
import { JobSwitchIntentComponent } from './job-switch-intent-component';
import { selectableStatutes } from './selectable-statutes';
import { type JobSubfunction, SelectedSubfunctionService } from './selected-subfunction-service';

type JobFunction = ApiFunction & { readonly contractType: CustomerContractType };

const { Interim, Freelance, InterimAndFreelance } = CustomerContractType;
const volunteering = '000';

/** What the work is: the kinds that the customer has, by contract, and what a choice changes in the job. */
@Injectable()
export class JobWork {
  private readonly ctrl = inject(JobCreateController);
  private readonly destroyed = inject(DestroyRef);
  private readonly freelanceWork = inject(SharedSubFunctionsFreelanceService);
  private readonly functionsService = inject(SharedFunctionsService);
  private readonly interimWork = inject(SharedSubFunctionsInterimService);
  private readonly modals = inject(BrxModalService);
  private readonly selectedSubfunction = inject(SelectedSubfunctionService);
  private readonly selector = inject(BrxSelectorService);
  private readonly draft = this.ctrl.draft;
  private readonly filterService = this.ctrl.contractTypeFilterService;

  /** Whether the customer chooses between temps and freelancers at all. */
  readonly isSupported = signal(false);
  readonly filter = signal(this.filterService.getSnapshotFilter());
  readonly isFreelance = computed(() => this.isSupported() && this.filter() === Freelance);
  /** The other questions depend on that choice, so they come after it. */
  readonly isOpen = computed(() => !this.isSupported() || !!this.filter());
  /** While it is read whether the customer may hire the kind of people whom they have just chosen. */
  readonly isChoosing = signal(false);

  private readonly intention = signal<CustomerContractType | undefined>(undefined);
  private readonly allFunctions = signal<readonly JobFunction[]>([]);
  private readonly allSubfunctions = signal<readonly JobSubfunction[]>([]);
  private readonly isOffered = computed(() => {
    const wanted = this.isSupported() ? this.filter() : Interim;
    return ({ contractType }: { readonly contractType: CustomerContractType }) => contractType === wanted;
  });
  private readonly functions = computed(() => this.allFunctions().filter(this.isOffered()));
  private readonly subfunctions = computed(() => this.allSubfunctions().filter(this.isOffered()));

  readonly chosenFunction = computed(() => this.functions().find(({ id }) => id === this.draft.job().function));
  readonly chosenSubfunction = computed(() =>
    this.subfunctions().find(({ id }) => id === this.draft.job().subfunction),
  );
  /** Nobody has to confirm the job sheet for people of the pool, or where there are none. */
  readonly needsNoSheet = computed(() => this.draft.didSelectFavorite() || !this.ctrl.features['wpf']);
  readonly subfunctionName = computed(() => {
    const work = this.chosenSubfunction();
    const detail = work && this.detailOf(work, this.intention() === InterimAndFreelance);
    return [work?.name, detail].filter(Boolean).join(' - ');
  });

  async load(): Promise<void> {
    const { customer, features } = this.ctrl;
    const mayBeFreelance = features['freelance'] && !this.draft.isJobDay();
    // A job that is out keeps its work, also when the company no longer offers it.
    const { id: jobId, subfunction } = this.draft.job();
    const own = jobId > 0 ? [subfunction] : [];
    const ids = new Set([...customer.subfunctions.map(({ id }) => id), ...own]);
    const [isSupported, interim, freelance, functions] = await Promise.all([
      mayBeFreelance && read(this.filterService.isSupported$, false),
      firstValueFrom(this.interimWork.getInterimSubFunctionsById([...ids])),
      mayBeFreelance ? firstValueFrom(this.freelanceWork.getAllFreelanceSubfunctions()) : [],
      read(this.functionsService.getAllFunctions(), []),
    ]);
    const subfunctions: JobSubfunction[] = [
      ...interim.map((work) => ({ ...work, contractType: Interim })),
      ...freelance
        .filter(({ id, isEnabled }) => isSupported && (isEnabled || own.includes(id)))
        .map((work) => ({ ...work, contractType: Freelance })),
    ].map((work) => ({ ...work, name: work.name || `${this.ctrl._('tk.general.missingTranslation')} [${work.id}]` }));
    this.allSubfunctions.set(subfunctions);
    this.allFunctions.set(
      [Interim, Freelance].flatMap((contractType) =>
        functions
          .filter(({ id }) => subfunctions.some((work) => work.functionId === id && work.contractType === contractType))
          .map((one) => ({ ...one, contractType })),
      ),
    );
    // It has just been read with the customer.
    const { customerProfile } = customer;
    this.intention.set(features['freelance'] && customerProfile ? getContractIntention(customerProfile) : undefined);
    this.isSupported.set(!!isSupported);
    this.takeUpJob();
  }

  /** Settles the kind of contract where it is clear: by the job's work, or because the customer only hires one kind. */
  private takeUpJob(): void {
    const { job, jobFlowType } = this.draft.values();
    // The same work can be known under both kinds of contract.
    const same = this.allSubfunctions().filter(({ id }) => id === job.subfunction);
    const known =
      same.find(({ contractType }) => (contractType === Freelance) === job.hasCheckedFreelanceRisk) ?? same[0];
    const intention = this.intention();
    const preset = known?.contractType ?? (intention === InterimAndFreelance ? undefined : intention);
    const isOut =
      jobFlowType === JobCreateFlow.editInterimJob || jobFlowType === JobCreateFlow.editFixedFreelanceVacancy;
    if (isOut) this.filter.set(preset);
    if (this.isSupported() && !this.filter() && preset) void this.chooseType(preset);
    else this.settleSubfunction();
  }

  /** Gives whether the customer may look for such people. Who starts with them is led through what is missing. */
  async chooseType(type: CustomerContractType): Promise<boolean> {
    const before = this.filter();
    if (type === before) return true;
    this.isChoosing.set(true);
    const mayHire = await this.mayHire(type).finally(() => this.isChoosing.set(false));
    if (!mayHire || this.destroyed.destroyed) return false;
    this.filterService.setFilter(type);
    this.filter.set(type);
    if (before) this.forgetWork();
    this.settleSubfunction();
    return true;
  }

  private async mayHire(type: CustomerContractType): Promise<boolean> {
    const profile = await read(this.ctrl.getCurrentCustomerProfileSetting(type), undefined);
    if (!profile) return false;
    if (!profile.hasIntention) {
      const answer = await this.modals.openBottomModal<{ completed: boolean }>(JobSwitchIntentComponent, {
        contractType: type,
      });
      if (!answer?.completed) return false;
    }
    return read(this.ctrl.checkIfProfileIsReadyAndShowModal(type), false);
  }

  private forgetWork(): void {
    const nothing = { function: undefined, subfunction: undefined, functionname: '', isJobsheetValid: false };
    this.draft.change((job) => Object.assign(job, nothing, { hasCheckedFreelanceRisk: false }));
  }

  async openSelectorFunctions(): Promise<boolean> {
    const { functions, subfunctions } = this.ctrl.customer;
    const usable = subfunctions.filter(isSubfunctionUsable).map(({ functionId }) => functionId);
    const reason = this.ctrl._('createVaca.function.disabled.noactivesubfx');
    const disabledOptions = this.isFreelance()
      ? []
      : functions.filter(({ id }) => !usable.includes(id)).map(({ id }) => ({ id, reason }));
    const sectors = [...new Set(this.functions().map(({ sector }) => sector?.name ?? ''))];
    const list = sectors.flatMap((name): SelectorItem[] => [
      { name, header: true },
      ...this.functions().filter(({ sector }) => (sector?.name ?? '') === name),
    ]);
    const id = await this.choose('tk.function', list, this.draft.job().function, disabledOptions, {
      title: this.ctrl._('createjob.functionmissing.title'),
      descr: this.ctrl._('createjob.functionmissing.descr'),
      buttonText: this.ctrl._('createjob.functionmissing.addfunction'),
    });
    const chosen = this.functions().find((one) => one.id === id);
    if (!chosen || id === this.draft.job().function) return false;
    this.takeFunction(chosen);
    return true;
  }

  async openSelectorSubFunctions(): Promise<boolean> {
    const list = this.subfunctions()
      .filter(({ functionId }) => functionId === this.draft.job().function)
      .map((work) => ({ ...work, note: this.detailOf(work, false) }));
    const disabledOptions = this.ctrl.customer.subfunctions
      .filter((work) => !this.isFreelance() && !isSubfunctionUsable(work))
      .map((work) => ({ id: work.id, reason: this.ctrl._(subfunctionStatusKey(work)) }));
    const id = await this.choose('tk.subfunction', list, this.draft.job().subfunction, disabledOptions, {
      title: this.ctrl._('createjob.subfunctionmissing.title'),
      descr: this.ctrl._('createjob.subfunctionmissing.descr'),
      buttonText: this.ctrl._('createjob.subfunctionmissing.addsubfunction'),
    });
    const chosen = this.subfunctions().find((one) => one.id === id);
    if (!chosen || id === this.draft.job().subfunction) return false;
    this.takeSubfunction(chosen);
    return true;
  }

  /** The way to kinds of work that the customer hasn't got yet leads out of the wizard. */
  private async choose(
    title: string,
    list: readonly SelectorItem[],
    current: number | undefined,
    disabledOptions: SelectorOptions['disabledOptions'],
    footer: SelectorOptions['footer'],
  ): Promise<number | undefined> {
    const canAdd = !this.isFreelance() && this.ctrl.features['wpf'];
    const options = { showSearch: list.length > 10, disabledOptions, ...(canAdd && { footer }) };
    const { choice, role } = await this.selector.open(this.ctrl._(title), list, current, options);
    if (role === 'footer') await this.ctrl.leaveFor(CustomerRoutes.createsfx);
    return choice?.id as number | undefined;
  }

  private takeFunction(chosen: JobFunction): void {
    const isVolunteering = this.ctrl.customer.functions.find(({ id }) => id === chosen.id)?.pc === volunteering;
    this.draft.change((job) => {
      Object.assign(job, {
        function: chosen.id,
        functionname: chosen.name ?? '',
        volunteerjob: isVolunteering,
        nomedicalreq: false,
        shouldbedriver: false,
      } satisfies Partial<Job>);
      job.target = isVolunteering ? JobTarget.Volunteer : JobTarget.Normal;
      if (isVolunteering) job.studentjob = false;
    });
    this.settleSubfunction();
  }

  /** The job's own, else the first that the customer may use. */
  private settleSubfunction(): void {
    const { job } = this.draft.values();
    if (!job.function) return;
    const offered = this.subfunctions().filter(({ functionId }) => functionId === job.function);
    const unusable = this.ctrl.customer.subfunctions.filter((work) => !isSubfunctionUsable(work)).map(({ id }) => id);
    const own = offered.find(({ id }) => id === job.subfunction);
    const next = own ?? offered.find(({ id }) => this.isFreelance() || !unusable.includes(id));
    if (next) this.takeSubfunction(next);
    else if (this.allSubfunctions().length)
      this.draft.change((changed) => Object.assign(changed, { subfunction: undefined } satisfies Partial<Job>));
  }

  private takeSubfunction(work: JobSubfunction): void {
    this.selectedSubfunction.selectedSubFunction$$.next(work);
    const isFreelance = work.contractType === Freelance;
    const isOther = work.id !== this.draft.job().subfunction;
    this.draft.change((job) => {
      job.subfunction = work.id;
      if (isOther) {
        job.isJobsheetValid = this.needsNoSheet();
        // Both were said of the other work.
        job.hasCheckedFreelanceRisk = false;
        job.acknowledgedSimilarWork = undefined;
        const { normal, flex, student } = selectableStatutes(job, this.ctrl.customer, this.ctrl.features);
        Object.assign(job, { allownormal: normal, allowflex: flex, allowstudent: student } satisfies Partial<Job>);
      }
      if (isFreelance) job.isJobsheetValid = false;
      else job.hasCheckedFreelanceRisk = false;
    });
  }

  private detailOf({ id, contractType }: JobSubfunction, withType: boolean): string {
    const own = this.ctrl.customer.subfunctions.find((work) => work.id === id);
    const category = own?.category && own.wtCategoryDescription;
    const type = this.ctrl._(contractType === Freelance ? 'tk.freelance' : 'tk.subfunctionSelector.note.interim');
    return [category, withType && type].filter(Boolean).join(' - ');
  }
}

/** Kinds of contract that a country lacks end without an answer. */
function read<T, Default>(answer: Observable<T>, defaultValue: Default): Promise<T | Default> {
  return firstValueFrom(answer, { defaultValue });
}
