import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Button } from '#design-system/button/button';
import { editShift } from '#shared/doors/customer/job-create';
import { shiftDetail } from '#shared/doors/customer/job-manage';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { ShowMap } from '#shared/places/maps/show-map';
import { ShiftHoursComponent } from '#shared/work/shift-times/shift-hours-component';
import { JobManageController } from '../job-manage-controller';
import { addressOf, languagesOf } from '../managed-job';
import { hasRoom, isActive, ShiftMenu } from '../shifts/shift-menu';

/** One shift of a job: when, where, and what the work is. */
@Component({
  selector: 'brx-job-detail',
  imports: [Button, DateFormatPipe, DurationPipe, ScreenFrame, ShiftHoursComponent, ShowMap, TranslatePipe],
  templateUrl: './shift-detail-component.html',
  styleUrl: './shift-detail-component.scss',
})
export class ShiftDetailComponent extends BasePage {
  readonly screenName = 'Job-shift-details';
  override readonly route = 'customer/job-manage/shift-detail';
  override readonly ctrl = inject(JobManageController);
  private readonly doors = inject(Doors);
  private readonly shiftMenu = inject(ShiftMenu);

  private readonly input = inputOf(shiftDetail);
  protected readonly job = computed(() => this.ctrl.jobWith(this.input?.job));
  protected readonly shift = computed(() => this.job()?.shifts.find(({ id }) => id === this.input?.shiftId));
  protected readonly address = computed(() => addressOf(this.job()!, this.ctrl.brxApp.getCurrentCountry()));
  protected readonly languages = computed(() => languagesOf(this.job()!, this.ctrl.customer));
  /** Nobody has taken all of its places yet, and it is still to come. */
  protected readonly canEdit = computed(() => {
    const shift = this.shift();
    return !!shift && isActive(shift) && hasRoom(shift);
  });
  protected readonly sending = action();

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener(); // A reload has lost it.
    await this.ctrl.getJobInclDeletedShifts(this.input.job);
  }

  protected async editShiftActionSheet(): Promise<void> {
    const choice = await this.shiftMenu.choose();
    if (choice === 'edit') await this.editShift();
    else if (choice === 'delete') await this.cancelNego();
  }

  private async editShift(): Promise<void> {
    const { job: jobId, shiftId } = this.input!;
    const result = await this.doors.open(editShift, { jobId, shiftId });
    if (result?.changed) await this.goBack();
  }

  private cancelNego(): Promise<void> {
    return this.sending.run(
      () => this.ctrl.cancelShift(this.input!.shiftId),
      () => {
        void this.ctrl.showToast('tk.jobManage.shifts.successfulDeleteToast', true);
        return this.goBack();
      },
      this.shiftMenu.sayThatItStays,
    );
  }
}
