import { inject, Injectable } from '@angular/core';
import { addOutline, closeOutline, copyOutline, documentTextOutline, locationOutline } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import type { NegoStatus } from '#core/common/work/nego-status';
import { flagToBoolean } from '#core/common/wire/wire-flags';
import { quietly } from '#core/errors/quietly';
import { EventService } from '#core/events/event-service';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import type { Candidate } from '#core/models/candidate';
import { Doors } from '#core/navigation/doors';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { CustomerController } from '#domain/customers/customer-controller';
import { CustJobService } from '#domain/jobs/cust-job-service';
import { JobCreateFlow } from '#domain/jobs/job-create-steps';
import type { EditFixedFreelanceVacancyInfo } from '#domain/jobs/job-draft';
import type { VacancyTemplate } from '#domain/jobs/vacancy-templates';
import { SharedSubFunctionsFreelanceService } from '#domain/master-data/shared-sub-functions-freelance-service';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { editJob } from '#shared/doors/customer/job-create';
import { ContractTypeFilterService } from './contract-type-filter-service';
import { JobCreateController } from './job-create-controller';
import type { JobDefaultValues } from './job-start';

interface CreateButton {
  readonly text: string;
  readonly icon: string;
  readonly open: () => Promise<void>;
}

/** Where every button begins that makes or changes a job. */
@Injectable({ providedIn: 'root' })
export class JobFlowService {
  private readonly actionSheetService = inject(ActionSheetService);
  private readonly contractTypeFilterService = inject(ContractTypeFilterService);
  private readonly customerContoller = inject(CustomerController);
  private readonly doors = inject(Doors);
  private readonly events = inject(EventService);
  private readonly fixedFreelanceService = inject(SharedVacancyFixedFreelanceService);
  private readonly freelanceSubfunctions = inject(SharedSubFunctionsFreelanceService);
  private readonly jobCreateCtrl = inject(JobCreateController);
  private readonly jobService = inject(CustJobService);
  private readonly platformService = inject(BrxPlatformService);
  private readonly draft = this.jobCreateCtrl.draft;

  readonly selectedFavorites = this.draft.selectedFavorites;

  async createNewVacancy(defaults?: JobDefaultValues): Promise<void> {
    this.begin(JobCreateFlow.createVaca);
    await this.jobCreateCtrl.goCreateVacancy(defaults);
  }

  async createNewVacancyFromTemplate(
    templates: readonly VacancyTemplate[],
    defaults?: JobDefaultValues,
  ): Promise<void> {
    this.begin(JobCreateFlow.createVaca);
    await this.jobCreateCtrl.goSelectTemplate(templates, defaults);
  }

  async createNewJobday(): Promise<void> {
    this.begin(JobCreateFlow.createVaca);
    await this.jobCreateCtrl.goCreateJobday();
  }

  /** Without people the customer chooses them first. */
  async createDirectOffer(selectedFavorites: readonly Candidate[] = []): Promise<void> {
    this.draft.set({ jobFlowType: JobCreateFlow.createDirectOffer });
    this.draft.choosePeople(selectedFavorites);
    await this.contractTypeFilterService.setFilterForCandidate(selectedFavorites.map(({ id }) => id));
    await this.jobCreateCtrl.goSendOffer();
  }

  async editJob(jobId: number): Promise<void> {
    this.begin(JobCreateFlow.editInterimJob);
    await this.doors.show(editJob, { jobId });
  }

  /** One shift of a job, or what a candidate was offered or has agreed to. */
  async editShift(
    jobId: number,
    shiftId: number,
    negotiationStatus?: NegoStatus,
    negotiationId?: number,
    isFromPlanning = false,
    isEditOffered = false,
  ): Promise<{ readonly changed: boolean } | undefined> {
    this.jobCreateCtrl.cleanupEverything();
    return this.jobCreateCtrl.doEditShift(
      jobId,
      shiftId,
      negotiationStatus,
      negotiationId,
      isFromPlanning,
      isEditOffered,
    );
  }

