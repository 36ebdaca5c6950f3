import { NgTemplateOutlet } from '@angular/common';
import { booleanAttribute, Component, computed, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { sortedByDay } from '#core/common/dates/dates';
import { PaymentMethod } from '#core/common/work/customer-kinds';
import { JobType } from '#core/common/work/job-kinds';
import { CustomerPage } from '#core/common/app/navigation-kinds';
import { deepCopy } from '#core/common/values/values';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Toggle } from '#design-system/toggle/toggle';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { NumberPickerComponent } from '#shared/forms/number-picker';
import { HoursPartComponent } from '#shared/work/shift-times/hours-part-component';
import { JobCreateController } from '../wizard/job-create-controller';
import * as list from './shift-list';

const mostPeople = 50;

/** How many people come on each day, and from when to when: the same every day, or day by day and person by person. */
@Component({
  selector: 'brx-edit-shift',
  imports: [DateFormatPipe, HoursPartComponent, NgTemplateOutlet, NumberPickerComponent, Toggle, TranslatePipe],
  templateUrl: './edit-shift-component.html',
  styleUrl: './edit-shift-component.scss',
})
export class EditShiftComponent {
  protected readonly ctrl = inject(JobCreateController);
  private readonly alerts = inject(BrxAlertService);
  private readonly draft = this.ctrl.draft;

  /** A shift that is out already. */
  readonly isEditShift = input(false, { transform: booleanAttribute });
  readonly isProlongJob = input(false, { transform: booleanAttribute });
  readonly isFromPlanning = input(false, { transform: booleanAttribute });

  /** The fields for hours and people write into these, and each change goes on into the job. */
  protected readonly shifts = signal<readonly JobShift[]>(sortedByDay(deepCopy(this.draft.job().shifts)));
  protected readonly days = computed(() => list.firstOfEachDay(this.shifts()));
  protected readonly eachDaySame = computed(() => this.draft.job().eachdaysame && this.days().length > 1);
  private changedDay?: JobShift;
  protected readonly favoriteAges = this.draft.selectedFavorites().map((person) => person.getAge());
  protected readonly isOffer = this.draft.origin() === CustomerPage.favorites;
  protected readonly isFromFavoriteJob = this.isOffer || this.draft.isFavoriteJob();
  protected readonly mostPeople = this.draft.favoriteSelected() ? this.favoriteAges.length : mostPeople;
  protected readonly hasPeople = computed(
    () =>
      !this.isProlongJob() &&
      !this.isFromPlanning() &&
      this.draft.job().type !== JobType.AvailabilityWithHours &&
      (!this.isOffer || this.ctrl.customer.paymentmethod === PaymentMethod.PostPaid),
  );

  protected getShifts(day: JobShift): readonly JobShift[] {
    return list.shiftsOfDay(this.shifts(), day);
  }

  protected canSplit(day: JobShift): boolean {
    return this.getShifts(day).length === 1;
  }

  /** People of a shift can have hours of their own, unless they were chosen before. */
  protected hasSameHoursChoice(day: JobShift): boolean {
    if (!this.canSplit(day)) return true;
    const isFree = !this.isEditShift() && !this.isFromPlanning() && !this.isOffer && !this.draft.favoriteSelected();
    return isFree && (day.nr ?? 1) > 1;
  }

  protected async changeEachDaySame(): Promise<void> {
    const isSame = this.draft.job().eachdaysame;
    if (!isSame && !(await this.ask('jobdetail.alert', 'CreateJob.removesameschedule.message'))) return;
    this.shiftChanged(list.withHoursOfFirst(this.shifts()), !isSame);
  }

  protected async changeSamehours(day: JobShift): Promise<void> {
    if (this.canSplit(day)) return this.shiftChanged(list.splitShift(this.shifts(), day), false);
    if (!(await this.ask('CreateJob.removesamehours.title', 'CreateJob.removesamehours.message'))) return;
    const shifts = list.unsplitShift(this.shifts(), day);
    // One schedule for all would overwrite the other days.
    this.shiftChanged(shifts, list.isEachDaySame(shifts));
  }

  private ask(header: string, message: string): Promise<boolean> {
    return this.alerts.isSure({ header, message, no: 'tk.no', yes: 'tk.yes' });
  }

  protected changeNr(day: JobShift): void {
    this.changedDay = day;
    this.shiftChanged();
  }

  /** An offer can go to more or fewer people than there are places: asks whether that is meant. */
  protected readonly comparePeople = async (): Promise<void> => {
    const day = this.changedDay;
    if (!this.isOffer || !day) return;
    const shifts = this.eachDaySame() ? this.shifts() : [day];
    const places = day.nr ?? 1;
    const people = this.favoriteAges.length;
    if (people > places) await this.ctrl.morePeopleThenPositionAlert(shifts);
    else if (people < places) await this.ctrl.lessPeopleThenPositionAlert(shifts);
    this.shiftChanged();
  };

  protected shiftChanged(shifts = this.shifts(), eachdaysame = this.draft.job().eachdaysame): void {
    this.shifts.set([...shifts]);
    const [first] = shifts;
    const isCommon = eachdaysame && this.days().length > 1;
    const stored = isCommon ? shifts.map((shift) => Object.assign(shift, hoursOf(first))) : shifts;
    this.draft.change((job) => Object.assign(job, { shifts: deepCopy(stored), eachdaysame }));
  }
}

function hoursOf({ parts, hasbreak, nr }: JobShift): Partial<JobShift> {
  return { parts: deepCopy(parts), hasbreak, nr };
}
