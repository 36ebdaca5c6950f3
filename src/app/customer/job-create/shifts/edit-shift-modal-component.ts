import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { addMonths, startOfToday } from 'date-fns';
import { parseApiDate } from '#core/common/dates/dates';
import { joinName } from '#core/common/identity/join-name';
import { JobType } from '#core/common/work/job-kinds';
import { getShiftDuration } from '#core/common/dates/shift-timing';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { escapeMarkup } from '#core/errors/escape-markup';
import { Trouble } from '#core/errors/trouble';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Outdated, Refusal, succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Calendar } from '#design-system/calendar/calendar';
import { Row } from '#design-system/row/row';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import { hasStudentHours } from '#domain/profile/statute-answers';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { ModalParams } from '#shared/dialogs/modal-params';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { canWorkOn } from '../dates/day-rules';
import { JobDays } from '../dates/job-days';
import { CompanyUnits } from '../information/company-units';
import { JobCreateController } from '../wizard/job-create-controller';
import { EditShiftComponent } from './edit-shift-component';
import { hasSameHours } from './shift-list';

/** Changes a shift that is out. Gives `changed` once that is saved. */
@Component({
  selector: 'brx-editshift',
  imports: [Button, Calendar, DateFormatPipe, EditShiftComponent, Row, ScreenFrame, TranslatePipe],
  templateUrl: './edit-shift-modal-component.html',
  styles: `
    section {
      display: grid;
      gap: var(--space-3);
    }

    .day {
      display: flex;
      gap: var(--space-3);
      align-items: center;
      justify-content: space-between;
    }
  `,
})
export class EditShiftModalComponent extends BasePage {
  override readonly screenName = 'Job-edit-shift';
  override readonly ctrl = inject(JobCreateController);
  private readonly alerts = inject(BrxAlertService);
  private readonly companyUnits = inject(CompanyUnits);
  private readonly draft = this.ctrl.draft;
  private readonly jobDays = inject(JobDays);
  private readonly modals = inject(BrxModalService);
  private readonly params = inject(ModalParams).data;
  private readonly trouble = inject(Trouble);

  protected readonly isFromPlanning = !!this.params['isFromPlanning'];
  private readonly isEditOffered = !!this.params['isEditOffered'];
  protected readonly canChangeDate = !!(this.params['canEditDate'] ?? true);
  protected readonly canChangeCompanyUnit = this.isEditOffered && this.companyUnits.hasChoice;

  private readonly oldJob = this.draft.job();
  private readonly oldShift = this.oldJob.shifts[0];
  protected readonly shift = computed<JobShift>(() => this.draft.job().shifts[0]);
  protected readonly day = computed(() => parseApiDate(this.shift().at));
  protected readonly today = startOfToday();
  protected readonly lastDay = addMonths(this.today, 6);
  protected readonly canPick = signal<(day: Date) => boolean>(() => true);
  protected readonly isChoosingDay = signal(false);

  private readonly hasShiftChanges = computed(
    () => !hasSameHours(this.shift(), this.oldShift) || this.shift().nr !== this.oldShift.nr,
  );
  private readonly companyUnitChanged = computed(() => this.draft.job().companyunit !== this.oldJob.companyunit);
  protected readonly hasChanged = computed(() => this.hasShiftChanges() || this.companyUnitChanged());
  protected readonly hasPossibleHours = hasPossibleHours;
  protected readonly companyUnitName = computed(() => this.companyUnits.nameOf(this.draft.job().companyunit));
  protected readonly saving = action();

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    if (this.ctrl.isAvailabilityJob()) this.draft.change((job) => (job.type = JobType.AvailabilityWithHours));
    const [rules] = await Promise.all([
      this.canChangeDate ? this.jobDays.getRules() : undefined,
      // The fields for the hours copy the shifts as soon as they are there.
      this.ctrl.getAndSetBlockHourTiming(),
    ]);
    if (rules) this.canPick.set((day) => canWorkOn(day, rules));
  }

  protected setDate(at: Date): void {
    this.draft.change((job) => (job.shifts = job.shifts.map((shift) => ({ ...shift, at }))));
    this.draft.set({ days: [at] });
    this.isChoosingDay.set(false);
  }

  protected openSelecterCompanyUnit(): Promise<void> {
    return this.companyUnits.choose();
  }

  protected doSave(): Promise<void> {
    return this.saving.run(
      () => this.save(),
      (isSaved) => isSaved && this.modals.dismiss({ changed: true }),
      async (refusal) => {
        await this.trouble.tell(refusal);
        // The page below shows the plan as it is now.
        if (refusal instanceof Outdated) await this.modals.dismiss();
      },
    );
  }

  /** False if people think better of it. */
  private async save(): Promise<boolean> {
    await this.ctrl.demandSamePlan(this.oldShift, this.shift());
    if (!(await this.maySpendStudentHours()) || !(await this.validateShiftBeforeEdit())) return false;
    await this.doSaveShift();
    return true;
  }

  private async maySpendStudentHours(): Promise<boolean> {
    const [before, after] = [this.oldShift, this.shift()].map((shift) => getShiftDuration(shift) / 60);
    const { negotiation } = this.shift();
    if (after <= before || !negotiation || !this.features['twentyhoursstudents']) return true;
    // Whoever has no student hours needs none.
    if (this.draft.selectedFavorites().some(({ statute }) => statute && !hasStudentHours(statute))) return true;
    const { data: students = [] } = succeed(await this.ctrl.getCandidateByNegoId(negotiation));
    if (!students.length || students[0].studenthours >= after) return true;
    const lines = students.map(({ firstname, lastname }) =>
      this.ctrl.translateService.translate('sendOffer.nomorehoursleft', {
        firstname: `<b>${escapeMarkup(joinName(firstname, lastname))}</b>`,
      }),
    );
    return this.ask([...lines, this._('sendOffer.nomorehoursleftconf')]);
  }

  /** The people who work it may have reasons against the change. An offer or the planning has asked them already. */
  private async validateShiftBeforeEdit(): Promise<boolean> {
    if (this.isFromPlanning || this.isEditOffered) return true;
    const answer = await this.ctrl.jService.validateShiftBeforEedit(this.shift());
    const reasons = (answer as { data?: { reasons?: Reason[] } }).data?.reasons ?? [];
    if (answer.status === 'OK' || !reasons.length) return true;
    const lines = reasons.map(
      ({ candidate, messageText }) => `<b>${escapeMarkup(candidate)}</b><br/>${escapeMarkup(messageText)}`,
    );
    return this.ask([...lines, this._('editshift.areyousure')]);
  }

  private ask(paragraphs: readonly string[]): Promise<boolean> {
    return this.alerts.alertYesNo(paragraphs.join('<br/><br/>'));
  }

  private async doSaveShift(): Promise<void> {
    this.draft.change((job) => (job.isJobsheetValid = true));
    if (!this.ctrl.isJobInfoOK()) throw new Refusal([{ message: this._('CreateJob.PleaseFillCorrect') }]);
    const job = this.draft.job();
    succeed(await this.ctrl.jService.jobValidation(job, []));
    const companyUnit = this.companyUnitChanged() ? job.companyunit : 0;
    succeed(await this.ctrl.doSaveShiftEdit(this.shift(), companyUnit, this.hasShiftChanges(), this.isEditOffered));
  }
}

interface Reason {
  readonly candidate: string;
  readonly messageText: string;
}
