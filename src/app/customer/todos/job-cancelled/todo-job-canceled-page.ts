import { Component, computed, inject, signal } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { TranslatePipe } from '@ngx-translate/core';
import { HttpStatus } from '../../../core/common/http-status';
import { JobType } from '../../../core/common/job-kinds';
import { BrxAlertService } from '../../../core/navigation/brx-alert-service';
import { BasePage } from '../../../core/pages/base-page';
import { Button } from '../../../design-system/button/button';
import { Picture } from '../../../design-system/picture/picture';
import { SkeletonText } from '../../../design-system/skeleton/skeleton-text';
import type { CancelledJob } from '../../../domain/jobs/customer-todos';
import { PageHeader } from '../../../shared/frame/page-header/page-header';
import { CustomerTodoController } from '../customer-todo-controller';
import { listDays } from './list-days';

interface Input {
  readonly toDoData?: CancelledJob;
  readonly notificationId?: number;
}

/** A candidate can't come: does the customer want somebody else? */
@Component({
  selector: 'brx-customer-todo-job-cancelled',
  imports: [Button, IonContent, PageHeader, Picture, SkeletonText, TranslatePipe],
  templateUrl: './todo-job-canceled-page.html',
  styleUrls: ['../todo-answer.scss', './todo-job-canceled-page.scss'],
})
export class TodoJobCanceledPage extends BasePage {
  readonly screenName = 'Job-todo-cancelled';
  override readonly route = 'customer/todos/job-cancelled';
  override readonly ctrl = inject(CustomerTodoController);
  private readonly alertService = inject(BrxAlertService);

  private readonly input = this.brxRouter.getCurrentState<Input>() ?? {};
  readonly notificationId = this.input.notificationId;
  readonly toDoData = signal(this.input.toDoData);
  readonly enableBtns = signal(true);

  /** Job days have words of their own. */
  readonly jobDay = computed(() => (this.toDoData()?.jobtype === JobType.Jobday ? '.jobday' : ''));
  readonly days = computed(() => listDays(this.toDoData()?.dates ?? []));

  protected override async brxGetData(): Promise<void> {
    if (this.toDoData()) return;
    if (!this.notificationId) return this.ctrl.openHomeScreen();
    const { data } = await this.ctrl.getToDoDataJobCanceledForId(this.notificationId);
    this.toDoData.set(data?.[0]);
  }

  /** "Y" looks for anybody, "F" among the favourites, "N" for nobody. */
  async finishTodo(searchAgain: 'Y' | 'F' | 'N'): Promise<void> {
    if (!this.enableBtns()) return;
    this.enableBtns.set(false);
    const todo = this.toDoData();
    if (!todo) return this.goRoot();

    const answer = await this.ctrl.sendTodoResponseJobCanceled(todo.shifts, todo.notifications, searchAgain);
    if (answer.status !== HttpStatus.OK) {
      this.enableBtns.set(true);
      await this.alertService.alertP(this.ctrl.getErrorMessage(answer));
      return;
    }
    await this.goRoot();
    if (searchAgain === 'Y') await this.ctrl.showJobCandidates({ jobId: todo.job, fromPlanning: true });
  }
}
