import { Component, computed, inject, signal } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { TranslatePipe } from '@ngx-translate/core';
import { isToday, parseApiDate } from '#core/common/dates/dates';
import { JobType } from '#core/common/work/job-kinds';
import { LegalValidationError } from '#core/common/wire/legal-validation-error';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { hasVariableHours } from '#core/common/dates/shift-timing';
import { quietly } from '#core/errors/quietly';
import { succeed } from '#core/transport/refusal';
import { Checkbox } from '#design-system/checkbox/checkbox';
import { FormRadioGroupComponent } from '#design-system/radio-group/form-radio-group-component';
import { Icon } from '#design-system/icon/icon';
import { Row } from '#design-system/row/row';
import { Toggle } from '#design-system/toggle/toggle';
import { CustomerController } from '#domain/customers/customer-controller';
import { JobCreateStep } from '#domain/jobs/job-create-steps';
import { hasPossibleHours } from '#domain/jobs/shift-checks';
import { Formats } from '#shared/formats/formats';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { BarredPeople } from '../favorites/barred-people';
import { FoodAcceptance } from '../overview/food-acceptance';
import { SendButtons } from '../overview/send-buttons';
import { TermsAcceptance } from '../overview/terms-acceptance';
import { SimilarWork } from '../vacancy-steps/similar-work';
import { JobStep } from '../wizard/job-step';
import { JobStepPage } from '../wizard/job-step-page';
import { Missing } from '#shared/forms/missing';
import { ChosenDays } from './chosen-days';
import { EditShiftComponent } from './edit-shift-component';
import { isEachDaySame, unsplitShift, withHoursOfFirst } from './shift-list';
import { NoInstantContract } from './no-instant-contract';

/** Minutes from midnight. */
const lateEvening = 20 * 60;
const lateNight = 23 * 60;

/** From when to when people work, and how many of them. Then the backend has a look at the job. */
@Component({
  selector: 'brx-create3',
  imports: [
    Checkbox,
    ChosenDays,
    EditShiftComponent,
    FoodAcceptance,
    FormRadioGroupComponent,
    FormsModule,
    Icon,
    JobStep,
    Missing,
    NoInstantContract,
    NumberPickerComponent,
    Row,
    TermsAcceptance,
    Toggle,
    TranslatePipe,
  ],
  templateUrl: './create-3-shifts-page.html',
  styleUrl: './create-3-shifts-page.scss',
})
export class Create3ShiftsPage extends JobStepPage {
  override readonly screenName = 'Shift-create-edit';
  private readonly barredPeople = inject(BarredPeople);
  private readonly customerController = inject(CustomerController);
  private readonly formats = inject(Formats);
  private readonly sendButtons = inject(SendButtons);
  private readonly similarWork = inject(SimilarWork);

  /** From the planning this is the last page: it sends the job. */
  protected readonly isFromPlanboard = this.draft.origin() === CustomerPage.planboard;
  protected readonly termsAccepted = signal(true);
  protected readonly providefoodAccepted = signal(true);
  protected readonly idverificationAccepted = signal(!this.features['idverification']);

  protected readonly lateEvening = lateEvening;
  private readonly canCreateAvailability = signal(false);
  protected readonly people = computed(() => ({ nr: withHoursOfFirst(this.draft.job().shifts)[0]?.nr ?? 1 }));
  /** Then people say themselves when they can come. */
  protected readonly dontKnowHours = this.draft.isAvailabilityJob;
  protected readonly candNeedsToWorkLate = computed(() => (this.draft.job().workaftermin ?? -1) >= lateEvening);
  protected readonly lateness = {
    options: [
      { value: lateEvening, label: this._('CreateJob.laterthen20h') },
      { value: lateNight, label: this._('CreateJob.laterthen23h') },
    ],
    value: Math.max(lateEvening, this.draft.job().workaftermin ?? 0),
  };
  /** Days that somebody has said they can come: only their hours go out. */
  protected readonly isForAvailableDays = this.draft.job().type === JobType.AvailabilityWithHours;
  protected readonly showDontKnowHoursToggle = computed(() => {
    const { type, shifts } = this.draft.job();
    const isOpen = type !== JobType.AvailabilityWithHours && type !== JobType.Jobday;
    const hasToday = shifts.some(({ at }) => isToday(parseApiDate(at)));
    return isOpen && !this.prolong() && this.canCreateAvailability() && !this.draft.didSelectFavorite() && !hasToday;
  });

