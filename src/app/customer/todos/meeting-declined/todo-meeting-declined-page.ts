import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { CandidateType } from '../../../core/common/candidate-type';
import { HttpStatus } from '../../../core/common/http-status';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { BasePage } from '../../../core/pages/base-page';
import { Avatar } from '../../../design-system/avatar/avatar';
import { Button } from '../../../design-system/button/button';
import { Icon } from '../../../design-system/icon/icon';
import { SkeletonText } from '../../../design-system/skeleton/skeleton-text';
import type { DeclinedInterview } from '../../../domain/meetings/meeting-records';
import { DateFormatPipe } from '../../../shared/formats/date-format-pipe';
import { DurationPipe } from '../../../shared/formats/duration-pipe';
import { TimePipe } from '../../../shared/formats/time-pipe';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { CustomerMeetingsController } from '../../meetings/customer-meetings-controller';
import { CustomerTodoController } from '../customer-todo-controller';

interface Input {
  readonly toDoData?: { readonly notification: number };
  readonly notificationId?: number;
}

/** A candidate can't come to an interview: another day, or another candidate? */
@Component({
  selector: 'brx-todo-meetingdeclined',
  imports: [
    Avatar,
    Button,
    DateFormatPipe,
    DurationPipe,
    Icon,
    IonContent,
    PageHeader,
    SkeletonText,
    TimePipe,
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
  private readonly alertService = inject(BrxAlertService);

  private readonly input = this.brxRouter.getCurrentState<Input>() ?? {};
  readonly notificationId = this.input.toDoData?.notification ?? this.input.notificationId;
  readonly toDoData = signal<DeclinedInterview | undefined>(undefined);
  readonly isSending = signal(false);

  /** A title and a text, joined by a colon. */
  readonly reason = computed(() => this.toDoData()?.reason.split(':') ?? []);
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
    if (!this.notificationId) return this.ctrl.openHomeScreen();
    const { data } = await this.ctrl.getTodoDataMeetingDeclined(this.notificationId);
    this.toDoData.set(data?.[0]);
  }

  /** "P" plans another interview, "R" ends it for this candidate and job. */
  async finishTodo(action: 'P' | 'R'): Promise<void> {
    const todo = this.toDoData();
    if (!todo || this.isSending()) return;
    this.isSending.set(true);
    const answer = await this.ctrl.sendTodoResponseMeetingDecline(todo, action);
    this.isSending.set(false);
    if (answer.status !== HttpStatus.OK) {
      await this.alertService.alertP(this.ctrl.getErrorMessage(answer));
      return;
    }
    const { candidate, job, shifts } = todo;
    await this.goRoot();
    if (action === 'P')
      await this.meetingsController.scheduleInterview({ candidate, job, shifts, candidatename: this.candidateName() });
  }
}
