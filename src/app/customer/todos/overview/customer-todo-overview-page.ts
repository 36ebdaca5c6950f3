import { Component, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CustomerRoutes } from '#core/common/app/customer-routes';
import { inputOf } from '#core/navigation/door';
import { BasePage } from '#core/pages/base-page';
import { CustJobService } from '#domain/jobs/cust-job-service';
import type { CustomerTodoCollection } from '#domain/jobs/customer-todos';
import { ScreenFrame } from '#shared/frame/screen-frame';
import { TodoListComponent } from '#customer/shared/todo-list/todo-list';

type Kind = Exclude<keyof CustomerTodoCollection, 'badge' | 'chatBadge'>;

/** All things to do of one kind. */
@Component({
  selector: 'brx-todo-overview',
  imports: [ScreenFrame, TodoListComponent, TranslatePipe],
  template: `
    <brx-screen [page]="this" [heading]="input && (input.title | translate)">
      <brx-todo-list [todoCollection]="todos()" />
    </brx-screen>
  `,
})
export class CustomerTodoOverviewPage extends BasePage {
  readonly screenName = 'Todo-overview';
  override readonly route = CustomerRoutes.toDoOverview;
  private readonly jobs = inject(CustJobService);
  readonly input = inputOf(CustomerRoutes.toDoOverview);
  readonly todos = signal(this.input?.todos);

  /** After a reload nobody knows any more what was to be shown. */
  protected override async brxGetData(): Promise<void> {
    if (!this.input) return this.backToOpener();
    if (!this.loaded()) return; // The home has just read them.
    const [kind] = Object.keys(this.input.todos) as Kind[];
    const { [kind]: left } = await this.jobs.getToDoList();
    this.todos.set({ [kind]: left });
    if (!left.length && this.brxRouter.top() === this.visit) await this.backToOpener();
  }
}
