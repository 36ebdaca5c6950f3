import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Doors } from '#core/navigation/doors';
import { action } from '#core/pages/action';
import { Button } from '#design-system/button/button';
import { Label } from '#design-system/label/label';
import { Row } from '#design-system/row/row';
import type { MeetingCalendarEntry } from '#domain/jobs/shift-calendar';
import { candidateOfJob } from '#shared/doors/customer/job-manage';
import { interviewFeedback } from '#shared/doors/customer/meetings';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import { ShiftManageController } from '../shift-manage-controller';
import { CalendarPersonRow, type PersonState } from './person-row';

const declined: PersonState = { text: 'JobManage.canceled', icon: 'circle-xmark', status: 'danger' };
const replaced: PersonState = { text: 'meeting.plannedOtherInterview', icon: 'hourglass', status: 'warning' };
const states: Partial<Record<string, PersonState>> = {
  I: { text: 'shiftManage.meeting.invited', icon: 'hourglass', status: 'warning' },
  A: { text: 'tk.accepted', icon: 'circle-check', status: 'success' },
  S: { text: 'meeting.selected', icon: 'circle-check', status: 'success' },
  R: { text: 'meeting.rejected', icon: 'circle-xmark', status: 'danger' },
  P: replaced,
  K: declined,
  D: declined,
  T: { text: 'jobdetail.toolate', icon: 'hourglass', status: 'warning' },
};

/** An interview, and the people who come to it. */
@Component({
  selector: 'brx-meeting-card',
  imports: [Button, CalendarPersonRow, DurationPipe, Label, Row, TimeRangePipe, TranslatePipe],
  template: `
    @let talk = model();
    <bxs-row still [name]="talk.functionname">
      <bxs-label icon="clock">
        {{ +talk.start | timeRange: +talk.end }} ({{ +talk.end - +talk.start | duration }})
      </bxs-label>
    </bxs-row>
    @for (person of talk.candidates; track person.id) {
      <brx-calendar-person
        [name]="ctrl.nameOf(person)"
        [picture]="person.candpicturl"
        [type]="person.type"
        [state]="states[person.status]"
        (open)="doNavigation(person)"
      />
    }
    @if (isendmeeting()) {
      <div class="actions">
        <bxs-button (click)="doMeetingFeedback()">{{ 'home.GiveFeedback' | translate }}</bxs-button>
      </div>
    }
  `,
  styleUrl: './calendar-card.scss',
  host: { class: 'rows' },
})
export class MeetingCardComponent {
  protected readonly ctrl = inject(ShiftManageController);
  private readonly doors = inject(Doors);

  readonly model = input.required<MeetingCalendarEntry>();
  private readonly opening = action();

  protected readonly states = states;
  /** The person who came to the interview that has begun. */
  private readonly interviewed = computed(() => this.model().candidates.find(({ status }) => status === 'A'));
  protected readonly isendmeeting = computed(() => this.model().meetingstarted && !!this.interviewed());

  protected doMeetingFeedback(meetingdetailid = this.interviewed()!.id): Promise<unknown> {
    return this.doors.open(interviewFeedback, { meetingdetailid });
  }

  protected doNavigation({ id, status }: MeetingCalendarEntry['candidates'][number]): Promise<void> {
    return this.opening.run(() =>
      status === 'R' || status === 'S'
        ? this.doMeetingFeedback(id)
        : this.doors.open(candidateOfJob, { meetingDetail: id }),
    );
  }
}
