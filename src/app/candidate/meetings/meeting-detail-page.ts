import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateRoutes } from '#core/common/app/candidate-routes';
import { formatTimeRange } from '#core/common/dates/time-texts';
import { BrxAlertService } from '#core/navigation/brx-alert-service';
import { inputOf } from '#core/navigation/door';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { type Refusal, succeed } from '#core/transport/refusal';
import { Alert } from '#design-system/alert/alert';
import { Button } from '#design-system/button/button';
import { Change } from '#design-system/change/change';
import { Icon } from '#design-system/icon/icon';
import { Label } from '#design-system/label/label';
import { Picture } from '#design-system/picture/picture';
import type { Overlap } from '#domain/meetings/interview-meeting-service';
import type { CandidateMeeting } from '#domain/meetings/meeting-records';
import { interviewDetail } from '#shared/doors/candidate/meetings';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { CallNumberService } from '#shared/phone/call-number-service';
import { CandidateMeetingController } from '../shared/candidate-meeting-controller';
import { JobHead } from '../shared/job-head';
import { meetingStates } from '../shared/meeting-states';
import { interviewFeedback } from './interview-feedback-door';

/** An interview to which a company invites the candidate: when, where, and the answer. */
@Component({
  selector: 'brx-meeting-detail',
  imports: [
    Alert,
    Button,
    Change,
    DateFormatPipe,
    Icon,
    JobHead,
    JobLocationOneLinerPipe,
    Label,
    Picture,
    ScreenFrame,
    TranslatePipe,
  ],
  templateUrl: './meeting-detail-page.html',
  styleUrl: './meeting-detail-page.scss',
})
export class MeetingDetailPage extends BasePage {
  readonly screenName = 'Meeting-detail';
  override readonly route = interviewDetail.path;
  override readonly ctrl = inject(CandidateMeetingController);
  private readonly alerts = inject(BrxAlertService);
  private readonly callNumber = inject(CallNumberService);
  private readonly doors = inject(Doors);
  private readonly formats = inject(Formats);

  private readonly id = inputOf(interviewDetail)?.meeting ?? 0;
  protected readonly meeting = signal<CandidateMeeting | undefined>(undefined);
  protected readonly answering = action();
  protected readonly states = meetingStates;

  /** An invitation that nobody can accept any more. */
  protected readonly hasPassed = computed(() => {
    const meeting = this.meeting();
    return !!meeting?.passed && (meeting.status === 'I' || meeting.status === 'T');
  });
  /** The company has called it off, or taken somebody else. */
  protected readonly isOff = computed(() => ['K', 'R'].includes(this.meeting()?.status ?? ''));
  protected readonly canAnswer = computed(() => {
    const meeting = this.meeting();
    return !!meeting && !meeting.passed && (meeting.status === 'I' || meeting.status === 'A');
  });
  protected readonly hours = computed(() => {
    const [start, end] = [this.meeting()?.start, this.meeting()?.end].map(Number);
    return `${formatTimeRange(start, end)} (${this.formats.duration(end - start)})`;
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.id) return this.backToOpener();
    this.meeting.set(succeed(await this.ctrl.getMeetingDetail(this.id)).meeting);
  }

  protected respond(answer: 'A' | 'D'): Promise<void> {
    if (answer === 'D')
      return this.answering.run(
        () => this.isSure(),
        (isSure) =>
          isSure && this.ctrl.navManager.candidate.goToMeetingCancel({ type: 'meeting', data: { meetingId: this.id } }),
      );
    return this.answering.run(
      () => this.ctrl.doAcceptDeclineMeeting(this.id, 'A'),
      async () => {
        await this.ctrl.showToast('meeting.acceptedmessage', true);
        await this.goBack();
      },
      (refusal) => this.tellWhatIsInTheWay(refusal),
    );
  }

  protected findJobs(): void {
    void this.ctrl.navManager.candidate.goTo(CandidateRoutes.vacancies);
  }

  protected call(phone: string): Promise<void> {
    return this.callNumber.callNumber(phone);
  }

  protected async showFeedback({ subfunctionname: subfunction, feedback = '', ...meeting }: CandidateMeeting) {
    await this.doors.open(interviewFeedback, { meeting: { ...meeting, subfunction, feedback } });
  }

  private isSure(): Promise<boolean> {
    return this.alerts.isSure({
      message: 'meeting.declinemeetingconfirmation',
      no: 'jobdetail.alert.dismiss',
      yes: 'jobdetail.cancelcontconfmsg.confirm',
      isFinal: true,
    });
  }

  /** Other work at that time, for example. */
  private async tellWhatIsInTheWay(refusal: Refusal): Promise<void> {
    const [clash] = (refusal.answer as Partial<Overlap> | undefined)?.overlap ?? [];
    await this.alerts.alertOk(this.ctrl.getErrorMessage(clash ? { message: clash.reason } : refusal));
  }
}
