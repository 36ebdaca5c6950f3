import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '#core/common/work/candidate-type';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { succeed } from '#core/transport/refusal';
import { Avatar } from '#design-system/avatar/avatar';
import { Button } from '#design-system/button/button';
import { Icon } from '#design-system/icon/icon';
import type { DeclinedInterview } from '#domain/meetings/meeting-records';
import { meetingDeclined } from '#shared/doors/customer/todos';
import { DateFormatPipe } from '#shared/formats/date-format-pipe';
import { DurationPipe } from '#shared/formats/duration-pipe';
import { TimeRangePipe } from '#shared/formats/time-pipe';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { JobLocationOneLinerPipe } from '#shared/places/geolocation/locations/job-location-one-liner-pipe';
import { CustomerMeetingsController } from '#customer/shared/customer-meetings-controller';
import { CustomerTodoController } from '#customer/shared/customer-todo-controller';

/** A candidate can't come to an interview: another day, or another candidate? */
@Component({
  selector: 'brx-todo-meetingdeclined',
  imports: [
    Avatar,
    Button,
    DateFormatPipe,
    DurationPipe,
    Icon,
    JobLocationOneLinerPipe,
    ScreenFrame,
    TimeRangePipe,
    TranslatePipe,
  ],
  templateUrl: './todo-meeting-declined-page.html',
  styleUrls: ['../todo-answer.scss', './todo-meeting-declined-page.scss'],
})
export class TodoMeetingDeclinedPage extends BasePage {
  readonly screenName = 'Meeting-todo-declined';
  override readonly route = 'customer/todos/meeting-declined';
  override readonly ctrl = inject(CustomerTodoController);
  private readonly meetingsController = inject(CustomerMeetingsController);

  private readonly input = inputOf(meetingDeclined);
  readonly toDoData = signal<DeclinedInterview | undefined>(undefined);
  readonly sending = action();

  /** A title and a text, joined by a colon. */
  readonly reason = computed(() => this.toDoData()?.reason?.split(':') ?? []);
  readonly candidateName = computed(() => {
    const todo = this.toDoData();
    if (!todo) return '';
    const isPayroll = todo.type === CandidateType.Payroll;
    const isEmployee = todo.type === CandidateType.Employee;
    const isKnown = todo.hascontractwithcust || isPayroll || isEmployee;
    return this.ctrl.getCandidateDisplayName(
      todo.hascontractwithcust,
      isPayroll,
      isEmployee,
      todo.firstname,
      todo.callingname,
      isKnown ? todo.name : todo.lastname,
    );
  });

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener();
    const { data } = succeed(await this.ctrl.getTodoDataMeetingDeclined(this.input.notificationId));
    this.toDoData.set(data[0]);
  }

  /** "P" plans another interview, whose invitation settles this one; "R" ends it for this candidate and job. */
  async finishTodo(answer: 'P' | 'R'): Promise<void> {
    const todo = this.toDoData();
    if (!todo) return;
    if (answer === 'R')
      return this.sending.run(
        () => this.ctrl.sendTodoResponseMeetingDecline(todo, answer),
        () => this.goRoot(),
      );
    const { candidate, job, shifts } = todo;
    const candidatename = this.candidateName();
    await this.meetingsController.scheduleInterview({ candidate, job, shifts, candidatename, replaces: todo });
  }
}