  /** Opens nothing for a kind of work that freelancers no longer do. */
  async editFixedFreelanceVacancy(
    vacancyId: number,
    editableFields: EditFixedFreelanceVacancyInfo['editableFields'],
    showExistingOffersAreNotAffectedAlert: boolean,
  ): Promise<void> {
    const [vacancy] = await Promise.all([
      firstValueFrom(this.fixedFreelanceService.fetchFixedFreelanceVacancyInfoById(vacancyId)),
      this.jobCreateCtrl.getCustomer(),
    ]);
    const ids = [vacancy.subfunctionId];
    const [work] = await firstValueFrom(this.freelanceSubfunctions.getFreelanceSubfunctionsById(ids));
    if (!work) return;
    this.jobCreateCtrl.cleanupEverything();
    await this.jobCreateCtrl.goEditFixedFreelanceVacancy(
      { ...vacancy, functionId: work.functionId },
      editableFields,
      showExistingOffersAreNotAffectedAlert,
    );
  }

  async openCreateJobActionSheet(hideOfferAndJobday = false, defaults?: JobDefaultValues): Promise<void> {
    this.events.publish(AppEvent.loadingShow);
    const buttons = await this.makeCreateButtonsHomescreen(hideOfferAndJobday, defaults).finally(() => {
      this.events.publish(AppEvent.loadingHide);
    });
    this.jobCreateCtrl.cleanupEverything();
    const { data: chosen } = await this.actionSheetService.openActionSheet({
      header: this.jobCreateCtrl._('tk.create'),
      buttons: [
        ...buttons.map(({ text, icon }, data) => ({ text: this.jobCreateCtrl._(text), icon, data })),
        { text: this.jobCreateCtrl._('tk.cancel'), icon: closeOutline, role: 'cancel' },
      ],
    });
    await buttons[chosen as number]?.open();
  }

  async makeCreateButtonsHomescreen(
    hideOfferAndJobday = false,
    defaults?: JobDefaultValues,
  ): Promise<readonly CreateButton[]> {
    const [templates = [], hasJobDays] = await Promise.all([
      quietly(this.jobService.getVacanciesTemplates(this.jobCreateCtrl.customer.id)),
      !hideOfferAndJobday && !this.platformService.isRavola() && quietly(this.customerContoller.hasJobDaysSupport()),
      this.jobCreateCtrl.getCustomer(),
    ]);
    const hasPool = !hideOfferAndJobday && flagToBoolean(this.jobCreateCtrl.customer.hasfavs);
    const buttons: readonly (CreateButton | false)[] = [
      { text: 'create.action.new', icon: addOutline, open: () => this.createNewVacancy(defaults) },
      templates.length > 0 && {
        text: 'create.action.old',
        icon: copyOutline,
        open: () => this.createNewVacancyFromTemplate(templates, defaults),
      },
      hasPool && { text: 'create.action.offer', icon: documentTextOutline, open: () => this.createDirectOffer() },
      !!hasJobDays && { text: 'create.action.jobday', icon: locationOutline, open: () => this.createNewJobday() },
    ];
    return buttons.filter((button) => button !== false);
  }

  /** A job for people who are chosen already: a new one, or one like an earlier job. */
  async showNewJobExistingJobActionSheet(favorites: readonly Candidate[]): Promise<{ readonly isCancelled: boolean }> {
    this.jobCreateCtrl.cleanupEverything();
    const { role } = await this.jobCreateCtrl.showActionSheetNewExistingJob();
    if (role === 'existingJob') this.jobCreateCtrl.setTemplateChoice({ needsToSelectVacancyTemplate: true });
    if (role === 'newJob' || role === 'existingJob') await this.createDirectOffer(favorites);
    return { isCancelled: role === 'cancel' };
  }

  private begin(jobFlowType: JobCreateFlow): void {
    this.jobCreateCtrl.cleanupEverything();
    this.draft.set({ jobFlowType });
  }
}
