import { Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { averageScore } from '../../core/common/average-score';
import { inputOf } from '../../core/navigation/door';
import { BasePage } from '../../core/pages/base-page';
import { Avatar } from '../../design-system/avatar/avatar';
import { Label } from '../../design-system/label/label';
import { StarRating } from '../../design-system/star-rating/star-rating';
import { ScreenFrame } from '../../shared/frame/screen-frame';
import { meetingStates } from '../shared/meeting-states';
import { interviewFeedback } from './interview-feedback-door';

/** What the company thought of the candidate after an interview. */
@Component({
  selector: 'brx-meetingfeedback-overview',
  imports: [Avatar, Label, ScreenFrame, StarRating, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="'meeting.feedbacktitle' | translate">
      @if (meeting; as one) {
        @let state = states[one.status];
        <header>
          <bxs-avatar size="size80" [src]="one.storypict1url" />
          <div>
            <h2>{{ one.commercialname }}</h2>
            <p class="soft">{{ one.subfunction }}</p>
            <bxs-label class="state" [icon]="state.icon" [status]="state.status">{{
              state.text | translate
            }}</bxs-label>
          </div>
        </header>
        <section class="card">
          <h2>{{ 'ShiftManage.Rating' | translate }}</h2>
          @for (row of rows; track row.label) {
            <div class="row">
              <span>{{ row.label | translate }}</span>
              <tbx-star-rating [rating]="row.score ?? 0" />
            </div>
          }
          <div class="row total">
            <strong>{{ 'ShiftManage.AverageRating' | translate }}</strong>
            <tbx-star-rating size="large" [rating]="average()" />
          </div>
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
    .card h2 {
      font-size: var(--text-l);
    }

    .row {
      display: flex;
      flex-wrap: wrap;
      gap: var(--space-1) var(--space-3);
      align-items: center;
      justify-content: space-between;
    }

    .total {
      padding-top: var(--space-3);
      border-top: 1px solid var(--line);
    }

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
  protected readonly rows = [
    { label: 'ShiftManage.s2', score: this.meeting?.rating2 },
    { label: 'ShiftManage.s3', score: this.meeting?.rating3 },
    { label: 'ShiftManage.s4', score: this.meeting?.rating4 },
    { label: 'ShiftManage.s5', score: this.meeting?.rating5 },
  ];
  protected readonly average = computed(() => averageScore(this.rows.map(({ score }) => score)));

  /** A reload has lost what the screen shows. */
  protected override async brxGetData(): Promise<void> {
    if (!this.meeting) await this.goRoot();
  }
}
