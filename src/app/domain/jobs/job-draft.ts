import { computed, Injectable, type Signal, signal } from '@angular/core';
import { isPastDay } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import type { CustomerPage } from '#core/common/app/navigation-kinds';
import { deepCopy, sum } from '#core/common/values/values';
import type { Candidate } from '#core/models/candidate';
import type { JobShift } from '#core/models/job-shift';
import type { BlanketJobInfo, BlanketRoster } from '../vacancies/blanket-job';
import type { FixedFreelanceVacancy } from '../vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { Job } from './job';
import type { JobCreateFlow } from './job-create-steps';
import { hasOverlappingShifts } from './shift-checks';
import type { VacancyTemplate } from './vacancy-templates';

/** The fields of a vacancy that a customer may still change. */
export type EditableField =
  | 'title'
  | 'description'
  | 'location'
  | 'education'
  | 'equipments'
  | 'languages'
  | 'programmingLanguages'
  | 'software'
  | 'vehicles';

export interface EditFixedFreelanceVacancyInfo {
  readonly fixedFreelanceVacancy: FixedFreelanceVacancy & { readonly functionId: number };
  readonly editableFields: Readonly<Record<EditableField, boolean>>;
  readonly showExistingOffersAreNotAffectedAlert: boolean;
}

/** Days in a row on which there is work. */
export interface JobPeriod {
  readonly startat: Date;
  readonly endat: Date;
  readonly single: boolean;
}

export interface JobCreateStepConfigs {
  readonly selectVacancyTemplate: {
    readonly templates: readonly VacancyTemplate[];
    readonly needsToSelectVacancyTemplate: boolean;
  };
  /** A day that the page with the dates adds once. */
  readonly selectdates: { readonly selectedDay?: Date };
  /** Whether the customer's defaults have been applied. */
  readonly jobinfo: { readonly hasSetAutoBackupSettings: boolean; readonly hasSetInstantContractSettings: boolean };
}

interface JobCreateStepHelpers {
  readonly selectDates: { readonly hasAddedDay: boolean; readonly hasSelectedJobType: boolean };
}

export interface JobDraftValues {
  readonly job: Readonly<Job>;
  readonly jobFlowType?: JobCreateFlow;
  readonly jobType?: 'fixed' | 'blanket';
  /** Where the customer came from. */
  readonly origin?: CustomerPage;
  readonly days: readonly Date[];
  readonly periods: readonly JobPeriod[];
  /** Whom the job is for. Nobody: everybody. */
  readonly selectedFavorites: readonly Candidate[];
  /** Those that an available candidate was chosen for. */
  readonly selectedShifts: readonly JobShift[];
  readonly blanketJobInfo?: BlanketJobInfo;
  /** Weekly hours that nobody has looked at yet. */
  readonly enteredRoster?: BlanketRoster;
  readonly editFixedFreelanceVacancyInfo?: EditFixedFreelanceVacancyInfo;
  /** The job that goes on, or -1. Of freelancers the contracts go on that they bring. */
  readonly prolongJobId: number;
  readonly isFixedFreelanceProlong: boolean;
  readonly prolongJobSubfunctionId?: number;
  readonly isFavoriteJob: boolean;
  /** 0 is none. */
  readonly selectedTeam: number;
  readonly instantContractIsOnAsSelectedByUser: boolean;
  readonly autoBackupContractIsOnAsSelectedByUser: boolean;
  /** What the backend last said of the job. */
  readonly jobValidationRes?: object;
  readonly stepConfigs: JobCreateStepConfigs;
  readonly stepHelpers: JobCreateStepHelpers;
  readonly jobSteps: number;
  /** The first is 1. */
  readonly currentStepVal: number;
}

/** The job that a customer is making, changing or offering. One at a time; every way in begins with `reset`. */
@Injectable({ providedIn: 'root' })
export class JobDraft {
  private readonly state = signal(emptyDraft());
  readonly values = this.state.asReadonly();

