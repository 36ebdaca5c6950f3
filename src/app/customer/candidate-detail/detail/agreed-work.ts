import { computed, inject, Injectable } from '@angular/core';
import { closeOutline, createOutline, trashOutline } from 'ionicons/icons';
import { Country } from '#core/common/places/country';
import { localDateTime } from '#core/common/dates/clock-times';
import { JobType } from '#core/common/work/job-kinds';
import { NegoStatus } from '#core/common/work/nego-status';
import { ApiContractDayModel } from '#core/common/wire/rest-models/contract-models';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import type { JobShift } from '#core/models/job-shift';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { InterviewMeetingService } from '#domain/meetings/interview-meeting-service';
import { BrxModalService } from '#shared/dialogs/brx-modal-service';
import { BrxSelectorService } from '#shared/dialogs/selector/brx-selector-service';
import { editShift } from '#shared/doors/customer/job-create';
import { cancelContract, cancelEmploymentShifts } from '#shared/doors/customer/shift-manage';
import { Formats } from '#shared/formats/formats';
import { joinFacts } from '#shared/formats/join-facts';
import { CancelFreelanceContractModal } from '#shared/work/cancellation/cancel-freelance-contract-modal';
import { SelectFreelanceDaysModal } from '#shared/work/cancellation/select-freelance-days-modal';
import { SeenCandidate } from './seen-candidate';

const { NotWorked, Open, Planned } = ApiContractDayModel.StatusEnum;

