import { Component, computed, inject, linkedSignal, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import { AppEvent } from '#core/common/app/app-event';
import { InstantContractType, JobTarget, JobType } from '#core/common/work/job-kinds';
import { Side } from '#core/common/app/navigation-kinds';
import { EventService } from '#core/events/event-service';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Pill } from '#design-system/pill/pill';
import { Row } from '#design-system/row/row';
import { Job } from '#domain/jobs/job';
import { SharedVacancyFixedFreelanceService } from '#domain/vacancies/freelance/shared-vacancy-fixed-freelance-service';
import { editContractDay, editFreelanceVacancy, editJob, editShift } from '#shared/doors/customer/job-create';
import { jobCandidates, jobShifts } from '#shared/doors/customer/job-manage';
import { AmountPipe } from '#shared/formats/amount-pipe';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CountPipe } from '#shared/formats/count-pipe';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { VacancyApplyToAllShiftsSetting } from '#shared/work/apply-to-all-shifts/vacancy-apply-to-all-shifts-setting';
import { InstantContractTag } from '#shared/work/badges/instant-contract-tag';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { ShareJobService } from '#customer/shared/share-job-service';
import { isFreelanceJob, JobManageController } from '../job-manage-controller';
import { addressOf, languagesOf } from '../managed-job';
import { contractDaysOf, hasPendingHours } from './contract-day';
import { FillRing } from './fill-ring';
import { hasRoom, isActive, isSought, ShiftMenu } from './shift-menu';

/** Longer lists of shifts are cut until somebody wants to see all. */
const shownShifts = 4;

/** One job: how far it is filled, its shifts, and what the customer can still change. */
@Component({
  selector: 'brx-job-manage-shifts',
  imports: [
    AmountPipe,
    Button,
    ColonPipe,
    CountPipe,
    DateFormatPipe,
    FillRing,
    Icon,
    InstantContractTag,
    Label,
    Pill,
    Row,
    ScreenFrame,
    ShiftHoursComponent,
    TranslatePipe,
    VacancyApplyToAllShiftsSetting,
  ],
  templateUrl: './job-shifts-page.html',
  styleUrl: './job-shifts-page.scss',
})
export class JobShiftsPage extends BasePage {
  readonly screenName = 'Job-shifts';
  override readonly route = 'customer/job-manage/shifts';
  override readonly ctrl = inject(JobManageController);
  private readonly alertService = inject(BrxAlertService);
  private readonly doors = inject(Doors);
  private readonly freelanceVacancies = inject(SharedVacancyFixedFreelanceService);
  private readonly shareJobService = inject(ShareJobService);
  private readonly shiftMenu = inject(ShiftMenu);

  private readonly input = inputOf(jobShifts);
  protected readonly freelance = isFreelanceJob(this.input);
  protected readonly job = computed(() => this.ctrl.jobWith(this.input?.jobId));
  protected readonly sending = action();

  protected readonly isJobDay = computed(() => Job.isJobday(this.job()));
  protected readonly isVolunteerJob = computed(() => Job.isVolunteerJob(this.job()));
  protected readonly isForStudents = computed(() => this.job()?.target === JobTarget.Student);
  protected readonly isInstant = computed(() => this.job()?.instantcontracttype !== InstantContractType.None);
  protected readonly address = computed(() => addressOf(this.job()!, this.ctrl.brxApp.getCurrentCountry()));
  protected readonly languages = computed(() => languagesOf(this.job()!, this.ctrl.customer));

  protected readonly showMore = signal(false);
  protected readonly hasMore = computed(() => this.job()!.shifts.length > shownShifts);
  protected readonly shifts = computed(() => {
    const { shifts } = this.job()!;
    return this.showMore() ? shifts : shifts.slice(0, shownShifts);
  });

  private readonly isTouched = computed(() => !!this.job()?.offered || !!this.job()?.accepted);
  protected readonly canCloseOrEdit = computed(() => {
    const { revokeoffer, edithire } = this.ctrl.features;
    return !!this.job()?.canclosejob && ((revokeoffer && edithire) || !this.isTouched());
  });
  protected readonly canDelete = computed(
    () => !this.freelance && !this.isTouched() && !this.job()?.pastday && this.input?.side !== Side.left,
  );
  protected readonly canEdit = computed(() => this.freelance || (!this.job()?.accepted && this.canCloseOrEdit()));
  protected readonly canShare = computed(() => {
    const job = this.job();
    return !!job?.shifts.some(isSought) && (job.accepted ?? 0) < (job.wanted ?? 0) && !!job.isSearch;
  });
  protected readonly hasJobRestrictions = linkedSignal(() => !!this.job()?.applyToAllDays);

