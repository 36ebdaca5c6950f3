import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { JobType } from '#core/common/work/job-kinds';
import { Trouble } from '#core/errors/trouble';
import { inputOf } from '#core/navigation/door';
import { action } from '#core/pages/action';
import { BasePage } from '#core/pages/base-page';
import { Outdated, SentBefore, succeed } from '#core/transport/refusal';
import { Button } from '#design-system/button/button';
import { Picture } from '#design-system/picture/picture';
import { Formats } from '#shared/formats/formats';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { CustomerTodoController } from '#customer/shared/customer-todo-controller';

/** A candidate can't come: does the customer want somebody else? */
@Component({
  selector: 'brx-customer-todo-job-cancelled',
  imports: [Button, Picture, ScreenFrame, TranslatePipe],
  templateUrl: './todo-job-canceled-page.html',
  styleUrls: ['../todo-answer.scss', './todo-job-canceled-page.scss'],
})
export class TodoJobCanceledPage extends BasePage {
  readonly screenName = 'Job-todo-cancelled';
  override readonly route = 'customer/todos/job-cancelled';
  override readonly ctrl = inject(CustomerTodoController);

  private readonly formats = inject(Formats);
  private readonly trouble = inject(Trouble);
  private readonly input = inputOf(CustomerRoutes.todoJobCanceled);
  readonly toDoData = signal(this.input && 'toDoData' in this.input ? this.input.toDoData : undefined);
  readonly answering = action();

  /** Job days have words of their own. */
  readonly jobDay = computed(() => (this.toDoData()?.jobtype === JobType.Jobday ? '.jobday' : ''));
  readonly days = computed(() =>
    this.formats.names((this.toDoData()?.dates ?? []).map((date) => this.formats.date(date, 'short'))),
  );

  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener();
    if ('toDoData' in this.input) return;
    const { data } = succeed(await this.ctrl.getToDoDataJobCanceledForId(this.input.notificationId));
    this.toDoData.set(data[0]);
  }

  /** "Y" looks for anybody, "F" among the favourites, "N" for nobody. */
  async finishTodo(searchAgain: 'Y' | 'F' | 'N'): Promise<void> {
    const todo = this.toDoData();
    if (!todo) return this.goRoot();
    await this.answering.run(
      () => this.ctrl.sendTodoResponseJobCanceled(todo, searchAgain),
      async () => {
        if (searchAgain !== 'Y') return this.goRoot();
        // Back leads to where they were asked, not to a question that is answered.
        await this.goBack();
        const freelance = todo.contractType === 'Freelance';
        await this.ctrl.showJobCandidates({ jobId: todo.job, freelance, fromPlanning: true });
      },
      async (refusal) => {
        await this.trouble.tell(refusal);
        if (refusal instanceof SentBefore || refusal instanceof Outdated) await this.goRoot();
      },
    );
  }
}