  readonly job = this.field('job');
  readonly jobFlowType = this.field('jobFlowType');
  readonly jobType = this.field('jobType');
  readonly origin = this.field('origin');
  readonly days = this.field('days');
  readonly periods = this.field('periods');
  readonly selectedFavorites = this.field('selectedFavorites');
  readonly selectedShifts = this.field('selectedShifts');
  readonly blanketJobInfo = this.field('blanketJobInfo');
  readonly enteredRoster = this.field('enteredRoster');
  readonly editFixedFreelanceVacancyInfo = this.field('editFixedFreelanceVacancyInfo');
  readonly prolongJobId = this.field('prolongJobId');
  readonly isFixedFreelanceProlong = this.field('isFixedFreelanceProlong');
  readonly prolongJobSubfunctionId = this.field('prolongJobSubfunctionId');
  readonly isFavoriteJob = this.field('isFavoriteJob');
  readonly selectedTeam = this.field('selectedTeam');
  readonly instantContractIsOnAsSelectedByUser = this.field('instantContractIsOnAsSelectedByUser');
  readonly autoBackupContractIsOnAsSelectedByUser = this.field('autoBackupContractIsOnAsSelectedByUser');
  readonly jobValidationRes = this.field('jobValidationRes');
  readonly stepConfigs = this.field('stepConfigs');
  readonly stepHelpers = this.field('stepHelpers');
  readonly jobSteps = this.field('jobSteps');
  readonly currentStepVal = this.field('currentStepVal');

  readonly didSelectFavorite = computed(() => this.selectedFavorites().length > 0);
  readonly selectedFavoriteIds = computed(() =>
    this.didSelectFavorite() ? this.selectedFavorites().map(({ id }) => id) : [-1],
  );
  readonly favoriteSelected = computed(() => this.selectedFavoriteIds().some((id) => id > 0));
  readonly moreShiftsThanFavorites = computed(() => {
    const people = sum(this.job().shifts, ({ nr = 0 }) => nr);
    return this.didSelectFavorite() && people < this.selectedFavorites().length;
  });
  readonly isAvailabilityJob = computed(() => this.job().type === JobType.Availability);
  readonly isJobDay = computed(() => Job.isJobday(this.job()));

  reset(values: Partial<JobDraftValues> = {}): void {
    this.state.set({ ...emptyDraft(), ...values });
  }

  set(values: Partial<JobDraftValues>): void {
    this.state.update((state) => ({ ...state, ...values }));
  }

  /** Changes a copy of the job, with its lists, so that a screen that shows it hears of the change. */
  change(edit: (job: Job) => void): void {
    const { customer, ...fields } = this.job();
    const job: Job = Object.assign(Job.emptyJob(), deepCopy(fields), { customer });
    edit(job);
    this.set({ job });
  }

  /** On a form that was left open overnight. */
  hasPassedDays(): boolean {
    const { job, jobType, blanketJobInfo } = this.values();
    if (jobType === 'blanket') return !!blanketJobInfo && isPastDay(blanketJobInfo.startDate);
    return job.shifts.some(({ at }) => isPastDay(at));
  }

  /** There is a place for each of them, until the customer says otherwise. */
  choosePeople(selectedFavorites: readonly Candidate[]): void {
    const nr = selectedFavorites.length;
    if (nr && nr !== this.selectedFavorites().length)
      this.change((job) => (job.shifts = job.shifts.map((shift) => ({ ...shift, nr }))));
    this.set({ selectedFavorites });
  }

  /** The customer's wish, wherever the job can have it. */
  settleInstantContract(): void {
    const isWanted = this.instantContractIsOnAsSelectedByUser() || !!this.job().isInstantContract;
    const isShort = this.jobType() !== 'blanket';
    this.change((job) => (job.isInstantContract = isWanted && isShort && canBeInstant(job)));
  }

  private field<Name extends keyof JobDraftValues>(name: Name): Signal<JobDraftValues[Name]> {
    return computed(() => this.state()[name]);
  }
}

/** Who accepts such a job has all its days at once: the hours have to be known, and nobody can work two at a time. */
export function canBeInstant({ type, shifts }: Pick<Job, 'type' | 'shifts'>): boolean {
  return type !== JobType.Availability && !hasOverlappingShifts(shifts);
}

function emptyDraft(): JobDraftValues {
  return {
    job: Job.emptyJob(),
    days: [],
    periods: [],
    selectedFavorites: [],
    selectedShifts: [],
    prolongJobId: -1,
    isFixedFreelanceProlong: false,
    isFavoriteJob: false,
    selectedTeam: 0,
    instantContractIsOnAsSelectedByUser: false,
    autoBackupContractIsOnAsSelectedByUser: false,
    stepConfigs: {
      selectVacancyTemplate: { templates: [], needsToSelectVacancyTemplate: false },
      selectdates: {},
      jobinfo: { hasSetAutoBackupSettings: false, hasSetInstantContractSettings: false },
    },
    stepHelpers: { selectDates: { hasAddedDay: false, hasSelectedJobType: false } },
    jobSteps: 4,
    currentStepVal: 1,
  };
}