/** What a customer changes about work that is agreed, or offered. */
@Injectable()
export class AgreedWork {
  private readonly actionSheets = inject(ActionSheetService);
  private readonly alertService = inject(BrxAlertService);
  private readonly ctrl = inject(AppController);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);
  private readonly meetingService = inject(InterviewMeetingService);
  private readonly modalService = inject(BrxModalService);
  private readonly seen = inject(SeenCandidate);
  private readonly selectorService = inject(BrxSelectorService);

  private readonly isOffered = computed(() => this.seen.candidate().status === NegoStatus.Offered);
  /** Of freelance work, the days that are still to come. */
  private readonly daysToCome = computed(() =>
    (this.seen.component()?.contractDays ?? []).filter(({ id, status, at, slots }) => {
      const isAgreed = status === Open || status === Planned;
      const start = Math.min(...slots.map(({ from }) => from));
      return isAgreed && localDateTime(at, start) > new Date() && !this.seen.daysAskedOff().includes(id);
    }),
  );
  readonly canEdit = computed(() => {
    const { status, shifts } = this.seen.candidate();
    const { features } = this.ctrl;
    if (!features['revokeoffer'] || !features['edithire'] || this.seen.isPlannedMeeting) return false;
    if (status !== NegoStatus.Accepted && status !== NegoStatus.Offered) return false;
    return this.seen.isFreelance ? !!this.daysToCome().length : shifts.some(({ canedit }) => canedit);
  });

  /** Resolves with "revoke" when the customer wants their offer back. */
  async openMenu(): Promise<'revoke' | undefined> {
    const isJobDay = this.seen.job.type === JobType.Jobday;
    const { _ } = this;
    const cancelText = `editshift.actionsheet.requestcancellation${isJobDay ? '.jobday' : ''}`;
    const { role } = await this.actionSheets.openActionSheet({
      header: _('editshift.actionsheet.title'),
      buttons: [
        ...(this.hasEditableHours()
          ? [{ role: 'edit', text: _('editshift.actionsheet.edit'), icon: createOutline }]
          : []),
        ...(this.isOffered() ? [] : [{ role: 'destructive', text: _(cancelText), icon: trashOutline }]),
        { role: 'cancel', text: _('tk.close'), icon: closeOutline },
        ...(this.isOffered()
          ? [
              {
                role: 'revoke',
                text: _(isJobDay ? 'JobManage.revokeinvitation' : 'JobManage.revokeoffer'),
                icon: trashOutline,
                cssClass: 'action-sheet-destructive',
              },
            ]
          : []),
      ],
    });
    if (role === 'edit') await this.editShift();
    if (role === 'destructive') await this.cancelNego();
    return role === 'revoke' ? role : undefined;
  }

  /** The editor needs the kind of work, which the customer may have given up since. */
  private hasEditableHours(): boolean {
    const isKnown = this.ctrl.customer.subfunctions.some(({ id }) => id === this.seen.job.subfunction);
    return !this.seen.isFreelance && isKnown;
  }

  private async editShift(): Promise<void> {
    const shift = await this.chooseShift();
    if (!shift?.id || !shift.negotiation) return;
    const result = await this.doors.open(editShift, {
      jobId: this.seen.job.id,
      shiftId: shift.id,
      isFromPlanning: true,
      negotiation: { id: shift.negotiation, status: this.isOffered() ? NegoStatus.Offered : NegoStatus.Accepted },
    });
    if (result?.changed) await this.seen.readWork();
  }

  private async cancelNego(): Promise<void> {
    if (this.seen.isFreelance) return this.cancelFreelanceContract();
    const { job } = this.seen;
    const shift = await this.chooseShift();
    if (!shift?.negotiation) return;
    const { negotiation: negoId, at } = shift;
    const candidateName = this.seen.name();
    if (this.ctrl.customer.country === Country.France && job.type !== JobType.Jobday)
      await this.doors.open(cancelEmploymentShifts, { negotiationId: negoId, candidateName });
    else
      await this.doors.open(cancelContract, {
        negoId,
        subject: joinFacts(this.formats.days([at]), candidateName),
        model: job,
      });
  }

  /** Asks for the days, then for a reason. Back in the second dialog leads to the first. */
  private async cancelFreelanceContract(): Promise<void> {
    const { subfunctionname } = this.seen.candidate();
    let outcome: unknown = 'back';
    // What was chosen stays so on the way back.
    let ticked: readonly number[] = this.seen.contractDays().map(({ id }) => id);
    while (outcome === 'back') {
      const toCome = this.daysToCome().map((day) => ({ ...day, fee: day.wage }));
      const days = await this.modalService.openModal<readonly number[]>(SelectFreelanceDaysModal, {
        subfunctionname: subfunctionname || this.seen.job.functionname,
        days: toCome,
        chosen: toCome.map(({ id }) => id).filter((id) => ticked.includes(id)),
      });
      if (!days?.length) return;
      ticked = days;
      const areCancelled = async () => {
        await this.seen.readWork();
        const { component, daysAskedOff } = this.seen;
        const isOff = (id: number) =>
          component()?.contractDays.some((day) => day.id === id && day.status === NotWorked);
        return days.every((id) => daysAskedOff().includes(id) || isOff(id));
      };
      const dates = toCome.filter(({ id }) => days.includes(id)).map(({ at }) => at);
      const subject = joinFacts(this.formats.eachDay(dates), this.seen.name());
      const request = { days, subject, requestedBy: 'Customer', areCancelled };
      outcome = await this.modalService.openModal(CancelFreelanceContractModal, request);
    }
    await this.seen.readWork();
  }

  private async chooseShift(): Promise<JobShift | undefined> {
    const shifts = this.seen.candidate().shifts.filter(({ canedit }) => canedit);
    if (shifts.length < 2) return shifts[0];
    const items = shifts.map((shift) => ({ id: shift.id, name: this.formats.date(shift.at, 'DD, d Mx'), shift }));
    return (await this.selectorService.open(this._('JobManage.chooseShift'), items)).choice?.shift;
  }

  // Interviews

  readonly canEditMeeting = computed(() => {
    const { caneditmeeting, meetingstatus = '' } = this.seen.candidate();
    return this.seen.isPlannedMeeting && !!caneditmeeting && ['I', 'A'].includes(meetingstatus);
  });

  /** Asks twice, as the candidate hears of it at once. */
  async confirmMeetingCancellation(): Promise<boolean> {
    const { role } = await this.actionSheets.openActionSheet({
      header: this._('meeting.editactionsheet.title'),
      buttons: [
        { role: 'destructive', text: this._('meeting.requestcancellation'), icon: trashOutline },
        { role: 'cancel', text: this._('tk.close'), icon: closeOutline },
      ],
    });
    return role === 'destructive' && this.alertService.alertYesNo(this._('cancelmeeting.areyousure'));
  }

  cancelMeeting() {
    const { meetingdtlid = 0 } = this.seen.candidate();
    return this.meetingService.doCancelMeeting(meetingdtlid, NegoStatus.CancelledByCustomer);
  }

  private readonly _ = (key: string) => this.ctrl._(key);
}
