import { computed, inject, Injectable } from '@angular/core';
import { callOutline, chatbubbleOutline, chatbubblesOutline, closeOutline } from 'ionicons/icons';
import { NegoStatus } from '#core/common/work/nego-status';
import { isContactAllowed, toPoolType } from '#core/common/work/pool-members';
import { escapeMarkup } from '#core/errors/escape-markup';
import { ActionSheetService } from '#core/feedback/action-sheet-service';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { Doors } from '#core/navigation/doors';
import { AppController } from '#core/pages/app-controller';
import { BrxPlatformService } from '#core/platform/brx-platform-service';
import { conversation } from '#shared/doors/messaging';
import { ColonPipe } from '#shared/formats/colon-pipe';
import { CallNumberService } from '#shared/phone/call-number-service';
import { CustomerMeetingsController } from '#customer/shared/customer-meetings-controller';
import { interviewDeadline } from './interview-deadline';
import { SeenCandidate } from './seen-candidate';

/** The ways to talk to somebody. */
@Injectable()
export class CandidateContact {
  private readonly colon = inject(ColonPipe);
  private readonly actionSheets = inject(ActionSheetService);
  private readonly alertService = inject(BrxAlertService);
  private readonly callNumberService = inject(CallNumberService);
  private readonly ctrl = inject(AppController);
  private readonly doors = inject(Doors);
  private readonly meetingsController = inject(CustomerMeetingsController);
  private readonly platformService = inject(BrxPlatformService);
  private readonly seen = inject(SeenCandidate);

  readonly canInitiateContact = computed(() => {
    const { type, allActivitiesDisallowed, hascontractwithcust, phone } = this.seen.candidate();
    return !!phone && isContactAllowed(toPoolType(type), !!allActivitiesDisallowed, !!hascontractwithcust);
  });
  /** An interview comes before the work, and before the offer. */
  readonly isMeeting = computed(() => {
    const { isFromPeople, isFromPlanning, isFromChat } = this.seen;
    const { status, shifts } = this.seen.candidate();
    if (!this.seen.canPlanInterview() || status !== NegoStatus.Interested) return false;
    if (isFromPeople || isFromPlanning || isFromChat) return false;
    const deadline = interviewDeadline(shifts);
    return !!deadline && new Date() < deadline;
  });

  async openContactActionSheet(): Promise<void> {
    const { _ } = this;
    const { role } = await this.actionSheets.openActionSheet({
      header: _('JobManage.contact'),
      buttons: [
        ...(this.canInitiateContact() ? [{ role: 'call', text: _('tk.call'), icon: callOutline }] : []),
        ...(this.seen.isFromChat ? [] : [{ role: 'chat', text: _('JobManage.chat'), icon: chatbubbleOutline }]),
        ...(this.isMeeting() ? [{ role: 'meet', text: _('meeting.planinterview'), icon: chatbubblesOutline }] : []),
        { role: 'cancel', text: _('tk.cancel'), icon: closeOutline },
      ],
    });
    if (role === 'call') await this.callCandidate();
    if (role === 'chat') await this.openChatWindow();
    if (role === 'meet') await this.scheduleinterview();
  }

  /** On a computer the customer dials. */
  private callCandidate(): Promise<void> {
    const { phone = '' } = this.seen.candidate();
    if (this.platformService.isEmbeddedWebView()) return this.callNumberService.callNumber(phone);
    const number = this.colon.transform(this._('settings.mobilephone'), escapeMarkup(phone));
    return this.alertService.alertOk(`<b>${escapeMarkup(this.seen.name())}</b><br/><br/>${number}`);
  }

  openChatWindow(): Promise<void> {
    return this.doors.open(conversation.customer, {
      customer: this.ctrl.customer.id,
      candidate: this.seen.candidate().id,
    });
  }

  scheduleinterview(): Promise<void> {
    const { id: candidate, shifts } = this.seen.candidate();
    return this.meetingsController.scheduleInterview({
      candidate,
      job: this.seen.job.id,
      candidatename: this.seen.name(),
      shifts,
    });
  }

  private readonly _ = (key: string) => this.ctrl._(key);
}
