import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { Label } from '#design-system/label/label';
import { type StarRow, StarRows } from '#shared/people/reviews/star-rows';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobHead } from '../shared/job-head';
import { meetingStates } from '../shared/meeting-states';
import { interviewFeedback } from './interview-feedback-door';

/** What the company thought of the candidate after an interview. */
@Component({
  selector: 'brx-meetingfeedback-overview',
  imports: [JobHead, Label, ScreenFrame, StarRows, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'meeting.feedbacktitle' | translate">
      @if (meeting; as one) {
        @let state = states[one.status];
        <brx-job-head [name]="one.commercialname" [company]="one.subfunction" [picture]="one.storypict1url">
          <bxs-label class="state" [icon]="state.icon" [status]="state.status">{{ state.text | translate }}</bxs-label>
        </brx-job-head>
        <section class="card">
          <h2>{{ 'ShiftManage.Rating' | translate }}</h2>
          <brx-star-rows readonly [rows]="rows" [scores]="one" />
        </section>
        @if (one.feedback) {
          <section class="card">
            <h2>{{ 'jobdetail.remarks' | translate }}</h2>
            <p class="remarks">{{ one.feedback }}</p>
          </section>
        }
      }
    </brx-screen>
  `,
  styleUrl: './meeting-detail-page.scss',
  styles: `
    .remarks {
      white-space: pre-line;
    }
  `,
})
export class MeetingFeedbackOverviewPage extends BasePage {
  readonly screenName = 'Meeting-feedback-overview';
  override readonly route = interviewFeedback.path;

  protected readonly meeting = inputOf(interviewFeedback)?.meeting;
  protected readonly states = meetingStates;
  protected readonly rows: readonly StarRow<'rating2' | 'rating3' | 'rating4' | 'rating5'>[] = [
    { field: 'rating2', label: 'ShiftManage.s2' },
    { field: 'rating3', label: 'ShiftManage.s3' },
    { field: 'rating4', label: 'ShiftManage.s4' },
    { field: 'rating5', label: 'ShiftManage.s5' },
  ];

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.meeting) await this.backToOpener();
  }
}