  constructor() {
    super();
    inject(EventService)
      .on(AppEvent.customerFixedFreelanceVacancyEdit)
      .pipe(takeUntilDestroyed())
      .subscribe(() => void this.load());
  }

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener(); // A reload has lost it.
    const { jobId } = this.input;
    return this.freelance ? this.ctrl.getFreelanceCandidates(jobId) : this.ctrl.getJobShifts(jobId);
  }

  protected hasPendingChanges({ id }: JobShift): boolean {
    return hasPendingHours(this.job()!, id!);
  }

  // The whole job

  protected showJobCandidates(): Promise<unknown> {
    return this.doors.open(jobCandidates, this.input!);
  }

  protected shareJob(): Promise<void> {
    const { id, shifts } = this.job()!;
    const days = shifts.filter(isSought).map(({ at }) => at);
    const job = { id, isFreelance: this.freelance, isJobday: this.isJobDay(), days };
    return this.sending.run(() => this.shareJobService.shareJob(job));
  }

  protected editJob(): Promise<void> {
    const contractType = this.freelance ? 'Freelance' : 'Interim';
    return this.sending.run(
      () => firstValueFrom(this.ctrl.checkIfProfileIsReadyAndShowModal(contractType), { defaultValue: false }),
      (isReady) => isReady && this.openEditor(),
    );
  }

  private openEditor(): Promise<unknown> {
    const { id } = this.job()!;
    if (!this.freelance) return this.doors.open(editJob, { jobId: id });
    const isUntouched = !this.isTouched();
    return this.doors.open(editFreelanceVacancy, {
      vacancyId: id,
      editable: {
        title: isUntouched,
        description: isUntouched,
        location: isUntouched,
        education: true,
        equipments: true,
        languages: true,
        programmingLanguages: true,
        software: true,
        vehicles: true,
      },
      hasOffers: !isUntouched,
    });
  }

  protected async deleteJob(): Promise<void> {
    const message = this.isJobDay() ? 'jobManage.softdeletejobday' : 'jobManage.softdeletejob';
    if (!(await this.alertService.isSureToDelete({ message }))) return;
    await this.sending.run(
      () => this.ctrl.jService.softDeleteJob(this.job()!.id),
      () => this.goBack(),
    );
  }

  protected async closeJobConfirmation(): Promise<void> {
    const message = this.isJobDay() ? 'Job.CloseJobday.Confirmation' : 'Job.CloseJob.Confirmation';
    // It asks whether anybody is still wanted, so the yes keeps the job open.
    if (await this.alertService.isSure({ message, no: 'tk.yes', yes: 'Job.CloseJob.close' })) await this.closeJob();
  }

  private closeJob(): Promise<void> {
    const { id } = this.job()!;
    if (!this.freelance)
      return this.sending.run(
        () => this.ctrl.jService.closeJobs([id]),
        () => this.load(),
      );
    return this.sending.run(
      () => this.freelanceVacancies.closeFixedVacancy(id),
      () => {
        void this.ctrl.showToast('jobmanage.jobClosed', true);
        return this.goRoot();
      },
    );
  }

  protected inviteNonFavorites(): Promise<void> {
    return this.sending.run(
      () => this.ctrl.inviteNonFavorites(this.freelance),
      () => this.ctrl.showInvited(),
    );
  }

  protected disableShiftRestrictions(): Promise<void> {
    return this.sending.run(
      () => this.freelanceVacancies.disableApplyToAllDays(this.ctrl.customer.id, this.job()!.id),
      () => this.hasJobRestrictions.set(false),
    );
  }

  // Single shifts

  protected readonly isSought = isSought;

  protected hasMenu(shift: JobShift): boolean {
    if (!isActive(shift) || this.job()!.type === JobType.Availability || !this.canCloseOrEdit()) return false;
    return this.freelance ? !!contractDaysOf(this.job()!, shift.id!).length : hasRoom(shift);
  }

  protected async openMenu({ id }: JobShift): Promise<void> {
    const choice = await this.shiftMenu.choose({ canDelete: !this.freelance });
    if (choice === 'delete') await this.deleteShift(id!);
    else if (choice === 'edit') await (this.freelance ? this.editDay(id!) : this.editShift(id!));
  }

  private async editShift(shiftId: number): Promise<void> {
    const result = await this.doors.open(editShift, { jobId: this.job()!.id, shiftId });
    if (result?.changed) await this.showUpdate();
  }

  private async editDay(vacancyDayId: number): Promise<void> {
    const contractDay = await this.shiftMenu.chooseWhose(contractDaysOf(this.job()!, vacancyDayId));
    if (!contractDay) return;
    if (await this.doors.open(editContractDay, { contractDay })) await this.showUpdate();
  }

  private async showUpdate(): Promise<void> {
    await this.load();
    void this.ctrl.showToast('tk.jobManage.shifts.successfulUpdateToast', true);
  }

  /** After the last shift the customer stays here, as the empty job has still to be deleted or closed. */
  private deleteShift(shiftId: number): Promise<void> {
    const isLast = this.job()!.shifts.length === 1;
    return this.sending.run(
      () => this.ctrl.cancelShift(shiftId),
      () => {
        void this.ctrl.showToast('tk.jobManage.shifts.successfulDeleteToast', true);
        return isLast ? this.load() : this.goBack();
      },
      this.shiftMenu.sayThatItStays,
    );
  }
}