  protected override async brxGetData(): Promise<void> {
    if (this.loaded()) return;
    this.settleShifts();
    this.ctrl.buildPeriods();
    const [hasSupport] = await Promise.all([
      quietly(this.customerController.hasAvailabilityJobSupport()),
      this.ctrl.getAndSetBlockHourTiming(),
    ]);
    this.canCreateAvailability.set(!!hasSupport);
  }

  private settleShifts(): void {
    const { job, days } = this.draft.values();
    const [first] = job.shifts;
    const isSplit = days.length === 1 && job.shifts.length > 1 && job.eachdaysame && !hasVariableHours(job.shifts);
    const shifts = isSplit ? unsplitShift(job.shifts, first) : job.shifts;
    this.draft.change((changed) => {
      changed.shifts = [...shifts];
      // Days that differ already, as those of an available candidate may, would all get the hours of the first.
      if (isSplit || !isEachDaySame(changed.shifts)) changed.eachdaysame = false;
      if (this.draft.isAvailabilityJob() && shifts.some(({ at }) => isToday(parseApiDate(at))))
        changed.type = JobType.Normal;
    });
  }

  protected chkDontKnowHoursChange(isUnknown: boolean): void {
    this.draft.change((job) => (job.type = isUnknown ? JobType.Availability : JobType.Normal));
    if (isUnknown) return;
    this.setWorkAfter(-1);
    this.ctrl.makeShifts();
  }

  protected setPeople(nr: number): void {
    this.draft.change((job) => (job.shifts = withHoursOfFirst(job.shifts).map((shift) => ({ ...shift, nr }))));
  }

  protected setWorkAfter(workaftermin: number): void {
    this.draft.change((job) => (job.workaftermin = workaftermin));
  }

  override hasPassedDays(): boolean {
    return this.draft.hasPassedDays();
  }

  override canGoNext(): boolean {
    const { shifts } = this.draft.job();
    return (
      shifts.length > 0 &&
      (!this.isFromPlanboard || this.hasPromised()) &&
      (this.dontKnowHours() || shifts.every(hasPossibleHours))
    );
  }

  private hasPromised(): boolean {
    return this.termsAccepted() && this.providefoodAccepted() && this.idverificationAccepted();
  }

  private send?: () => Promise<void>;

  override async mayGoNext(): Promise<boolean> {
    if (!(await this.check()) || !this.isHere()) return false;
    if (!this.isFromPlanboard) return true;
    this.send = await this.sendButtons.showSendButtons();
    return !!this.send;
  }

  override async goNext(): Promise<void> {
    if (this.send) await this.send();
    else await this.ctrl.navigateToStep(JobCreateStep.overview, this.prolong());
  }

  private async check(): Promise<boolean> {
    this.draft.settleInstantContract();
    if (this.dontKnowHours()) this.cleanShifts();
    else if (this.draft.isFixedFreelanceProlong()) return this.checkProlongation();
    else return this.checkJob();
    return true;
  }

  private cleanShifts(): void {
    this.draft.change((job) => {
      const unknown = { hasbreak: false, parts: [{ start: 0, stop: 0 }] };
      job.shifts = withHoursOfFirst(job.shifts).map((shift) => ({ ...shift, ...unknown }));
    });
  }

  private async checkProlongation(): Promise<boolean> {
    const barred = this.barredPeople.find(await this.ctrl.fixedFreelanceProlongValidation());
    return this.isHere() && this.barredPeople.mayGoOnWithout(barred);
  }

  /** If freelancers are already looked for, for the same work, the customer has to say that this is another job. */
  private async checkJob(): Promise<boolean> {
    const answer = await this.ctrl.doJobValidation(this.draft.job());
    const { shifts = [] } = answer as { shifts?: readonly { readonly message: string }[] };
    const isSimilar = shifts.some(({ message }) => message === LegalValidationError.SimilarWorkExists);
    if (answer.status === 'OK' || !isSimilar) return !!succeed(answer);
    const date = `${this._('CreateJob.prevJobDate')} ${this.formats.date(this.draft.job().shifts[0].at)}`;
    return this.isHere() && (await this.similarWork.acknowledge(date)) && this.checkJob();
  }

  protected editInfo(): void {
    void this.ctrl.navigateToStep(JobCreateStep.jobInfo, false, true);
  }
}
